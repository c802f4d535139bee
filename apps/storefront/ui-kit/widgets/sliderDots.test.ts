import { getIndicatorDotCount, isCurrentIndexActive } from './sliderDots';

it.each([
  { count: 2, active: [0, 1] },
  { count: 3, active: [0, 1, 2] },
  { count: 5, active: [0, 1, 1, 1, 2] },
])('of $count slides, dots $active stand for them', ({ count, active }) => {
  const indicatorDotCount = getIndicatorDotCount(count);
  const dots = active.map((_, currentSlideIndex) =>
    [0, 1, 2]
      .slice(0, indicatorDotCount)
      .filter(index => isCurrentIndexActive({ index, currentSlideIndex, count, indicatorDotCount })),
  );
  expect(dots).toEqual(active.map(dot => [dot]));
});
