import { placeMenu } from './placeMenu';

it.each([
  ['on its anchor', [20, 100], [160, 120], [20, 100]],
  ['just at the right edge', [184, 100], [160, 120], [184, 100]],
  ['back from the right edge', [300, 100], [160, 120], [184, 100]],
  ['up from the bottom edge', [20, 700], [160, 120], [20, 644]],
  ['above the window when it is too tall', [20, 100], [160, 800], [20, -36]],
] as const)('places a menu %s', (_, [pageX, pageY], [width, height], [left, top]) => {
  expect(placeMenu({ pageX, pageY }, { width, height }, { width: 360, height: 780 })).toEqual({ left, top });
});
