import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useState } from 'react';
import { cartSyncOf } from './CartSync';
import { UPDATE_FAILED } from './StoreCartContainer';
import { useCelebrationModal } from './useCelebrationModal';

/**
 * Has the server judge the cart's coupon now, also one that it carries already. Gives what it says, or nothing when it
 * can't be heard.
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
