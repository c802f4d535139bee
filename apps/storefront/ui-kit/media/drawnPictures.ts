/** The address of the copy that was drawn last, by the picture's address without its size. */
const drawn = new Map<string, string>();

const withoutSize = (url: string) => url.replace(/\/upload\/[^/]*w_\d[^/]*\//, '/upload/');

export function rememberDrawn(url: string) {
  drawn.set(withoutSize(url), url);
}

/** Another copy of the same picture, which the phone holds already. */
export function drawnCopyOf(url: string) {
  const copy = drawn.get(withoutSize(url));
  return copy === url ? undefined : copy;
}
