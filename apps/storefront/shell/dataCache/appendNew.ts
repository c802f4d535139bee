/** Appends the next page to a list. An id that occurs twice keeps its first place. */
export function appendNew<Item>(
  held: readonly Item[] | undefined,
  page: readonly Item[],
  idOf: (item: Item) => unknown,
): Item[] {
  const seen = new Set<unknown>();
  return [...(held ?? []), ...page].filter(item => {
    const id = idOf(item);
    return !seen.has(id) && seen.add(id);
  });
}
