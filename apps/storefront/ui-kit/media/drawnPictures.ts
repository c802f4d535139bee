/** The address of the last drawn copy, by the picture's address without its size. */
const drawn = new Map<string, string>();

const withoutSize = (url: string) => url.replace(/\/upload\/[^/]*w_\d[^/]*\//, '/upload/');

export function rememberDrawn(url: string) {
  drawn.set(withoutSize(url), url);
}

/** A copy of the same picture in another size, which the phone has already loaded. */
export function drawnCopyOf(url: string) {
  const copy = drawn.get(withoutSize(url));
  return copy === url ? undefined : copy;
}
