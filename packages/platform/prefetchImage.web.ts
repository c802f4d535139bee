/** Downloads a picture into the cache. The library's own also waits for a frame in which the browser decodes it. */
export const prefetchImage = (url: string) =>
  new Promise<boolean>(resolve => {
    const image = new Image();
    image.onload = () => resolve(true);
    image.onerror = () => resolve(false);
    image.src = url;
  });
