import type { WidgetRecord } from './widgetRecord';

/** Column and row of a card among cards that stand in twos. */
export const getStackCardPosition = (index?: number): [hpos: number, vpos: number] | [] =>
  index === undefined ? [] : [index % 2 ? 2 : 1, Math.floor(index / 2)];

/** What the events of a product's card say of it. */
export function getProductWidgetAnalyticsData(
  widget: WidgetRecord<{ id?: string; storeId?: string }> | null | undefined,
  index?: number,
) {
  if (!widget) return null;
  const [hpos, vpos] = getStackCardPosition(index);
  const { id, size, data } = widget;
  const context = { cardType: size, widgetId: id, hpos, vpos, storeId: data?.storeId };
  return { label: data?.id, context };
}
