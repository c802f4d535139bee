import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

const NAMES = {
  PHYSICAL: 'physical-fallback',
  PLAN: 'plan-fallback',
  DIGITAL: 'digital-fallback',
  APPOINTMENT: 'appointment-fallback',
};

/** The picture of a product that has none. */
export const getProductFallbackImages = (type: ProductRecord['productType'] | null = 'PHYSICAL') =>
  `static-assets/${NAMES[type ?? 'PHYSICAL'] ?? NAMES.PHYSICAL}`;
