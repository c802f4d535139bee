import type { Catalog, ProductCategoryRecord } from '../data/CatalogView';

export type CatalogSection = ProductCategoryRecord;

/** What a store's front lists, in order: its badges and its categories, as far as they have products. */
export function catalogSections(
  { categories, badges }: Pick<Catalog, 'categories' | 'badges'>,
  storeId: string,
): CatalogSection[] {
  if (!categories.length) return [];
  const marked = badges.filter(({ active }) => active).map(badge => ({ ...badge, storeId, displayOrder: 0 }));
  return [...marked, ...categories]
    .filter(({ products }) => products?.length)
    .sort((one, other) => (one.displayOrder ?? 0) - (other.displayOrder ?? 0));
}
