import { usePaymentOrder } from '@storefront/features/payment/data/usePaymentOrder';
import { useCartStatus, useCartViewData } from '../data/useCartView';

/**
 * The bill's data for a store's cart, in rupees. While an order is being paid, the order's bill: the cart is
 * gone, or already a new one.
 */
export function useOrderPaymentData(storeId: string) {
  const inCart = useCartViewData(storeId);
  const cartStatus = useCartStatus(storeId);
  const order = usePaymentOrder();
  const cart = order ? null : inCart;
  const bill = order ? order.bill : cart?.bill;
  const { code, applied = false } = order
    ? { ...order.metadata?.couponDetails, applied: true }
    : (cart?.appliedCoupon ?? {});
  const { itemDiscount = 0, couponDiscount = 0 } = bill ?? {};

  return {
    cart,
    cartStatus,
    isPhysical: (order ? (order.orderType ?? 'PHYSICAL') : cart?.cartType) === 'PHYSICAL',
    itemTotal: bill?.itemTotal ?? 0,
    itemDiscount,
    couponDiscount,
    totalDiscount: itemDiscount + couponDiscount,
    discountedItemTotal: bill?.discountedItemTotal ?? 0,
    appliedCoupon: (applied && code) || '',
    additionalCharges: bill?.charges,
    deliveryFee: bill?.deliveryFee,
    billTotal: bill?.billTotal ?? 0,
  };
}
