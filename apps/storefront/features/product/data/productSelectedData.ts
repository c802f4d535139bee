import type { AppointmentSlot, ItemForm } from '@storefront/features/cart/data/LocalCart';
import { endsWithSession } from '@storefront/shell/shopperSession';

export type ProductSelectedData = {
  productId?: string;
  variantId?: string;
  slot?: AppointmentSlot;
  formData?: ItemForm;
  /** Of an appointment: 1 once a time is chosen. */
  productNavState?: number;
};

/** What the shopper has chosen so far of the product that is just being added. */
let selected: ProductSelectedData = {};

/** Empty for a product while another one is being added. */
export const readProductSelectedData = (productId: string): Readonly<ProductSelectedData> =>
  selected.productId === productId ? selected : {};

export function resetProductSelectedData() {
  selected = { productNavState: 0 };
}

/** What is left out stays as it is, unless it was chosen for another product. */
export function setProductSelectedData({
  productId,
  productNavState = 0,
  variantId,
  slot,
  formData,
}: ProductSelectedData & { productId: string }) {
  selected = {
    ...(selected.productId === productId && selected),
    productId,
    productNavState,
    ...(variantId && { variantId }),
    ...(slot && { slot }),
    ...(formData && { formData }),
  };
}

endsWithSession(resetProductSelectedData);
