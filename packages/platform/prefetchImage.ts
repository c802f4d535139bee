import { Image } from 'react-native';

/** Downloads a picture into the cache; answers whether it is there now. */
export async function prefetchImage(url: string) {
  try {
    // A browser answers success with nothing.
    return (await Image.prefetch(url)) !== false;
  } catch {
    return false;
  }
}
