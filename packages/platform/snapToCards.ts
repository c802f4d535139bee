import type { ScrollViewProps, ViewStyle } from 'react-native';

/**
 * For a horizontal list of equally wide cards, `interval` apart and `inset` from its ends: each swipe moves
 * by one card and stops at its edge. The cards need the style `snapCard`.
 */
export const snapList = (interval: number, _inset: number): ScrollViewProps => ({
  snapToInterval: interval,
  decelerationRate: 'fast',
  disableIntervalMomentum: true,
});

export const snapCard: ViewStyle | undefined = undefined;
