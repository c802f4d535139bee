import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { fileSizeOf } from './localFile';

type Bounds = { maxWidth?: number; maxHeight?: number };

/** Other formats aren't changed; an animated picture, for instance, would lose its motion. */
const FORMATS: Record<string, SaveFormat | undefined> = {
  'image/jpeg': SaveFormat.JPEG,
  'image/heic': SaveFormat.JPEG,
  'image/png': SaveFormat.PNG,
  'image/webp': SaveFormat.WEBP,
};

/** A copy of the picture that fits within the bounds; undefined if the device can't make one. */
export async function fitPicture(uri: string, mimeType: string | undefined, bounds: Bounds, quality = 1) {
  const format = FORMATS[mimeType ?? ''];
  if (!format) return null;
  try {
    const context = ImageManipulator.manipulate(uri, bounds);
    const image = await context.renderAsync();
    const saved = await image.saveAsync({ format, compress: quality });
    context.release();
    image.release();
    return { uri: saved.uri, type: `image/${format}`, fileSize: await fileSizeOf(saved.uri) };
  } catch {
    return null;
  }
}
