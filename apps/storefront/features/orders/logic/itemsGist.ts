import type { OrderLine } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { useItemsGist as gistOf, type ProductType } from '../data/widgetOrderTexts';

export const getItemGist = (lines: readonly OrderLine[]) =>
  gistOf(lines.map(({ item, quantity }) => ({ ...item, quantity })));

/** The ordered items; for an appointment with its time, for a plan with its duration. */
export function useItemsGist(
  lines: readonly OrderLine[],
  orderType?: ProductType,
): { title: string; subtitle?: string } {
  const title = getItemGist(lines);
  const [first] = lines;
  const { value, unit } = first?.item.productDuration ?? {};
  const duration = value && unit ? `${value} ${unit}` : '';
  if (orderType === 'PLAN') return { title, subtitle: duration };
  if (orderType !== 'APPOINTMENT') return { title };

  const start = first?.slot?.start;
  return {
    title,
    subtitle: start ? `Booked for ${convertToReadableDateAndTime(start)} , ${duration}` : duration,
  };
}
