import { indicatorDotStyles, sliderDotStyles } from '@fervola/design/theme/dotStyles';
import { getActiveDotLength } from '@fervola/shell/utilities/getActiveDotLength';
import { getindicatorDotStyle, getSliderDotStyle } from './pagerDots';

describe('the dots of a slider', () => {
  const litDots = (currentIndex: number, count: number, isTopical = false) => {
    const dotCount = getActiveDotLength(count, isTopical);
    const lit = isTopical ? sliderDotStyles.dotWhiteView : sliderDotStyles.dotHighlightedView;
    return Array.from({ length: dotCount }, (_, dot) => dot).filter(
      dot => getSliderDotStyle(currentIndex, count, dot, dotCount, isTopical) === lit,
    );
  };

  it.each([
    { name: 'first of twelve', index: 0, count: 12, lit: 0 },
    { name: 'any in between', index: 7, count: 12, lit: 1 },
    { name: 'last of twelve', index: 11, count: 12, lit: 2 },
    { name: 'second of two', index: 1, count: 2, lit: 1 },
    { name: 'second-last of ten topical ones', index: 8, count: 10, isTopical: true, lit: 3 },
    { name: 'any in between of ten topical ones', index: 5, count: 10, isTopical: true, lit: 2 },
    { name: 'third of four topical ones', index: 2, count: 4, isTopical: true, lit: 2 },
  ])('$name', ({ index, count, isTopical, lit }) => {
    expect(litDots(index, count, isTopical)).toEqual([lit]);
  });
});

describe('the numbered dots', () => {
  const active = (currentIndex: number, count: number, previousIndex?: number) =>
    [0, 1, 2].flatMap(dot => {
      const { showText, animate, dotStyle } = getindicatorDotStyle(currentIndex, count, dot, previousIndex);
      return showText ? [{ dot, animate, isWide: dotStyle === indicatorDotStyles.dotHighlightedView }] : [];
    });

  it('pop when another dot takes over, and keep still in between', () => {
    const steps = [0, 1, 2, 11, 0].map((index, step, all) => active(index, 12, all[step - 1]));
    expect(steps).toEqual([
      [{ dot: 0, animate: true, isWide: true }],
      [{ dot: 1, animate: true, isWide: true }],
      [{ dot: 1, animate: false, isWide: true }],
      [{ dot: 2, animate: true, isWide: true }],
      [{ dot: 0, animate: true, isWide: true }],
    ]);
    expect(active(5, 12, 0)).toEqual([{ dot: 1, animate: false, isWide: true }]);
    expect(active(8, 9, 7)).toEqual([{ dot: 2, animate: true, isWide: false }]);
  });
});
