import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useState } from 'react';
import { cartSyncOf } from './CartSync';
import { UPDATE_FAILED } from './StoreCartContainer';
import { useCelebrationModal } from './useCelebrationModal';

/** Has the server judge a coupon again that the cart carries already: nothing has changed that would tell it. */
export function useApplyCouponIfAlreadyInvalid(storeId: string) {
  const [showToast] = useToast();
  const [reapplyingInvalidCoupon, setIsReapplying] = useState(false);
  const { activateOrDeactivateCelebrationModal } = useCelebrationModal(storeId);

  async function handleCartUpdate() {
    setIsReapplying(true);
    try {
      await cartSyncOf(storeId).tellAgain();
    } catch (error) {
      Logger.recordError(error);
      showToast(UPDATE_FAILED);
      activateOrDeactivateCelebrationModal(false);
    }
    setIsReapplying(false);
  }
  return { reapplyingInvalidCoupon, handleCartUpdate };
}
