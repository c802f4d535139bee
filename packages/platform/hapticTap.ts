import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A short medium tap under the finger; a device without one stays still. */
export const hapticTap = () => void impactAsync(ImpactFeedbackStyle.Medium).catch(() => {});
