import type { Order, OrderStatus } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { type ProductType, rowOf } from '../data/widgetOrderTexts';

export type OrderListInfo = {
  title: string;
  subTitle?: string;
  titleColor?: 'critical';
  ctaType?: 'REORDER' | 'RETRY_PAYMENT' | 'CHECK_REFUND';
};
type Rows = Partial<Record<string, OrderListInfo>>;

/** The short text for an order's state on its card in the list; undefined for a status without one. */
export function getOrderListInfo(
  status: OrderStatus,
  storeName: string,
  orderType: ProductType = 'PHYSICAL',
  courierPartner?: string,
): OrderListInfo | undefined {
  return (
    rowOf(rowOf(ownRows(storeName), orderType), status) ??
    rowOf(generalRows(storeName, courierPartner), status)
  );
}

function ownRows(storeName: string): Partial<Record<string, Rows>> {
  const completed = `Your order has been marked as completed by ${storeName}. Hope you enjoyed the experience.`;
  const DELIVERED: OrderListInfo = { title: 'Order Completed', subTitle: completed, ctaType: 'REORDER' };
  return {
    APPOINTMENT: {
      PENDING: {
        title: 'Waiting for Confirmation',
        subTitle: `${storeName} will review your preferred time and confirm your order shortly. Feel free to contact us via chat if you have any queries.`,
      },
      ACCEPTED: { title: 'Order Confirmed', subTitle: `Your order has been confirmed by ${storeName}` },
      DELIVERED,
    },
    DIGITAL: { DELIVERED },
    PLAN: {
      PENDING: {
        title: 'Waiting for Confirmation',
        subTitle: `Please allow ${storeName} some time to confirm your order. Feel free to contact us via chat if you have any queries.`,
      },
      ACCEPTED: { title: 'Order Confirmed', subTitle: completed },
      DELIVERED,
    },
  };
}

function generalRows(storeName: string, courier?: string): Rows {
  const cancelled: OrderListInfo = {
    title: 'Order cancelled',
    subTitle: 'Unfortunately your order was cancelled. Refund initiated.',
    ctaType: 'CHECK_REFUND',
  };
  const awaiting: OrderListInfo = {
    title: 'Awaiting payment status',
    subTitle: 'We are checking with the bank to confirm payment status',
  };
  const returned: OrderListInfo = {
    title: 'Order returned to seller',
    subTitle: 'This order wasn’t delivered and has been returned to the seller. Refund initiated.',
    ctaType: 'CHECK_REFUND',
  };
  return {
    PENDING: {
      title: 'Order confirmation pending',
      subTitle: `${storeName} will review and confirm your order`,
    },
    ACCEPTED: { title: 'Order confirmed', subTitle: `${storeName} will dispatch your order soon` },
    READY_FOR_PICKUP: {
      title: 'Order ready to dispatch',
      subTitle: `${storeName} will ship your order soon`,
    },
    IN_TRANSIT: {
      title: 'Order in transit',
      subTitle: `${storeName} has shipped your order${courier ? ` via ${courier}` : ''}`,
    },
    DELIVERED: {
      title: 'Order delivered',
      subTitle: courier ? `via ${courier} ` : `by ${storeName}`,
      ctaType: 'REORDER',
    },
    CANCELLED_USER: cancelled,
    CANCELLED_SELLER: cancelled,
    CANCELLED_CC: cancelled,
    CANCELLED_AUTO: cancelled,
    PAYMENT_FAILED: {
      title: 'Payment failed',
      subTitle: 'Your payment for this order could not be completed.',
      ctaType: 'REORDER',
    },
    INITIATED: awaiting,
    TRANSACTION_IN_PROGRESS: awaiting,
    TRANSACTION_FAILED: {
      title: 'Payment failed',
      subTitle: 'Due to a technical error, payment has failed. Please retry',
      titleColor: 'critical',
      ctaType: 'RETRY_PAYMENT',
    },
    CANCELLED_RTO: returned,
    CANCELLED_RTO_DELIVERED: returned,
    CANCELLED_DISPATCH: returned,
  };
}

export type Progress = {
  /** The filled part of the bar, from 0 to 1. */
  fillWidth: number;
  type: 'success' | 'warning' | 'danger';
};

const UNPAID: Partial<Record<string, Progress>> = {
  TRANSACTION_FAILED: { fillWidth: 0.05, type: 'danger' },
  TRANSACTION_IN_PROGRESS: { fillWidth: 0.05, type: 'warning' },
  INITIATED: { fillWidth: 0.05, type: 'warning' },
};
const SENT: typeof UNPAID = {
  ...UNPAID,
  PENDING: { fillWidth: 0.15, type: 'warning' },
  ACCEPTED: { fillWidth: 0.25, type: 'success' },
  READY_FOR_PICKUP: { fillWidth: 0.4, type: 'success' },
  IN_TRANSIT: { fillWidth: 0.8, type: 'success' },
};
const RENDERED: typeof UNPAID = {
  ...UNPAID,
  PENDING: { fillWidth: 0.5, type: 'warning' },
  ACCEPTED: { fillWidth: 0.75, type: 'success' },
};

/** The progress of an active order. */
export const getStatusProgress = (status: OrderStatus, orderType: ProductType = 'PHYSICAL') =>
  rowOf(orderType === 'PHYSICAL' ? SENT : RENDERED, status);

const CANCELLED_BY: Partial<Record<string, string>> = {
  CANCELLED_AUTO: 'Order auto cancelled',
  CANCELLED_CC: 'Order cancelled by customer care agent',
  CANCELLED_SELLER: 'Order cancelled by seller',
  CANCELLED_USER: 'Order cancelled by you',
};

export const getOrderCancelledByText = (status: OrderStatus) => rowOf(CANCELLED_BY, status);

/** The texts of a return request, by its status. */
export function getReturnOrderStatusesTextMap({
  returnDetails,
  items = [],
}: Pick<Order, 'returnDetails' | 'items'>): Partial<Record<string, string>> {
  const { items: returned = [], statusUpdatedAt } = returnDetails?.order ?? {};
  const count = returned.length === items.length ? '' : ` (${returned.length}/${items.length} items)`;
  const date = statusUpdatedAt ? `: ${convertToReadableDateAndTime(statusUpdatedAt)}` : '';
  const closed = `Closed request${count}${date}`;
  return {
    PENDING: `Return Requested${count}`,
    IN_PROGRESS: `Return request accepted${count}`,
    REJECTED: `Rejected request${count}${date}`,
    REFUNDED: closed,
    CLOSED: closed,
    EXCHANGED: closed,
    OTHER: closed,
  };
}
