/** The records of a server's list that can be told apart, each once; a list that isn't there is an empty one. */
export function readRecords<Item extends object>(
  list: readonly Item[] | null | undefined,
  idOf: (item: Item) => unknown = item => (item as { id?: unknown }).id,
): Item[] {
  if (!Array.isArray(list)) return [];
  const seen = new Set<unknown>();
  return list.filter((item: Item | null) => {
    const id = item && idOf(item);
    return id && !seen.has(id) && seen.add(id);
  });
}
