import { formatFileSizeMetric } from './formatFileSizeMetric';
import type { MediaFile } from './MediaFile';

type Limits = { maxImageSize?: number; maxVideoSize?: number };

/** For a file inside its own address: base64 is a third longer than the file's data. */
const bytesOf = ({ path, fileSize }: MediaFile) =>
  path.startsWith('data:') ? (path.length - path.indexOf(',') - 1) * 0.75 : fileSize;

/** The message when a file exceeds its limit; pictures are checked before videos. */
export function sizeError(files: readonly MediaFile[], { maxImageSize, maxVideoSize }: Limits): Error | null {
  for (const [kind, limit] of [['image', maxImageSize] as const, ['video', maxVideoSize] as const]) {
    if (limit === undefined) continue;
    if (!files.some(file => file.type.startsWith(kind) && bytesOf(file) > limit)) continue;
    const size = formatFileSizeMetric(limit).toLowerCase();
    const subject = kind === 'image' ? 'Image' : 'Video';
    return new Error(`${subject} exceeds ${size} and can't be uploaded. Please try a smaller sized ${kind}`);
  }
  return null;
}
