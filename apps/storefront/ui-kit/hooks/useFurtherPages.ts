import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Gives a list what it needs to load page after page. By itself it asks once for each of its lengths, so a page that
 * failed would never come: the next touch near the end asks again.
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
