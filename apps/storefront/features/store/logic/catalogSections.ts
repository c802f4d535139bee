import type { ProductBadgeRecord, ProductCategoryRecord } from '../data/CatalogView';

export type CatalogSection = ProductCategoryRecord;

/** The sections of a store's front, in order: its badges and categories that have products. */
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
