import type { Option, SelectionMap } from '@fervola/design/controls/Option';

type Words = string | null;

export type FilterOption = {
  id?: Words;
  parentId?: Words;
  label?: Words;
  isSelected?: boolean | null;
  icon?: Words;
  selectedIcon?: Words;
};
export type SortOption = Pick<FilterOption, 'id' | 'parentId' | 'label' | 'isSelected'>;
export type FilterGroup = {
  id?: Words;
  label?: Words;
  selectionType?: Words;
  canSearch?: boolean | null;
  filters?: readonly (FilterOption | null)[] | null;
};
/** Group → chosen options → true; the sort stands among the groups. */
export type FilterSelectionMap = SelectionMap;
/** Takes the filters without the sort, and the sort's id. */
export type ApplyFilters = (filters: FilterSelectionMap, sort: string | null) => void;

/** What a bar or a sheet of filters is given by the server. */
export type FilterSortData = {
  filterParents?: readonly (FilterGroup | null)[] | null;
  easyFilters?: readonly (FilterOption | null)[] | null;
  sort?: readonly (SortOption | null)[] | null;
  selectedFilters?: unknown;
  selectedSortItem?: {
    title?: Words;
    key?: Words;
    selected?: boolean | null;
    defaultSelection?: boolean | null;
  } | null;
  appliedFilterCount?: number | null;
};

export const SORT_NAV_ITEM = { label: 'Sort', id: 'sort' } as const;

export const isComplete = <T extends FilterOption>(
  option: T,
): option is T & { id: string; parentId: string } => !!option.id && !!option.parentId;

/** The controls take no nulls. */
export const optionsOf = <T extends FilterOption>(options?: readonly (T | null)[] | null) =>
  (options ?? []).filter(option => option !== null) as (T & Option)[];

/** Whether this map has the option chosen, whatever the server last said. */
export const isChosen = (map: FilterSelectionMap, { id, parentId }: FilterOption) =>
  !!map[parentId ?? '']?.[id ?? ''];

export function toggleFilter(map: FilterSelectionMap, option: FilterOption): FilterSelectionMap {
  if (!isComplete(option)) return map;
  const { [option.id]: isOn, ...others } = map[option.parentId] ?? {};
  return { ...map, [option.parentId]: isOn ? others : { ...others, [option.id]: true } };
}

/** Chooses one option of its group alone; the group's options may stand under several keys. */
export function chooseOnly(
  map: FilterSelectionMap,
  option: FilterOption,
  group: readonly FilterOption[] = [],
): FilterSelectionMap {
  if (!isComplete(option)) return map;
  const next = { ...map };
  for (const { parentId } of group) delete next[parentId ?? ''];
  return { ...next, [option.parentId]: { [option.id]: true } };
}

/** Splits the sort from the filters, as the listings take them separately. */
export function splitSort(map: FilterSelectionMap): [filters: FilterSelectionMap, sort: string | null] {
  const { [SORT_NAV_ITEM.id]: chosen, ...filters } = map;
  const [sort] = Object.keys(chosen ?? {});
  return sort ? [filters, sort] : [map, null];
}
