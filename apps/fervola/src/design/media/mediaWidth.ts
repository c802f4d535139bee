import { IMAGE_BUCKETS, PIXEL_RATIO_BUCKETS, WINDOW_WIDTH } from '@fervola/shell/constants';
import { PixelRatio } from 'react-native';

/**
 * Similar widths are rounded to the same one, so that the host and the cache serve one file for all of them.
 */
export function getImageWidthForImagesUsingBucket(width = WINDOW_WIDTH) {
  return IMAGE_BUCKETS.find(({ range }) => range.min <= width && width < range.max)?.value ?? width;
}

export function getPixelRatio() {
  const pixelRatio = PixelRatio.get();
  const bucket = PIXEL_RATIO_BUCKETS.find(({ ratio }) => ratio.min <= pixelRatio && pixelRatio < ratio.max);
  return bucket?.value ?? 2.5;
}
