import { usePaymentOrder } from '@storefront/features/payment/data/usePaymentOrder';
import { useCartStatus, useCartViewData } from '../data/useCartView';

/**
 * What the bill of a store's cart shows, in rupees. On the way through the payment, when the cart may be gone, the order
 * being paid fills in.
 */
export function useOrderPaymentData(storeId: string) {
  const cart = useCartViewData(storeId);
  const cartStatus = useCartStatus(storeId);
  const order = usePaymentOrder()?.bill;
  const { bill, appliedCoupon } = cart ?? {};
  const itemDiscount = bill?.itemDiscount ?? order?.itemDiscount ?? 0;
  const couponDiscount = bill?.couponDiscount ?? order?.couponDiscount ?? 0;

  return {
    cart,
    cartStatus,
    itemTotal: bill?.itemTotal ?? order?.itemTotal ?? 0,
    itemDiscount,
    couponDiscount,
    totalDiscount: itemDiscount + couponDiscount,
    discountedItemTotal: bill?.discountedItemTotal ?? order?.finalBillTotal ?? 0,
    appliedCoupon: appliedCoupon?.applied ? appliedCoupon.code : '',
    additionalCharges: bill?.charges ?? order?.charges,
    deliveryFee: bill?.deliveryFee ?? order?.deliveryFee,
    billTotal: bill?.billTotal ?? order?.billTotal ?? 0,
  };
}
