const PAGE = 10;

export type PageOffset = { nextOffset?: string } | null | undefined;

/** The page at an offset, with the offset of the next one; null after the last. */
export function pageFrom<Item>(items: Item[], offset: PageOffset) {
  const first = Math.max(0, Number(offset?.nextOffset) || 0);
  const end = first + PAGE;
  return {
    first,
    page: items.slice(first, end),
    next: end < items.length ? { nextOffset: String(end), widgetOffsetJson: { listing: end } } : null,
  };
}
