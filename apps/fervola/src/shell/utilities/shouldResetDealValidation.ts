/** A text in the selection is the group's validity, not an offer. */
type Entry = { count?: number } | string | null | undefined;

const countOf = (entry: Entry) => (typeof entry === 'object' && entry?.count) || 0;

/** Whether the selection is empty once one of this offer is removed; at `minCount` all of it goes. */
export function shouldResetDealValidation(
  selection: Record<string, Entry>,
  offerId: string,
  minCount: number,
) {
  const { [offerId]: offer, ...others } = selection;
  const left = countOf(offer) > minCount ? countOf(offer) - 1 : 0;
  return left <= 0 && Object.values(others).every(other => countOf(other) <= 0);
}
