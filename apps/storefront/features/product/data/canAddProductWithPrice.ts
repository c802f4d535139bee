import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { isNumber } from '@storefront/ui-kit/format/numbers';

type Type = ProductRecord['productType'];

/** Goods need a price to be bought; services, files and plans may be free. */
export const canAddProductWithPrice = (type: Type, price?: number) =>
  type === 'PHYSICAL' ? !!price : isNumber(price);

/** A product without a price can be enquired about instead. */
export const canEnableProductEnquiryFlow = (type: Type, price?: number) =>
  !canAddProductWithPrice(type, price);
