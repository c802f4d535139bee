import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { CART_API_ERRORS } from '../data/CartView';
import { useCartClearWithoutHardDelete } from '../data/useCartClearWithoutHardDelete';

/** Empties the cart; one that stays because the server didn't hear of it must not look like a press that missed. */
export function useClearCartOrSay(storeId: string) {
  const [showToast] = useToast();
  const clearCart = useCartClearWithoutHardDelete(storeId);
  return async () => {
    if (!(await clearCart())) showToast(CART_API_ERRORS.DELETE_CART);
  };
}
