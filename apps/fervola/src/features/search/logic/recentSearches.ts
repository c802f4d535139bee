export type RecentSearch = { label: string; type?: string | null; id?: string | null };

const LIMIT = 5;

/** The stored searches; none when the text can't be read as a list. */
export function readRecentSearches(stored: string | null): RecentSearch[] {
  if (!stored) return [];
  try {
    const list: unknown = JSON.parse(stored);
    return Array.isArray(list) ? list.filter(entry => typeof entry?.label === 'string') : [];
  } catch {
    return [];
  }
}

/** Puts the newest search first; one that was listed already moves up. */
export function withRecentSearch(list: RecentSearch[], { label, type, id }: RecentSearch) {
  const known = list.findIndex(entry => entry.id === id || entry.label === label);
  return [{ label, type, id }, ...list.filter((_, index) => index !== known)].slice(0, LIMIT);
}
