import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

// A device that can't be felt stays still.

/** A short medium tap under the finger. */
export const hapticTap = () => void impactAsync(ImpactFeedbackStyle.Medium).catch(() => {});
/** What is felt when something has gone off well. */
export const hapticSuccess = () => void notificationAsync(NotificationFeedbackType.Success).catch(() => {});
