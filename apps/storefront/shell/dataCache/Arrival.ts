/** When data were requested and when they arrived, in steps of one clock. */
export type Arrival = {
  asked: number;
  landed: number;
  /**
   * The data are from a change's answer or a direct write, and so newer than a read that was under way
   * meanwhile.
   */
  isChange: boolean;
};

/** Whether arriving data are older than those in the cache. */
export function isOutdated(arrival: Arrival, held: Arrival | undefined): boolean {
  if (!held || held === arrival) return false;
  if (arrival.isChange) return held.isChange && arrival.asked < held.asked;
  return arrival.asked < (held.isChange ? held.landed : held.asked);
}
