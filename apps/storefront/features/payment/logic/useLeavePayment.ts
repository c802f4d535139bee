import { useNavigationReset } from '@storefront/features/store/useNavigationReset';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';

/** For a screen that a link has opened without a payment: to the order that it names, else home. */
export function useLeavePayment() {
  const openOrder = useNavigateToOrderWithReset();
  const goHome = useNavigationReset();
  return (orderId?: string) => (orderId ? openOrder(orderId) : goHome());
}
