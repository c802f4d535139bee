import type { WidgetRecord } from '../widgetRecord';

/** Small product cards share a row with whatever follows them; everything else has a row to itself. */
export function stackRows(widgets: readonly WidgetRecord[], columns: number): WidgetRecord[][] {
  const rows: WidgetRecord[][] = [];
  for (let at = 0; at < widgets.length; at += rows.at(-1)?.length ?? 1) {
    rows.push(widgets.slice(at, at + (isSmallProduct(widgets[at]) ? columns : 1)));
  }
  return rows;
}

export const isSmallProduct = (widget?: WidgetRecord) =>
  widget?.type === 'PRODUCT_WIDGET' && widget.size !== 'LARGE';
