import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { CART_API_ERRORS } from '../data/CartView';
import { useCartClearWithoutHardDelete } from '../data/useCartClearWithoutHardDelete';

/** Empties the cart, with a toast when that fails: otherwise the press would seem to have missed. */
export function useClearCartOrSay(storeId: string) {
  const [showToast] = useToast();
  const clearCart = useCartClearWithoutHardDelete(storeId);
  return async () => {
    if (!(await clearCart())) showToast(CART_API_ERRORS.DELETE_CART);
  };
}
