import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type ProductEnquiryRequest = {
  storeId: string;
  productId: string;
  /** The product's details, in case the data cache lacks them. */
  productDetails?: Partial<ProductRecord> & Pick<ProductRecord, 'id' | 'name'>;
  selectedVariant?: ProductVariant;
};

/** Asks a seller about a product. */
export const productEnquiryDialog = createDialog<ProductEnquiryRequest>();
