import { useNavigationReset } from '@storefront/features/store/useNavigationReset';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';

/** Leaves a screen that has nothing left to do: for the given order, otherwise for the home. */
export function useLeavePayment() {
  const openOrder = useNavigateToOrderWithReset();
  const goHome = useNavigationReset();
  const { isHere } = useScreenSteps();
  return (orderId?: string) => {
    if (orderId) openOrder(orderId);
    else if (isHere()) goHome();
  };
}
