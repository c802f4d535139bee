import { localizedString } from '@fervola/graphql/localization';
import type { CombinedOffer, DealDate, GuestLimits } from '../data/buyDealLanding';

type Seats = number | null | undefined;

export const canSeat = (seats: Seats, guests: number) => !!seats && seats >= guests;

/** The position of the first date that has room for the guests; -1 when all are full. */
export const firstDateFor = (guests: number, dates?: readonly (DealDate | null)[] | null) =>
  dates?.findIndex(date => canSeat(date?.availableInventoryCount, guests)) ?? -1;

// These functions return why the diner can't go on, or nothing when all is well.

export function refuseMoreGuests(guests: number, { max }: GuestLimits, seatsOnDate: Seats) {
  if (max != null && guests === max) return localizedString('BUYDEAL.max_error', { count: max });
  if (seatsOnDate != null && guests === seatsOnDate) {
    return localizedString('BUYDEAL.count_error', { seat: seatsOnDate });
  }
  return undefined;
}

export function refuseFewerGuests(guests: number, { min }: GuestLimits) {
  return min != null && guests === min ? localizedString('BUYDEAL.min_error', { count: min }) : undefined;
}

export function refuseOffer(guests: number, { availableInventoryCount: seats, minMaxCover }: CombinedOffer) {
  const { min, max } = minMaxCover ?? {};
  if (!seats) return localizedString('COMBINED_INVENTORY.no_inventory_error');
  if (max != null && guests > max) {
    return localizedString('COMBINED_INVENTORY.max_cover_error', { count: max });
  }
  if (min != null && guests < min) {
    return localizedString('COMBINED_INVENTORY.min_cover_error', { count: min });
  }
  return seats < guests
    ? localizedString('COMBINED_INVENTORY.less_covers_available', { count: seats })
    : undefined;
}

/** Both the deal and the offer have limits; the message names the first one that is broken. */
export function refuseBooking(guests: number, ...limits: (GuestLimits | null | undefined)[]) {
  const tooFew = limits.find(limit => limit?.min && guests < limit.min);
  if (tooFew) return localizedString('BUYDEAL.min_proceed_error', { min: tooFew.min ?? undefined });
  const tooMany = limits.find(limit => limit?.max && guests > limit.max);
  return tooMany && localizedString('BUYDEAL.max_proceed_error', { max: tooMany.max ?? undefined });
}
