import type { OrderLine } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { useItemsGist as gistOf, type ProductType } from '../data/widgetOrderTexts';

export const getItemGist = (lines: readonly OrderLine[]) =>
  gistOf(lines.map(({ item, quantity }) => ({ ...item, quantity })));

/** What was ordered; of an appointment also when it is, of a plan how long it takes. */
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
