import type { ImageLoadEvent } from 'react-native';

export function naturalSize({ nativeEvent }: ImageLoadEvent) {
  const { naturalWidth, naturalHeight } = (nativeEvent as object as { target: HTMLImageElement }).target;
  return { width: naturalWidth, height: naturalHeight };
}
