import { Image } from 'react-native';

/** Downloads a picture into the cache; resolves with whether that worked. */
export async function prefetchImage(url: string) {
  try {
    return await Image.prefetch(url);
  } catch {
    return false;
  }
}
