import type { WidgetRecord } from '../widgets/widgetRecord';

export function isSearchEnabled({ widgets }: { widgets?: readonly WidgetRecord[] }) {
  const search = widgets?.find(({ type }) => type === 'SEARCH_BAR_WIDGET');
  return { showSearch: search !== undefined, searchData: search?.data };
}
