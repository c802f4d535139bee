import { Image } from 'react-native';

/** Downloads a picture into the cache; answers whether it is there now. */
export async function prefetchImage(url: string) {
  try {
    return await Image.prefetch(url);
  } catch {
    return false;
  }
}
