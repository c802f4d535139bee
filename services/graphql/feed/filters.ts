import { icon } from '../media.ts';
import { distanceKm, type Place, type Restaurant } from '../restaurants.ts';

type Option = {
  id: string;
  label: string;
  icon?: string;
  holds: (restaurant: Restaurant, from: Place) => boolean;
};
type Group = { id: string; label: string; isSingle?: boolean; canSearch?: boolean; options: Option[] };

const CUISINES = [
  'South Indian',
  'North Indian',
  'Chinese',
  'Italian',
  'Japanese',
  'Seafood',
  'Café',
  'Continental',
  'Mughlai',
  'Pizza',
  'Thali',
  'Healthy food',
];

const slug = (text: string) => text.toLowerCase().replace(/[^a-z]+/g, '-');

const GROUPS: Group[] = [
  {
    id: 'cuisines',
    label: 'Cuisines',
    canSearch: true,
    options: CUISINES.map(label => ({
      id: slug(label),
      label,
      holds: ({ cuisines }) => cuisines.includes(label),
    })),
  },
  {
    id: 'cost',
    label: 'Cost for two',
    isSingle: true,
    options: [
      { id: 'below-1000', label: 'Below ₹1,000', holds: ({ costForTwo }) => costForTwo < 1000 },
      {
        id: '1000-2000',
        label: '₹1,000 to ₹2,000',
        holds: ({ costForTwo }) => costForTwo >= 1000 && costForTwo <= 2000,
      },
      { id: 'above-2000', label: 'Above ₹2,000', holds: ({ costForTwo }) => costForTwo > 2000 },
    ],
  },
  {
    id: 'place',
    label: 'Atmosphere',
    options: [
      { id: 'rooftop', label: 'Rooftop', holds: ({ highlights }) => highlights.includes('Rooftop') },
      { id: 'music', label: 'Live music', holds: ({ highlights }) => highlights.includes('Live music') },
      { id: 'family', label: 'Family style', holds: ({ highlights }) => highlights.includes('Family style') },
    ],
  },
  {
    id: 'quick',
    label: 'More',
    options: [
      { id: 'offers', label: '25% off or more', holds: ({ discount }) => discount >= 25 },
      { id: 'near', label: 'Within 3 km', holds: (restaurant, from) => distanceKm(from, restaurant) <= 3 },
      { id: 'veg', label: 'Pure veg', icon: 'veg', holds: ({ isVegetarian }) => isVegetarian },
      { id: 'top', label: 'Rated 4.5+', holds: ({ rating }) => rating >= 4.5 },
    ],
  },
];

const SORTS: Record<
  string,
  { label: string; order: (from: Place) => (one: Restaurant, other: Restaurant) => number }
> = {
  relevance: { label: 'Relevance', order: () => () => 0 },
  distance: {
    label: 'Distance',
    order: from => (one, other) => distanceKm(from, one) - distanceKm(from, other),
  },
  rating: { label: 'Rating', order: () => (one, other) => other.rating - one.rating },
  'cost-low': { label: 'Cost: low to high', order: () => (one, other) => one.costForTwo - other.costForTwo },
  'cost-high': { label: 'Cost: high to low', order: () => (one, other) => other.costForTwo - one.costForTwo },
};

export type Filters = Record<string, { value: string }[]> | null | undefined;

const chosenIn = (filters: Filters, group: string) => (filters?.[group] ?? []).map(({ value }) => value);

export function filtered(
  restaurants: Restaurant[],
  filters: Filters,
  sort: string | null | undefined,
  from: Place,
) {
  const kept = GROUPS.reduce((left, group) => {
    const chosen = group.options.filter(({ id }) => chosenIn(filters, group.id).includes(id));
    if (chosen.length === 0) return left;
    // Quick filters must all match; of each other group, one option is enough.
    const meets = group.id === 'quick' ? chosen.every.bind(chosen) : chosen.some.bind(chosen);
    return left.filter(restaurant => meets(({ holds }: Option) => holds(restaurant, from)));
  }, restaurants);
  return sort && SORTS[sort] ? [...kept].sort(SORTS[sort].order(from)) : kept;
}

export function filterBar(filters: Filters, sort = 'relevance') {
  const options = (group: Group) =>
    group.options.map(({ id, label, icon: name }) => ({
      id,
      parentId: group.id,
      label,
      isSelected: chosenIn(filters, group.id).includes(id),
      isQuickSelectable: group.id === 'quick',
      isDefaultSelection: false,
      icon: name ? icon(name) : null,
      selectedIcon: name ? icon(name) : null,
    }));
  const marked = (ids: string[]) => Object.fromEntries(ids.map(id => [id, true]));
  const chosen = GROUPS.map(({ id }) => [id, chosenIn(filters, id)] as const).filter(
    ([, ids]) => ids.length > 0,
  );
  const isDefault = sort === 'relevance';

  return {
    __typename: 'InlineViewFilterSortWidget',
    type: 'InlineViewFilterSortWidget',
    data: {
      filterParents: GROUPS.filter(({ id }) => id !== 'quick').map(group => ({
        id: group.id,
        label: group.label,
        selectionType: group.isSingle ? 'SELECT_TYPE_SINGLESELECT' : 'SELECT_TYPE_MULTISELECT',
        firstViewLength: 8,
        canSearch: group.canSearch ?? false,
        filters: options(group),
      })),
      sort: Object.entries(SORTS).map(([id, { label }]) => ({
        id,
        parentId: 'sort',
        label,
        isSelected: id === sort,
        isDefaultSelection: id === 'relevance',
      })),
      easyFilters: GROUPS.filter(({ id }) => id === 'quick').flatMap(options),
      selectedFilters: {
        ...Object.fromEntries(chosen.map(([id, ids]) => [id, marked(ids)])),
        sort: marked([sort]),
      },
      selectedSortItem: {
        key: sort,
        title: isDefault ? 'Sort' : SORTS[sort]?.label,
        selected: true,
        defaultSelection: isDefault,
      },
      appliedFilterCount: chosen.flatMap(([, ids]) => ids).length + (isDefault ? 0 : 1),
    },
  };
}
