import type { AppointmentSlot, ItemForm } from '@storefront/features/cart/data/LocalCart';
import { endsWithSession } from '@storefront/shell/shopperSession';

export type ProductSelectedData = {
  variantId?: string;
  slot?: AppointmentSlot;
  formData?: ItemForm;
  /** Of an appointment: 1 once a time is chosen. */
  productNavState?: number;
};

/** What the shopper has chosen so far of the product that is just being added. */
let selected: ProductSelectedData = {};

export const readProductSelectedData = (): Readonly<ProductSelectedData> => selected;

export function resetProductSelectedData() {
  selected = { productNavState: 0 };
}

/** What is left out stays as it is. */
export function setProductSelectedData({
  productNavState = 0,
  variantId,
  slot,
  formData,
}: ProductSelectedData) {
  selected = {
    ...selected,
    productNavState,
    ...(variantId && { variantId }),
    ...(slot && { slot }),
    ...(formData && { formData }),
  };
}

endsWithSession(resetProductSelectedData);
