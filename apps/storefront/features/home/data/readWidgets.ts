import { readRecords } from '@storefront/shell/api/readRecords';
import type { WidgetRecord } from '../widgets/widgetRecord';

const isWidget = (entry: Partial<WidgetRecord> | null | undefined): entry is WidgetRecord =>
  typeof entry?.id === 'string' && entry.id !== '' && typeof entry.type === 'string';

/** The widgets that have an id and a type. Each id is kept once, as it is the row's key. */
export function readWidgets(list: unknown): WidgetRecord[] {
  return Array.isArray(list) ? readRecords(list.filter(isWidget)) : [];
}
