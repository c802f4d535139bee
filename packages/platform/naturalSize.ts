import type { ImageLoadEvent } from 'react-native';

/** The size of the picture itself, from an image view's load event. */
export function naturalSize({ nativeEvent: { source } }: ImageLoadEvent) {
  return { width: source.width, height: source.height };
}
