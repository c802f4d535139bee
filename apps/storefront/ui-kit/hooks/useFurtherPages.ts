import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * The props with which a list loads page after page. A list reports its end only once for each length, so a
 * failed page would never be requested again: scrolling near the end does that.
 */
export function useFurtherPages(loadMore: () => void, failure: unknown) {
  const askAgain = ({
    nativeEvent: { contentOffset, contentSize, layoutMeasurement },
  }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const unseen = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (failure && unseen < layoutMeasurement.height) loadMore();
  };
  return { onEndReached: loadMore, onEndReachedThreshold: 1, onScroll: askAgain, scrollEventThrottle: 100 };
}
