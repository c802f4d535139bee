import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type List = { scrollToIndex: (params: { index: number; animated?: boolean }) => void };

/** Lists that jump back to the first item, as sliding back would run past all the others. */
const JUMPS_BACK: (string | null | undefined)[] = [
  WIDGET_TYPE.GridWidget_FeaturedFervolaRestaurants,
  WIDGET_TYPE.GridWidget_MediaInfoLayoutCard,
];

/** Moves a horizontal list on by itself, item by item, and from the last to the first. */
export function useAutoScroll(
  count: number | undefined,
  listRef: RefObject<List | null>,
  enabled = true,
  intervalMs = 2000,
  onTick?: () => void,
  widgetType?: string | null,
) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isStopped, setStopScroll] = useState(!enabled);

  function handleAutoScroll(from: number) {
    if (isStopped || !count) return;
    const next = from >= count - 1 ? 0 : from + 1;
    const animated = next !== 0 || !JUMPS_BACK.includes(widgetType);
    listRef.current?.scrollToIndex({ index: next, animated });
    setCurrentIndex(next);
  }

  const step = useEffectEvent(() => handleAutoScroll(currentIndex));
  const tick = useEffectEvent(() => onTick?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step arms the next.
  useEffect(() => {
    if (!enabled || isStopped) return;
    const timer = setTimeout(step, intervalMs);
    tick();
    return () => clearTimeout(timer);
  }, [enabled, currentIndex, isStopped, intervalMs]);

  /** For the list: where a swipe came to rest. */
  function onMomentumScrollEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    if (isStopped) {
      setCurrentIndex(Math.floor(Math.floor(contentOffset.x) / Math.floor(layoutMeasurement.width)) || 0);
    }
    if (enabled) setStopScroll(false);
  }

  return { currentIndex, setCurrentIndex, setStopScroll, onMomentumScrollEnd, handleAutoScroll };
}
