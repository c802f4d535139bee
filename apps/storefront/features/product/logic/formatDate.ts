import { convertToReadableDateAndTime } from '@storefront/features/orders/data/readableTimes';

/** A slot in the text for the seller: "9:05 AM, 1st Mar", with the month in the phone's language. */
export function formatDate(seconds?: number): string {
  if (!seconds) return '';
  const month = new Date(seconds * 1000).toLocaleDateString(undefined, { month: 'short' });
  return `${convertToReadableDateAndTime(seconds, 'hh:mm a, do').replace(/^0/, '')} ${month}`;
}
