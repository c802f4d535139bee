import { useNavigation } from '@react-navigation/native';
import { cartSyncOf, UPDATE_FAILED } from '@storefront/features/cart/data/CartSync';
import { getChangedItems } from '@storefront/features/cart/data/cartLines';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useCelebrationModal } from '@storefront/features/cart/data/useCelebrationModal';
import {
  useUpdateCartAppliedCoupon,
  useUpdateItemInLocalCart,
} from '@storefront/features/cart/data/useLocalCart';
import { chatBlockedNotice } from '@storefront/features/chat/data/chatBlockedNotice';
import type { BlockedInfo } from '@storefront/features/chat/data/useCreateChatConversation';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { CHECKOUT_EVENTS } from '../../data/events';
import { useOpenPayment } from '../../logic/useOpenPayment';

/** The actions of a cart's components, on phones and on large screens. */
export function useCartActions(storeId: string) {
  const navigation = useNavigation<StorefrontNavigation>();
  const openPayment = useOpenPayment();
  const cart = useCartViewData(storeId);
  const updateItem = useUpdateItemInLocalCart(storeId);
  const applyCoupon = useUpdateCartAppliedCoupon(storeId);
  const { activateOrDeactivateCelebrationModal: celebrate } = useCelebrationModal(storeId);
  const sayChatIsBlocked = useOpenDialog(chatBlockedNotice);
  const [showToast] = useToast();
  const { id: cartId, cartItems = [], bestCoupon } = cart ?? {};
  const changedItems = getChangedItems(cartItems);
  const code = bestCoupon?.coupon.code;

  const recordCoupon = (category: string) =>
    Analytics.clickEvent({ category, label: `cartId: ${cartId}`, context: `couponCode: ${code}` });

  return {
    changedItems,
    removeChangedItems() {
      for (const { item, metadata } of changedItems) {
        const { id: itemId, variantId } = item;
        updateItem({ itemId, quantity: 0, custom: metadata?.custom, variantId });
      }
    },
    coupons: {
      onApply() {
        recordCoupon(CHECKOUT_EVENTS.APPLY_COUPON);
        celebrate(true);
        applyCoupon(code);
      },
      onRemove() {
        recordCoupon(CHECKOUT_EVENTS.REMOVE_COUPON);
        applyCoupon();
      },
      onViewAllCoupons() {
        recordCoupon(CHECKOUT_EVENTS.VIEW_COUPONS);
        navigation.navigate('Coupons', { cartId });
      },
    },
    checkIsChatBlocked(blockedInfo?: BlockedInfo) {
      if (!blockedInfo?.blockedBy?.length) return true;
      sayChatIsBlocked({ blockedInfo });
      return false;
    },
    async openPayment() {
      try {
        // The cart is synced first, so that the shopper pays for the one on the screen.
        await cartSyncOf(storeId).settle(0);
      } catch (error) {
        Logger.recordError(error);
        return showToast(UPDATE_FAILED);
      }
      await openPayment(cartId).catch(error => {
        Logger.recordError(error);
        showToast(GENERIC_ERROR_MESSAGE);
      });
    },
  };
}
