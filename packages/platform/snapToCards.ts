import type { ScrollViewProps, ViewStyle } from 'react-native';

/**
 * For a horizontal list of cards of one width, `interval` apart and `inset` from its ends: lets it rest only where a
 * card begins, and move by one card with each swipe. Its cards take the style `snapCard`.
 */
export const snapList = (interval: number, _inset: number): ScrollViewProps => ({
  snapToInterval: interval,
  decelerationRate: 'fast',
  disableIntervalMomentum: true,
});

export const snapCard: ViewStyle | undefined = undefined;
