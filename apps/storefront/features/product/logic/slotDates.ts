import { formatDate } from '@platform/formatDate';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { convertToReadableDateAndTime } from '@storefront/features/orders/data/readableTimes';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

export type StripDay = {
  label: string;
  /** As in "5th, March". */
  date: string;
  /** The day's first moment here, in seconds since the epoch. */
  dateEpoch: number;
};

const DAYS_AHEAD = 30;
const DAY_AND_MONTH = 'do, MMMM';

/** The start of the day that contains this time, otherwise of today; in seconds since the epoch. */
export function getSelectedDateWithStartOfDay(seconds?: number): number {
  const day = seconds ? new Date(seconds * 1000) : new Date();
  return day.setHours(0, 0, 0, 0) / 1000;
}

/** The days to choose from, starting with today. */
export function generateDateRange(): StripDay[] {
  return Array.from({ length: DAYS_AHEAD }, (_, at) => {
    const day = new Date();
    day.setHours(0, 0, 0, 0);
    // By date, as a day can be an hour longer than the others.
    day.setDate(day.getDate() + at);
    return {
      label: ['Today', 'Tomorrow'][at] ?? formatDate(day, 'EEEE'),
      date: formatDate(day, DAY_AND_MONTH),
      dateEpoch: day.getTime() / 1000,
    };
  });
}

/** The titles above the days, and above the times of the selected one. */
export function getSelectedTitles(days: readonly StripDay[], selectedDay: number) {
  const listed = days.find(({ dateEpoch }) => dateEpoch === selectedDay);
  const date = convertToReadableDateAndTime(selectedDay, DAY_AND_MONTH);
  return {
    title: convertToReadableDateAndTime(selectedDay, 'MMMM'),
    subtitle: listed ? `${listed.label}, ${date}` : date,
  };
}

/** As in "03:30 PM, Tue, 5 Mar". */
export const formatSelectedSlot = (start: number) =>
  convertToReadableDateAndTime(start, 'hh:mm a, eee, d MMM');

/** As in "for First lesson • 30 mins". */
export function generateSubHeaderText({
  name,
  productDuration,
}: Pick<Partial<ProductRecord>, 'name' | 'productDuration'>) {
  if (!name) return '';
  const { value, unit } = productDuration ?? {};
  return value && unit ? `for ${name} • ${value} ${unit.toLowerCase()}` : `for ${name}`;
}

/** The width of an item in a grid. */
export const calculateItemSize = (
  listContainerWidth: number,
  numColumns: number,
  horizontalPadding = SpacingValue['space-medium'],
  columnGap = SpacingValue['space-small'],
) => (listContainerWidth - 2 * horizontalPadding - (numColumns - 1) * columnGap) / numColumns;
