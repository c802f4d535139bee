import { getSlotFromDateAndTime } from '@storefront/features/orders/data/readableTimes';
import { getSelectedDateWithStartOfDay } from './slotDates';

/** In minutes. */
export const MIN_INTERVAL = 5;
const MAX_DAYS = 360;

export const PAST_SLOT_ERROR_MESSAGE = 'Please select a valid date';
export const FUTURE_SLOT_ERROR_MESSAGE = 'Please select a date till 15 days ahead fom the current date';

/** The latest time that a shopper can propose. */
export function latestMoment(): Date {
  const date = new Date();
  date.setDate(date.getDate() + MAX_DAYS);
  return date;
}

/** The earliest time to choose on a day: its start, or for today the present time. */
export function earliestMoment(day: number): Date {
  const today = getSelectedDateWithStartOfDay();
  if (!day || getSelectedDateWithStartOfDay(day) > today) return new Date(today * 1000);
  const step = MIN_INTERVAL * 60_000;
  return new Date(Math.ceil(Date.now() / step) * step);
}

/**
 * The appointment at a time of a day, in seconds since the epoch, and the reason why it isn't possible now.
 */
export function proposedSlot(day: number, time: number) {
  const start = getSlotFromDateAndTime(day * 1000, time * 1000);
  const at = start * 1000;
  const isPast = start !== 0 && at < earliestMoment(day).getTime();
  const isTooFar = start !== 0 && at > latestMoment().getTime();
  const error = isPast ? PAST_SLOT_ERROR_MESSAGE : isTooFar ? FUTURE_SLOT_ERROR_MESSAGE : undefined;
  return { start, error };
}
