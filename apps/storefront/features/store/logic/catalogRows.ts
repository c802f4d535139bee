import type { ProductRecord } from '../data/CatalogView';
import type { CatalogSection } from './catalogSections';

export const convertArrayListToRecord = <Item extends { id: string }>(
  list: readonly Item[],
): Readonly<Record<string, Item>> => Object.fromEntries(list.map(item => [item.id, item]));

type Section = { category: CatalogSection; data: ProductRecord[] };

/** Products in stock come first; otherwise the seller's order counts. */
export const organiseProducts = ({ category, data }: Section): Section => ({
  category,
  data: [...data.filter(({ inStock }) => inStock), ...data.filter(({ inStock }) => !inStock)],
});

/** The sections that are open at first. */
export function openAtFirst(categories: readonly CatalogSection[], isWeb: boolean) {
  const first = categories.slice(0, isWeb ? 3 : 1);
  const system = categories.filter(({ systemCategory }) => systemCategory);
  return [...new Set([...first, ...system].map(({ id }) => id))];
}

/** Splits items into rows of as many as the layout has columns. */
export const inRows = <Item>(items: readonly Item[], columns: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );
