import { iosMajorVersion } from '@platform/iosMajorVersion';
import { platformOS } from '@platform/platformOS';
import { PixelRatio } from 'react-native';

/** At most two pixels per point: only on iPhones does more make a visible difference. */
export const getImagePixelRatio = (optimizedDpr = false) =>
  optimizedDpr && platformOS !== 'ios' ? Math.min(PixelRatio.get(), 2) : PixelRatio.get();

/** Converts a size in points to pixels of this screen. */
export const devicePixels = (size: number | string | undefined) =>
  Math.round(Number(size) * PixelRatio.get());

export const getImageFormatForPlatform = () => ({ web: 'auto', android: 'webp', ios: 'png' })[platformOS];

/** The media host's WebP needs iOS 15. */
export function getIKImageFormatForPlatform() {
  if (platformOS === 'ios' && iosMajorVersion() <= 14) return 'png';
  return platformOS === 'web' ? 'auto' : 'webp';
}
