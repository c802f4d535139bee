import type { WidgetRecord } from '../widgets/widgetRecord';

const isWidget = (entry: Partial<WidgetRecord> | null | undefined): entry is WidgetRecord =>
  typeof entry?.id === 'string' && entry.id !== '' && typeof entry.type === 'string';

/** The widgets of a server's list that can be told apart and drawn; each id once, as it is the row's key. */
export function readWidgets(list: unknown): WidgetRecord[] {
  if (!Array.isArray(list)) return [];
  const seen = new Set<string>();
  return list.filter(entry => isWidget(entry) && !seen.has(entry.id) && seen.add(entry.id));
}
