import { createListeners } from '@platform/createListeners';
import { useNavigation } from '@react-navigation/native';
import { cartSyncOf } from '@storefront/features/cart/data/CartSync';
import { FetchCart } from '@storefront/features/cart/data/CartView';
import type { GuestDetails } from '@storefront/features/cart/data/LocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useStoreDeletedErrorSnackbarHandler } from '@storefront/features/store/data/StoreDeletedErrorSnackbarContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { readData, refresh } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useSyncExternalStore } from 'react';
import { ORDERED_UNSEEN } from './createOrderOnce';
import { useCreateOrder } from './useCreateOrder';

const ORDER_PLACED = 'Your order has been placed';
const NOT_FREE = 'The amount to pay has changed. Please check it before you order';

/**
 * The stores with an order under way. Kept outside the component, as the sheet may close while the cart still
 * shows a button.
 */
const underWay = new Set<string>();
const { subscribe, tell } = createListeners();

function setUnderWay(storeId: string, isUnderWay: boolean) {
  underWay[isUnderWay ? 'add' : 'delete'](storeId);
  tell();
}

/**
 * Orders a cart that costs nothing, and opens the order's confirmation. `cartNavigation` outlives the caller.
 */
export function useCreateAndConfirmFreeOrder(cartNavigation?: StorefrontNavigation) {
  const ownNavigation = useNavigation<StorefrontNavigation>();
  const navigation = cartNavigation ?? ownNavigation;
  const storeId = useStoreInfo(false)?.storeId ?? '0';
  const { isHere } = useScreenSteps();
  const createOrder = useCreateOrder();
  const [, setStoreDeleted] = useStoreDeletedErrorSnackbarHandler();
  const [showToast] = useToast();
  const loading = useSyncExternalStore(subscribe, () => underWay.has(storeId));

  async function createConfirmFreeOrder(guestDetails?: GuestDetails) {
    if (underWay.has(storeId)) return;
    setUnderWay(storeId, true);
    try {
      await cartSyncOf(storeId).settle(0);
      // The cart may cost something by now: a price rose, a coupon ended, or the address added a delivery
      // fee.
      const cart = readData(FetchCart({ storeId }))?.cartViewData;
      if (!cart) return;
      if (cart.bill?.finalBillTotal) return showToast(NOT_FREE);

      const created = await createOrder(cart, guestDetails);
      if (!created) return;
      const { checkoutStatus, orderDetails, message } = created;
      const isMade = checkoutStatus === 'ORDER_CREATED' && Boolean(orderDetails?.id);
      if (isMade || checkoutStatus === ORDERED_UNSEEN) {
        const { id: orderId, storeDetails, orderType } = orderDetails ?? {};
        if (!isHere()) return showToast(ORDER_PLACED);
        navigation.reset({
          index: 0,
          routes: [{ name: 'OrderConfirmed', params: { orderId, storeName: storeDetails?.name, orderType } }],
        });
      } else if (checkoutStatus === 'STORE_INACTIVE') setStoreDeleted(true);
      else {
        showToast(message || GENERIC_ERROR_MESSAGE);
        await refresh(FetchCart({ storeId }));
      }
    } catch (error) {
      Logger.recordError(error);
      showToast(GENERIC_ERROR_MESSAGE);
    } finally {
      setUnderWay(storeId, false);
    }
  }

  return { createConfirmFreeOrder, loading };
}
