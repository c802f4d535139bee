import { isReserved } from './isAwaitingPayment';

export type ProductType = 'PHYSICAL' | 'APPOINTMENT' | 'DIGITAL' | 'PLAN';

/** The media id of a stored file, or the address of a link. */
export type DigitalAssetInfo = { type?: string; value?: string };

/** An item of an order in the home's widgets. */
export type WidgetOrderItem = {
  name: string;
  /** 1 when it is missing. */
  quantity?: number;
  variantOptionValues?: string[];
  digitalAssetInfo?: DigitalAssetInfo;
};

export const MEET_JOIN_BUTTON_TEXT = 'Join';

/** The first two items by name, and how many others there are. */
export function useItemsGist(all?: readonly WidgetOrderItem[] | null): string {
  const items = all?.filter(({ name }) => name) ?? [];
  const gist = items.slice(0, 2).map(({ name, quantity = 1, variantOptionValues }, index) => {
    const variants = variantOptionValues?.length ? ` (${variantOptionValues.join(' • ')})` : '';
    return `${name}${variants} x ${quantity}${index === 0 && items.length > 1 ? ',' : ''}`;
  });
  if (items.length > 2) gist.push(`and ${items.length - 2} more`);
  return gist.join(' ');
}

export const getOrderColor = (status: string | undefined, subStatus?: string) =>
  !status || subStatus === 'DELIVERED' || status === 'ACTIVE' || status === 'PENDING'
    ? 'positive'
    : 'negative';

type CancelledOrder = { storeName: string; cancellationReason?: string; productType?: ProductType };

/** Why the seller cancelled; empty for a reason without a text. */
export function getSellerCancellationInfo({
  storeName,
  cancellationReason,
  productType,
}: CancelledOrder): string {
  switch (cancellationReason) {
    case 'ITEMS_OUT_OF_STOCK':
      return `${storeName} cancelled the order as the item(s) in the order is out of stock`;
    case 'STORE_OFFLINE':
      return `${storeName} cancelled the order as the store is not accepting orders at the moment`;
    case 'CUSTOMER_NOT_RESPONDING':
      return `The order is cancelled as ${storeName} couldn’t contact you regarding the order`;
    case 'CUSTOMER_ADDRESS_NOT_SERVICEABLE':
      return `${storeName} cancelled the order as the address is not serviceable by the store`;
    case 'TIME_SLOT_NOT_FEASIBLE':
      return `Unfortunately your order was cancelled because ${storeName} is not available at your preferred time. Feel free to chat with us to find a convenient time slot and re-order.`;
    case 'CUSTOMER_NOT_AVAILABLE':
      return productType === 'APPOINTMENT'
        ? `Unfortunately your order was cancelled by ${storeName}. Looks like you are not available at the preferred time, feel free to re-order with another preference.`
        : `Unfortunately your order was cancelled by ${storeName}. Looks like you aren’t available at the moment, feel free to re-order or reach out via chat for any discrepancy.`;
    case 'RESCHEDULE_MEETING':
      return `Unfortunately your order was cancelled due to a reschedule. Feel free to chat with ${storeName} in case of any issues.`;
    case 'CUSTOMER_ASKED_TO_CANCEL':
      return `Unfortunately your order was cancelled by ${storeName} due to a cancellation request raised by you.`;
    case 'NOT_OPERATIONAL':
      return `Unfortunately your order was cancelled because ${storeName} is currently not taking any orders`;
    case 'NOT_OFFERING_PLAN':
      return `Unfortunately your order was cancelled by ${storeName} as they are not offering this product currently`;
    case 'SERVICE_NOT_AVAILABLE':
      return `Unfortunately your order was canceled because ${storeName} is not taking orders for this product.`;
    default:
      return '';
  }
}

type OrderState = CancelledOrder & { subStatus: string };
type Texts = { title: string; description: string };

const RATE = 'Kindly rate your order experience';
const REFUND_SOON = 'Any amount deducted will be refunded back to your account within 2-4 days.';
const NOT_DELIVERED =
  'This order wasn’t delivered and has been returned to the seller. You may reach out to the seller for any clarifications.\n\nYour payment for this order will be refunded back to your original payment method.';

