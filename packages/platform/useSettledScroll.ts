import { useMemo } from 'react';
import type { NativeScrollEvent, ScrollViewProps } from 'react-native';

type Settled = Pick<ScrollViewProps, 'onScroll' | 'onMomentumScrollEnd'>;

/** Handlers for a scroll view or list that call `onSettle` when a swipe has come to rest. */
export const useSettledScroll = (onSettle: (scroll: NativeScrollEvent) => void): Settled =>
  useMemo(() => ({ onMomentumScrollEnd: ({ nativeEvent }) => onSettle(nativeEvent) }), [onSettle]);
