import { cssGradient } from './cssGradient';

it.each([
  { name: 'down by default', gradient: {}, css: 'linear-gradient(to bottom, red 0%, blue 100%)' },
  {
    name: 'up to the middle',
    gradient: { start: { x: 0, y: 1 }, end: { x: 0, y: 0.5 } },
    css: 'linear-gradient(to top, red 0%, blue 50%)',
  },
  {
    name: 'sideways, with places of its own',
    gradient: {
      start: [0, 0.5] as [number, number],
      end: [1, 0.5] as [number, number],
      locations: [0.25, 0.5] as const,
    },
    css: 'linear-gradient(to right, red 25%, blue 50%)',
  },
  {
    name: 'slanted: not without a size',
    gradient: { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
    css: undefined,
  },
])('$name', ({ gradient, css }) => {
  expect(cssGradient({ colors: ['red', 'blue'], ...gradient })).toBe(css);
});
