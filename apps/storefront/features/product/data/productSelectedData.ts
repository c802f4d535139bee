import type { AppointmentSlot, ItemForm } from '@storefront/features/cart/data/LocalCart';
import { endsWithSession } from '@storefront/shell/shopperSession';

export type ProductSelectedData = { slot?: AppointmentSlot; formData?: ItemForm };

/**
 * The shopper's choices and answers in enquiries, by product. They also count for a product that the seller
 * offers in reply.
 */
const selected = new Map<string, ProductSelectedData>();

export const readProductSelectedData = (productId: string): Readonly<ProductSelectedData> =>
  selected.get(productId) ?? {};

export const setProductSelectedData = (productId: string, data: ProductSelectedData) =>
  void selected.set(productId, data);

export const resetProductSelectedData = (productId: string) => void selected.delete(productId);

endsWithSession(() => selected.clear());
