import { effectiveStatus, isReserved } from '../data/isAwaitingPayment';
import type { CancellationDetails, OrderStatus, ShippingDetails } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { getSellerCancellationInfo, type ProductType, rowOf } from '../data/widgetOrderTexts';
import { getShippingInfo, type ShippingInfo } from './shippingTexts';

export type TrackedOrder = {
  orderStatus: OrderStatus;
  orderType?: ProductType;
  shippingDetails?: ShippingDetails;
  cancellationDetails?: CancellationDetails;
  storeDetails?: { name?: string };
  createdAt?: number;
  statusUpdatedAt?: number;
  /** How long the delivery takes, such as "2 - 4 days". */
  orderDeliveryETA?: string | null;
  consumer: 'TrackingScreen' | 'OrderDetailsScreen';
};

export type OrderCta = 'Track' | 'Cancel' | 'None' | 'Reorder' | 'RetryPayment';

export type OrderTrackingInfo = {
  header: { title: string; subTitle?: string };
  body?: ShippingInfo & {
    /** The seller's own reason, or why the order came back. */
    sellerCancellationReason?: string;
  };
  ctaType: OrderCta;
};

/** An order's state as a text, with the possible action; undefined for a status without a text. */
export function getOrderTrackingInfo(order: TrackedOrder, isGuest = false): OrderTrackingInfo | undefined {
  const status = effectiveStatus({ ...order, status: order.orderStatus });
  return (
    rowOf(rowOf(ownRows(order), order.orderType), status) ??
    rowOf(isGuest ? { ...generalRows(order), ...guestRows(order) } : generalRows(order), status)
  );
}

type Rows = Partial<Record<string, OrderTrackingInfo>>;

const row = (title: string, description: string, ctaType: OrderCta): OrderTrackingInfo => ({
  header: { title },
  body: { description },
  ctaType,
});

/** Rows that differ for some product types. */
function ownRows({ storeDetails, statusUpdatedAt }: TrackedOrder): Partial<Record<string, Rows>> {
  const store = storeDetails?.name ?? 'Store';
  const completed = statusUpdatedAt
    ? `Your order has been marked as completed by ${store} on ${convertToReadableDateAndTime(statusUpdatedAt)}. Hope you enjoyed the experience.`
    : '';
  const failed = row(
    'Payment failed',
    'Any amount deducted will be refunded back to your account within 2-4 days.',
    'RetryPayment',
  );
  const common: Rows = {
    TRANSACTION_FAILED: failed,
    PAYMENT_FAILED: failed,
    CANCELLED_USER: row(
      'Order cancelled',
      'You’ve cancelled this order. Feel free to let us know in the chat what went wrong and how we can improve it.',
      'None',
    ),
  };
  const confirmed = row('Order Confirmed', `Your order has been confirmed by ${store}`, 'None');
  return {
    APPOINTMENT: {
      ...common,
      PENDING: row(
        'Waiting for Confirmation',
        `${store} will review your preferred time and confirm your order shortly. Feel free to contact us via chat if you have any queries.`,
        'Cancel',
      ),
      ACCEPTED: confirmed,
      DELIVERED: row('Order Completed', completed, 'None'),
    },
    DIGITAL: {
      ...common,
      PENDING: row(
        'Order confirmation pending',
        `Your order has been placed successfully. ${store} will confirm the order soon`,
        'None',
      ),
      ACCEPTED: confirmed,
      DELIVERED: row('Order Completed', completed, 'None'),
    },
    PLAN: {
      ...common,
      PENDING: row(
        'Waiting for Confirmation',
        `Please allow ${store} some time to confirm your order. Feel free to contact us via chat if you have any queries.`,
        'Cancel',
      ),
      ACCEPTED: row('Order Confirmed', completed, 'None'),
      DELIVERED: row('Order Confirmed', completed, 'None'),
    },
  };
}

/** "{0}" and "{1}" stand for the values that `format` is given. */
export const ORDER_TRACKING_COPY = {
  WILL_DELIVERY_ORDER: '. {0} will deliver the order in {1}',
  CHAT_NOW_WITH_SELLER: '. Chat now with the {0} for more delivery details.',
  DELIVER_TO_ADDRESS: ' and deliver to your address in {0}',
};

const format = (template: string, ...values: string[]) =>
  template.replace(/\{(\d)\}/g, (_, at) => values[at] ?? '');

const PACKING = 'Your items are being prepared for packaging and dispatch';

function deliveryPieces({ storeDetails, orderDeliveryETA }: TrackedOrder) {
  const store = storeDetails?.name ?? '';
  if (!orderDeliveryETA) {
    const chat = format(ORDER_TRACKING_COPY.CHAT_NOW_WITH_SELLER, store);
    return { pending: chat, accepted: chat };
  }
  return {
    pending: format(ORDER_TRACKING_COPY.DELIVER_TO_ADDRESS, orderDeliveryETA),
    accepted: format(ORDER_TRACKING_COPY.WILL_DELIVERY_ORDER, store, orderDeliveryETA),
  };
}

function shippingLines(shipped: Parameters<typeof getShippingInfo>[0]) {
  const info = getShippingInfo(shipped);
  // The delivery service isn't known yet.
  return info.description ? info : undefined;
}

