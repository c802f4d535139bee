export const getIndicatorDotCount = (count: number) => (count === 2 ? 2 : 3);

type Place = { index: number; currentSlideIndex: number; count: number; indicatorDotCount: number };

/** Of three dots, the middle one stands for all slides between the first and the last. */
export function isCurrentIndexActive({ index, currentSlideIndex, count, indicatorDotCount }: Place) {
  if (indicatorDotCount === 2 || index === 0) return index === currentSlideIndex;
  if (index === 2) return currentSlideIndex === count - 1;
  return currentSlideIndex > 0 && currentSlideIndex < count - 1;
}
