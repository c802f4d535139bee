import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

// A device without haptics does nothing.

/** A short medium tap under the finger. */
export const hapticTap = () => void impactAsync(ImpactFeedbackStyle.Medium).catch(() => {});
/** The vibration for a success. */
export const hapticSuccess = () => void notificationAsync(NotificationFeedbackType.Success).catch(() => {});
