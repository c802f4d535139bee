import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { usePaymentOrder } from '../data/usePaymentOrder';
import { usePaymentStoreId } from '../data/usePaymentStore';

/** The context of the payment's events: the cart or order that is being paid. */
export function usePaymentEventContext() {
  const cart = useCartViewData(usePaymentStoreId() ?? '');
  const order = usePaymentOrder();
  return {
    orderId: order?.id || '-',
    cartId: cart?.id || '-',
    productType: cart?.cartType || order?.orderType,
    paymentAmount: cart?.bill?.finalBillTotal || order?.bill.finalBillTotal,
    transactionId: order?.txnId,
  };
}
