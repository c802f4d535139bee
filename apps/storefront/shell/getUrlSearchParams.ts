function decoded(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    // A link with a broken percent sequence opens all the same.
    return text;
  }
}

/** The query of a link; a key without "=" gives null. */
export function getUrlSearchParams(url: string, decode = true): Record<string, string | null> {
  const read = decode ? decoded : (text: string) => text;
  // Without a prototype, since links may hold any key.
  const params: Record<string, string | null> = Object.create(null);
  const query = url.includes('?') ? url.slice(url.indexOf('?') + 1) : '';
  for (const pair of query.split('&')) {
    if (!pair) continue;
    const [key = '', ...value] = pair.split('=');
    params[read(key)] = value.length ? read(value.join('=')) : null;
  }
  return params;
}
