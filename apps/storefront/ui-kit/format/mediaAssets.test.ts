import { calculateMediaTypeAssets, getMediaAssetName } from './mediaAssets';

it('counts pictures and videos, by kind or MIME type', () => {
  const list = [{ type: 'image/png' }, { type: 'image' }, { type: 'video/mp4' }, {}, undefined];
  expect(calculateMediaTypeAssets(list)).toEqual({ video: 1, image: 2 });
});

it.each([
  ['FILE/a1-cv-2024.pdf', 'cv-2024.pdf'],
  ['4f2-cat.png', 'cat.png'],
  ['some-folder/cat.png', ''],
  ['', ''],
  [undefined, ''],
])('names %j %j', (path, name) => {
  expect(getMediaAssetName(path)).toBe(name);
});
