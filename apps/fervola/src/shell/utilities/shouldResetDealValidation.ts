/** A text in the selection is its validation, not an offer. */
type Entry = { count?: number } | string | null | undefined;

const countOf = (entry: Entry) => (typeof entry === 'object' && entry?.count) || 0;

/** Whether nothing stays chosen when one of this offer goes; at `minCount` all of it goes. */
export function shouldResetDealValidation(
  selection: Record<string, Entry>,
  offerId: string,
  minCount: number,
) {
  const { [offerId]: offer, ...others } = selection;
  const left = countOf(offer) > minCount ? countOf(offer) - 1 : 0;
  return left <= 0 && Object.values(others).every(other => countOf(other) <= 0);
}
