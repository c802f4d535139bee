/** When data were asked for and came, counted in steps of one clock. */
export type Arrival = {
  asked: number;
  landed: number;
  /** The answer to a change, or a direct write: it knows more than a read that was under way meanwhile. */
  isChange: boolean;
};

/** Whether data that arrive now are older than the ones held. */
export function isOutdated(arrival: Arrival, held: Arrival | undefined): boolean {
  if (!held || held === arrival) return false;
  if (arrival.isChange) return held.isChange && arrival.asked < held.asked;
  return arrival.asked < (held.isChange ? held.landed : held.asked);
}
