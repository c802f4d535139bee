/**
 * Downloads a picture into the cache. Unlike the library's function, it doesn't wait for the browser to
 * decode it.
 */
export const prefetchImage = (url: string) =>
  new Promise<boolean>(resolve => {
    const image = new Image();
    image.onload = () => resolve(true);
    image.onerror = () => resolve(false);
    image.src = url;
  });
