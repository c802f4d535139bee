import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useState } from 'react';
import { cartSyncOf, UPDATE_FAILED } from './CartSync';
import { useCelebrationModal } from './useCelebrationModal';

/**
 * Has the server check the cart's coupon now, even one that the cart already has. Returns the server's
 * answer; undefined when it can't be reached.
 */
export function useApplyCouponIfAlreadyInvalid(storeId: string) {
  const [showToast] = useToast();
  const [reapplyingInvalidCoupon, setIsReapplying] = useState(false);
  const { activateOrDeactivateCelebrationModal } = useCelebrationModal(storeId);

  async function handleCartUpdate() {
    setIsReapplying(true);
    try {
      return await cartSyncOf(storeId).tellAgain();
    } catch (error) {
      Logger.recordError(error);
      showToast(UPDATE_FAILED);
      activateOrDeactivateCelebrationModal(false);
    } finally {
      setIsReapplying(false);
    }
  }
  return { reapplyingInvalidCoupon, handleCartUpdate };
}
