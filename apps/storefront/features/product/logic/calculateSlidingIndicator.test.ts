import { calculateSlidingIndicator } from './calculateSlidingIndicator';

/** Draws the eight dots as text: "." for small ones, "o" for large ones, "●" for the current one. */
const draw = (totalImages: number, currentSlideIndex: number) =>
  Array.from({ length: Math.min(8, totalImages) }, (_, index) => {
    const [size, active] = calculateSlidingIndicator({ index, currentSlideIndex, totalImages });
    return index === active ? '●' : size === 8 ? 'o' : '.';
  }).join('');

it.each([
  { pages: 5, page: 0, dots: '●oooo' },
  { pages: 5, page: 4, dots: 'oooo●' },
  { pages: 8, page: 5, dots: 'ooooo●..' },
  { pages: 8, page: 6, dots: '.ooooo●.' },
  { pages: 8, page: 7, dots: '..ooooo●' },
  { pages: 12, page: 5, dots: 'ooooo●..' },
  { pages: 12, page: 6, dots: '.ooooo●.' },
  { pages: 12, page: 10, dots: '.ooooo●.' },
  { pages: 12, page: 11, dots: '..ooooo●' },
])('page $page of $pages', ({ pages, page, dots }) => {
  expect(draw(pages, page)).toBe(dots);
});
