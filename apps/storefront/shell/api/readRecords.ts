/** The records in a server's list that have an id, each once; a missing list counts as empty. */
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
