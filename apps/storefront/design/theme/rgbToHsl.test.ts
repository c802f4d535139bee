import { hexToRGB } from './hexToRGB';
import { rgbToHsl } from './rgbToHsl';

const cases = [
  { color: '#FF0000', hsl: [0, 1, 0.5] },
  { color: '00FF00', hsl: [1 / 3, 1, 0.5] },
  { color: '#0000ff', hsl: [2 / 3, 1, 0.5] },
  { color: '#FF00FF', hsl: [5 / 6, 1, 0.5] },
  { color: '#808080', hsl: [0, 0, 128 / 255] },
  { color: '#FFFFFF', hsl: [0, 0, 1] },
  { color: 'no colour', hsl: [0, 0, 0] },
];

it.each(cases)('reads $color as hue, saturation and lightness', ({ color, hsl }) => {
  rgbToHsl(hexToRGB(color)).forEach((part, index) => {
    expect(part).toBeCloseTo(hsl[index] as number);
  });
});
