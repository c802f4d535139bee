export type RecentSearch = { label: string; type?: string | null; id?: string | null };

const LIMIT = 5;

/** The stored list; what is no list holds nothing. */
export function readRecentSearches(stored: string | null): RecentSearch[] {
  if (!stored) return [];
  try {
    const list: unknown = JSON.parse(stored);
    return Array.isArray(list) ? list.filter(entry => typeof entry?.label === 'string') : [];
  } catch {
    return [];
  }
}

/** The newest stands first; one that was there already moves up. */
export function withRecentSearch(list: RecentSearch[], { label, type, id }: RecentSearch) {
  const known = list.findIndex(entry => entry.id === id || entry.label === label);
  return [{ label, type, id }, ...list.filter((_, index) => index !== known)].slice(0, LIMIT);
}