/** An order's state as a text; empty for a state without one. */
export function getTextsByProductType(order: OrderState): Texts {
  const { productType, subStatus } = order;
  const [title = '', description = ''] =
    rowOf(rowOf(ownTexts(order.storeName), productType), subStatus) ??
    rowOf(generalTexts(order), subStatus) ??
    [];
  return { title, description };
}

type Table = Partial<Record<string, [title: string, description: string]>>;

/** Keys come from the server: "constructor" must not be found. */
export const rowOf = <Row>(table: Partial<Record<string, Row>> = {}, key = ''): Row | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

/** Texts that differ for some product types. */
function ownTexts(storeName: string): Partial<Record<string, Table>> {
  const confirmation = `Your order has been confirmed by ${storeName}`;
  const confirmed: Table[string] = ['Order Confirmed', confirmation];
  const planWaits: Table[string] = [
    'Waiting for Confirmation',
    `Please allow ${storeName} some time to confirm your order. Feel free to contact us via chat if you have any queries.`,
  ];
  const meetingWaits: Table[string] = [
    'Waiting for Confirmation',
    `${storeName} will review your preferred time and confirm your order shortly. Feel free to contact us via chat if you have any queries.`,
  ];
  return {
    APPOINTMENT: {
      PENDING: meetingWaits,
      ACCEPT_PENDING: meetingWaits,
      ACCEPTED: ['Meeting scheduled', confirmation],
      DELIVERED: ['Order Completed', RATE],
    },
    DIGITAL: {
      ACCEPTED: confirmed,
      DELIVERED: ['Order Completed', RATE],
      TXN_FAILED: ['Payment failed', REFUND_SOON],
    },
    PLAN: {
      PENDING: planWaits,
      ACCEPT_PENDING: planWaits,
      ACCEPTED: confirmed,
      DELIVERED: ['Order Confirmed', RATE],
      TXN_FAILED: ['Payment failed', REFUND_SOON],
      USER_CANCELLED: [
        'Order cancelled',
        'You’ve cancelled this order. Feel free to let us know in the chat what went wrong and how we can improve it.',
      ],
    },
  };
}

function generalTexts(order: OrderState): Table {
  const { storeName } = order;
  const reason = getSellerCancellationInfo(order);
  const waits: Table[string] = [
    'Order confirmation pending',
    `Your order has been placed successfully. ${storeName} will confirm the order soon`,
  ];
  const bySeller: Table[string] = ['Order cancelled', reason];
  const cancelled: Table[string] = ['Order cancelled', reason || 'This order was cancelled'];
  const failed: Table[string] = [
    'Payment failed',
    'If any amount was deducted from your account, it would be refunded in 5 - 7 business days',
  ];
  const returned: Table[string] = ['Order has been cancelled', NOT_DELIVERED];
  return {
    PENDING: waits,
    ACCEPT_PENDING: waits,
    ACCEPTED: ['Order being processed', 'Your items are being prepared for packaging and dispatch'],
    READY_FOR_PICKUP: [
      'Order ready for dispatch',
      `${storeName} will send a link shortly for you to track the order`,
    ],
    IN_TRANSIT: ['Order in transit', 'Your order is on the way'],
    DELIVERED: ['Order delivered', RATE],
    AUTO_CANCELLED: [
      'Order cancelled',
      `This order was cancelled because ${storeName} did not confirm it on time`,
    ],
    CANCELLED_SELLER: bySeller,
    MERCHANT_REJECTED: bySeller,
    USER_CANCELLED: ['Order cancelled', 'You cancelled this order'],
    CANCELLED_USER: cancelled,
    CC_CANCELLED: cancelled,
    TXN_IN_PROGRESS: ['Awaiting payment status', 'We are checking with the bank to confirm payment status'],
    TXN_FAILED: failed,
    PAYMENT_FAILED: isReserved(order.productType)
      ? failed
      : ['Payment failed', 'Click here to complete the payment'],
    CANCELLED_RTO: returned,
    CANCELLED_RTO_DELIVERED: returned,
    DISPATCH_CANCELLED: returned,
  };
}
