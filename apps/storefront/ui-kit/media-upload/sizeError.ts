import { formatFileSizeMetric } from './formatFileSizeMetric';
import type { MediaFile } from './MediaFile';

type Limits = { maxImageSize?: number; maxVideoSize?: number };

/** A file that stands in its address as base64 text is a quarter smaller than that text. */
const bytesOf = ({ path, fileSize }: MediaFile) =>
  path.startsWith('data:') ? (path.length - path.indexOf(',') - 1) * 0.75 : fileSize;

/** What the shopper is told when a file exceeds its limit; pictures are looked at before videos. */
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
