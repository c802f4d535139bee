import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { isNumber } from '@storefront/ui-kit/format/numbers';

type Type = ProductRecord['productType'];

/** A thing needs a price to be bought; a service, a file or a plan may be free. */
export const canAddProductWithPrice = (type: Type, price?: number) =>
  type === 'PHYSICAL' ? !!price : isNumber(price);

/** Without one the seller is asked. */
export const canEnableProductEnquiryFlow = (type: Type, price?: number) =>
  !canAddProductWithPrice(type, price);
