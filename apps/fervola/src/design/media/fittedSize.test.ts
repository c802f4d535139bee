import { fittedSize } from './fittedSize';

const wide = { width: 400, height: 300 };

it.each([
  { name: 'a width alone', asked: [100, 20], natural: wide, drawn: [100, 75] },
  { name: 'a width and no height', asked: [100, 0], natural: wide, drawn: [100, 75] },
  { name: 'both sides', asked: [100, 50], natural: wide, drawn: [100, 50] },
  { name: 'a height alone', asked: [0, 30], natural: wide, drawn: [40, 30] },
  { name: 'neither', asked: [0, 0], natural: wide, drawn: [0, 0] },
  { name: 'a picture not loaded yet', asked: [100, 20], natural: undefined, drawn: [100, 20] },
  { name: 'a picture without a size', asked: [0, 20], natural: { width: 0, height: 0 }, drawn: [0, 20] },
])('draws $name', ({ asked: [width = 0, height = 0], natural, drawn }) => {
  expect(Object.values(fittedSize({ width, height }, natural))).toEqual(drawn);
});
