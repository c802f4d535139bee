import { readRecords } from '@storefront/shell/api/readRecords';
import type { WidgetRecord } from '../widgets/widgetRecord';

const isWidget = (entry: Partial<WidgetRecord> | null | undefined): entry is WidgetRecord =>
  typeof entry?.id === 'string' && entry.id !== '' && typeof entry.type === 'string';

/** The widgets of a server's list that can be told apart and drawn; each id once, as it is the row's key. */
export function readWidgets(list: unknown): WidgetRecord[] {
  return Array.isArray(list) ? readRecords(list.filter(isWidget)) : [];
}
