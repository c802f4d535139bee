import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

/** Whether a product's name or description contains the text. */
export function isFilteredItem({ name, description }: Partial<ProductRecord>, text: string) {
  const wanted = text.trim().toLowerCase();
  const holds = (field?: string) => field?.toLowerCase().includes(wanted) ?? false;
  return wanted !== '' && (holds(name) || holds(description));
}
