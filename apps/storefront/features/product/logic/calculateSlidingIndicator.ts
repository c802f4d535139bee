export const INDICATORS_TO_SHOW = 8;
export const INDICATOR_SIZE = { X: 8, S: 6 };

type Place = { index: number; currentSlideIndex: number; totalImages: number };

/** The size of the dot at `index`, and the dot of the current page: many pages share eight dots. */
export function calculateSlidingIndicator({
  index,
  currentSlideIndex,
  totalImages,
}: Place): [size: number, active: number] {
  const isShared = totalImages > INDICATORS_TO_SHOW && currentSlideIndex > 5;
  const active = isShared
    ? INDICATORS_TO_SHOW - Math.min(totalImages - currentSlideIndex, 2)
    : currentSlideIndex;
  const high = Math.max(active, 5);
  return [index >= high - 5 && index <= high ? INDICATOR_SIZE.X : INDICATOR_SIZE.S, active];
}
