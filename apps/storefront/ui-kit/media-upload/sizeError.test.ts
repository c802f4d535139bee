import type { MediaFile } from './MediaFile';
import { sizeError } from './sizeError';

const file = (type: MediaFile['type'], fileSize: number, path = 'file:///one'): MediaFile => ({
  path,
  fileSize,
  type,
});
const LIMITS = { maxImageSize: 4_000_000, maxVideoSize: 30_000_000 };
const IMAGE = "Image exceeds 4 mb and can't be uploaded. Please try a smaller sized image";
const VIDEO = "Video exceeds 30 mb and can't be uploaded. Please try a smaller sized video";
// 3.6 MB, as 4.8 million characters of base64.
const inAddress = file('image', 4_800_022, `data:image/png;base64,${'A'.repeat(4_800_000)}`);

it.each([
  { name: 'files at their limits pass', files: [file('image', 4_000_000), file('video', 30_000_000)] },
  { name: 'a large video', files: [file('image', 1), file('video', 30_000_001)], error: VIDEO },
  { name: 'pictures before videos', files: [file('video', 1e9), file('image', 1e9)], error: IMAGE },
  { name: 'a web page’s own file', files: [file('image/png', 4_000_001)], error: IMAGE },
  { name: 'documents have no limit', files: [file('file', 1e9)] },
  { name: 'a picture within its address counts unpacked', files: [inAddress] },
])('$name', ({ files, error }) => expect(sizeError(files, LIMITS)?.message).toBe(error));

it('leaves files alone whose kind has no limit', () =>
  expect(sizeError([file('image', 1e9)], { maxVideoSize: 1 })).toBeNull());