function generalRows(order: TrackedOrder): Rows {
  const { storeDetails, orderType, shippingDetails, statusUpdatedAt, cancellationDetails, consumer } = order;
  const store = storeDetails?.name ?? '';
  const isTracking = consumer === 'TrackingScreen';
  const track = isTracking ? 'None' : 'Track';
  const date = statusUpdatedAt ? convertToReadableDateAndTime(statusUpdatedAt) : '';
  const { reasons: [reason] = [], description: note } = cancellationDetails ?? {};
  const pieces = deliveryPieces(order);
  const returned: OrderTrackingInfo = {
    header: { title: 'Returning to seller', subTitle: 'Order has been cancelled' },
    body: {
      description:
        'This order wasn’t delivered and has been returned to the seller. You may reach out to the seller for any clarifications.\n\nYour payment for this order will be refunded back to your original payment method.',
      sellerCancellationReason: reason,
    },
    ctaType: 'Reorder',
  };

  return {
    PENDING: row(
      'Order confirmation pending',
      `Your order has been placed successfully. ${store} will confirm the order soon${pieces.pending}`,
      isTracking ? 'Cancel' : 'Track',
    ),
    ACCEPTED: row('Order being processed', PACKING + pieces.accepted, track),
    READY_FOR_PICKUP: row(
      'Order ready for dispatch',
      `${store} will send a link shortly for you to track the order`,
      track,
    ),
    IN_TRANSIT: {
      header: { title: 'Order in transit', subTitle: 'Your order is on the way' },
      body: shippingLines({ shipping: shippingDetails, storeName: store }),
      ctaType: track,
    },
    DELIVERED: {
      header: { title: 'Order delivered', subTitle: date && `On ${date}` },
      ctaType: isTracking ? 'None' : 'Reorder',
    },
    CANCELLED_AUTO: row(
      'Order cancelled',
      `This order was cancelled because ${store} did not confirm it on time`,
      'None',
    ),
    CANCELLED_SELLER: {
      header: { title: 'Order cancelled' },
      body: {
        description: getSellerCancellationInfo({
          storeName: store,
          cancellationReason: reason,
          productType: orderType,
        }),
        sellerCancellationReason: note || undefined,
      },
      ctaType: 'None',
    },
    CANCELLED_USER: row(
      'Order cancelled',
      date ? `You cancelled this order on ${date}` : 'You cancelled this order',
      'None',
    ),
    CANCELLED_CC: row('Order cancelled', reason ?? 'This order was cancelled', 'None'),
    TRANSACTION_IN_PROGRESS: row(
      'Awaiting payment status',
      'We are checking with the bank to confirm payment status',
      'RetryPayment',
    ),
    TRANSACTION_FAILED: row(
      'Payment failed',
      'If any amount was deducted from your account, it would be refunded in 5 - 7 business days',
      'RetryPayment',
    ),
    PAYMENT_FAILED: row(
      'Payment failed',
      'Your payment for this order could not be completed. If any amount was deducted from your account, it would be refunded in 5 - 7 business days',
      isReserved(orderType) ? 'Reorder' : 'RetryPayment',
    ),
    CANCELLED_RTO: returned,
    CANCELLED_RTO_DELIVERED: returned,
    CANCELLED_DISPATCH: returned,
  };
}

const GUEST_REASONS = [
  'ITEMS_OUT_OF_STOCK',
  'STORE_OFFLINE',
  'CUSTOMER_NOT_RESPONDING',
  'CUSTOMER_ADDRESS_NOT_SERVICEABLE',
];

/** Guests only see some of the reasons. */
const getGuestSellerCancellationInfo = (storeName: string, cancellationReason = '') =>
  GUEST_REASONS.includes(cancellationReason)
    ? getSellerCancellationInfo({ storeName, cancellationReason })
    : '';

/** Rows that differ for a guest's order. */
function guestRows(order: TrackedOrder): Rows {
  const { storeDetails, shippingDetails, statusUpdatedAt, cancellationDetails, consumer } = order;
  const storeName = storeDetails?.name ?? '';
  const isTracking = consumer === 'TrackingScreen';
  const track = isTracking ? 'None' : 'Track';
  return {
    ACCEPTED: row('Order getting processed', PACKING + deliveryPieces(order).accepted, track),
    READY_FOR_PICKUP: row(
      'Order ready to dispatch',
      'We will send a link shortly for you to track the order',
      track,
    ),
    IN_TRANSIT: {
      header: { title: 'Order in transit' },
      body: shippingLines({ shipping: shippingDetails, storeName, isGuest: true }),
      ctaType: track,
    },
    DELIVERED: row(
      'Order delivered',
      statusUpdatedAt
        ? `We have successfully delivered the order to you On ${convertToReadableDateAndTime(statusUpdatedAt)}`
        : '',
      isTracking ? 'None' : 'Reorder',
    ),
    CANCELLED_SELLER: {
      header: { title: 'Order cancelled' },
      body: {
        description: getGuestSellerCancellationInfo(storeName, cancellationDetails?.reasons?.[0]),
        sellerCancellationReason: cancellationDetails?.description || undefined,
      },
      ctaType: 'None',
    },
  };
}
