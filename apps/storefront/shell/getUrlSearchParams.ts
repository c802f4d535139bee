function decoded(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    // A link with an invalid percent sequence must still open.
    return text;
  }
}

/** The query of a link as a record; a key without "=" has the value null. */
export function getUrlSearchParams(url: string, decode = true): Record<string, string | null> {
  const read = decode ? decoded : (text: string) => text;
  // Without a prototype, as a link may contain any key.
  const params: Record<string, string | null> = Object.create(null);
  const query = url.includes('?') ? url.slice(url.indexOf('?') + 1) : '';
  for (const pair of query.split('&')) {
    if (!pair) continue;
    const [key = '', ...value] = pair.split('=');
    params[read(key)] = value.length ? read(value.join('=')) : null;
  }
  return params;
}
