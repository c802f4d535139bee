import type { ProductBadgeRecord, ProductCategoryRecord } from '../data/CatalogView';

export type CatalogSection = ProductCategoryRecord;

/** What a store's front lists, in order: its badges and its categories, as far as they have products. */
export function catalogSections(
  categories: ProductCategoryRecord[],
  badges: ProductBadgeRecord[],
  storeId: string,
): CatalogSection[] {
  if (!categories.length) return [];
  return [...badges.map(badge => ({ ...badge, storeId, displayOrder: 0 })), ...categories]
    .filter(({ products }) => products?.length)
    .sort((one, other) => (one.displayOrder ?? 0) - (other.displayOrder ?? 0));
}
