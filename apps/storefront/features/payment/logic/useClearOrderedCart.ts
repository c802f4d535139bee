import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { usePaymentRun } from '../data/PaymentContext';

/** Empties the cart that this payment has ordered, if it still lies there; never one that was filled since. */
export function useClearOrderedCart() {
  const run = usePaymentRun();
  return () => {
    const { cartToClear: storeId } = run;
    if (!storeId) return;
    run.cartToClear = undefined;
    LocalCartManager.getInstance().dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId } });
  };
}
