import { useNavigationReset } from '@storefront/features/store/useNavigationReset';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';

/** For a screen with nothing left to do: to the order that it names, else home. */
export function useLeavePayment() {
  const openOrder = useNavigateToOrderWithReset();
  const goHome = useNavigationReset();
  const { isHere } = useScreenSteps();
  return (orderId?: string) => {
    if (orderId) openOrder(orderId);
    else if (isHere()) goHome();
  };
}
