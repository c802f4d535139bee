import { paidOrders } from '@storefront/features/orders/data/isAwaitingPayment';
import type { Order } from '@storefront/features/orders/data/Order';
import { ConfirmOrder, OrderDetail } from '@storefront/features/orders/data/orders';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { fetchNow, sendChange } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { confirmPaymentTransactionApi } from '../data/paymentCalls';
import { startedPayment } from './startedPayments';

/**
 * An order's current state, before it is offered for payment: it may have been paid on another phone, or have
 * ended. The shop may not know yet of a payment that was started here, so the payment is checked first.
 */
export async function fetchOrderToPay({ id, orderKey }: Pick<Order, 'id' | 'orderKey'>): Promise<Order> {
  const started = await startedPayment.load();
  if (started?.isOurs && started.orderId === id) await settle(started.transactionId, id);
  return fetchNow(OrderDetail(id, orderKey));
}

async function settle(transactionId: string, orderId: string) {
  try {
    const { transactionStatus } = await confirmPaymentTransactionApi({ transactionId });
    if (transactionStatus !== 'SUCCESS') return;
    paidOrders.add(orderId);
    await sendChange(ConfirmOrder(orderId)).catch(Logger.recordError);
  } catch (failure) {
    if (!wasRefused(failure)) throw failure;
  }
}
