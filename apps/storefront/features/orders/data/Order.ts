import { Entity } from '@storefront/shell/dataCache/Entity';
import type { DigitalAssetInfo, ProductType } from './widgetOrderTexts';

export type OrderStatus =
  /** Created, but not paid. */
  | 'INITIATED'
  | 'TRANSACTION_IN_PROGRESS'
  | 'TRANSACTION_FAILED'
  | 'PAYMENT_FAILED'
  /** Paid, but not yet confirmed by the seller. */
  | 'PENDING'
  | 'ACCEPTED'
  | 'READY_FOR_PICKUP'
  | 'IN_TRANSIT'
  | 'DELIVERED'
  | 'CANCELLED_USER'
  | 'CANCELLED_SELLER'
  | 'CANCELLED_CC'
  | 'CANCELLED_AUTO'
  | 'CANCELLED_RTO'
  | 'CANCELLED_RTO_DELIVERED'
  | 'CANCELLED_DISPATCH';

/** The product as it was bought; amounts are rupees for one piece. */
type OrderedProduct = {
  id: string;
  name: string;
  variantId?: string;
  variantOptionValues?: string[];
  price?: number;
  discountedPrice?: number;
  description?: string;
  /** Kilograms. */
  weight?: number;
  imageIds?: string[];
  productDuration?: { value: number; unit: string };
  digitalAssetInfo?: DigitalAssetInfo;
  /** The seller's message to every buyer. */
  confirmationMessage?: string;
};

export type OrderLine = {
  item: OrderedProduct;
  quantity: number;
  metadata?: { custom?: boolean };
  /** `start`: seconds since the epoch. */
  slot?: { start?: number };
  /** The product's questions with the shopper's answers. */
  form?: { id: string; question?: string; answer?: unknown; answerType?: string }[];
};

type Fee = { name?: string; value?: number; finalValue?: number };

export type OrderBill = {
  itemsBill?: {
    id: string;
    variantId?: string;
    quantity: number;
    totalPrice: number;
    totalDiscountedPrice: number;
  }[];
  itemTotal?: number;
  finalItemTotal?: number;
  discountedItemTotal?: number;
  itemDiscount?: number;
  couponDiscount?: number;
  charges?: (Fee & { id?: string; subCharges?: Fee[] })[];
  deliveryFee?: Fee & { type?: string; distanceInKm?: number };
  billTotal?: number;
  finalBillTotal?: number;
};

export type OrderAddress = {
  id?: string | number;
  formattedAddress?: string;
  lat?: string | number;
  lng?: string | number;
  postalCode?: string | number;
  locality?: string;
  city?: string;
  displayName?: string;
  tags?: string[];
  annotations?: string[];
};

export type OrderStore = {
  id: string;
  name?: string;
  slug?: string;
  /** Only false means closed for good. */
  enabled?: boolean;
  badges?: { badgeType?: string }[];
  settings: { brandImageId?: string; backgroundImageId?: string };
};

export type ShippingDetails = {
  /** "MERCHANT_FLEET", "MERCHANT_THIRD_PARTY", or the key of one of the platform's couriers. */
  partner?: string;
  courierPartner?: string;
  /** A link, or an air-waybill number. */
  trackInfo?: string;
  deliveryAgent?: { name?: string; contactInfo?: string };
};

export type CancellationDetails = { reasons?: string[]; description?: string };

export type RefundDetails = {
  refundId?: string;
  refundAmount?: number;
  status?: string;
  updatedAt?: number;
};

export type ReturnOrderSubStatuses =
  'PENDING' | 'IN_PROGRESS' | 'REJECTED' | 'REFUNDED' | 'EXCHANGED' | 'OTHER' | 'CLOSED';

export type ResolutionDetails = {
  /** Why the seller refused. */
  reason?: string;
  details?: string;
  resolutionType?: 'REFUND' | 'EXCHANGE' | 'OTHER';
  images?: string[];
  partnerName?: string;
  tracking?: string;
};

export type ReturnRecord = {
  status?: ReturnOrderSubStatuses;
  createdAt?: number;
  statusUpdatedAt?: number;
  reason?: string;
  comments?: string;
  images?: string[];
  items?: OrderLine[];
  bill?: { finalItemTotal?: number };
  resolutionDetails?: ResolutionDetails;
};

/** Times are seconds since the epoch, amounts rupees. */
export type Order = {
  id: string;
  /** Lets everybody who has it read the order without a login. */
  orderKey?: string;
  status: OrderStatus;
  /** Physical when it is missing. */
  orderType?: ProductType;
  orderTotal: number;
  items: OrderLine[];
  createdAt: number;
  updatedAt: number;
  statusUpdatedAt?: number;
  /** Placed without a login. */
  guestOrder: boolean;
  storeId?: string;
  storeDetails: OrderStore;
  bill: OrderBill;
  pickupAddress?: OrderAddress;
  dropAddress?: OrderAddress;
  txnId?: string;
  paymentMethod?: string;
  userDetails?: { mobile?: string; email?: string };
  shippingDetails?: ShippingDetails;
  cancellationDetails?: CancellationDetails;
  refundDetails?: RefundDetails;
  returnDetails?: { order?: ReturnRecord; settings?: { allowed?: boolean; deadline?: number } };
  metadata?: { appointmentLink?: string; couponDetails?: { code?: string } };
  rating?: { value?: number };
};

/** An order as the service sends it, without the fields that it doesn't know. */
export type SentOrder = Pick<Order, 'id' | 'status'> &
  Partial<Omit<Order, 'storeDetails'>> & { storeDetails?: Partial<OrderStore> };

export const OrderEntity = new Entity<Order>({
  name: 'Order',
  id: ({ id }) => id,
  defaults: { id: '0', orderTotal: 0, items: [], createdAt: 0, updatedAt: 0, guestOrder: false },
});

/** The lines that name a product. */
const linesOf = (lines: readonly OrderLine[] | undefined) => lines?.filter(({ item }) => item) ?? [];

const returnOf = ({ order, ...rest }: NonNullable<Order['returnDetails']>) => ({
  ...rest,
  ...(order && { order: { ...order, items: linesOf(order.items) } }),
});

/** The order in the form that the screens use. */
export const orderOf = ({ storeDetails, returnDetails, ...sent }: SentOrder): Order =>
  OrderEntity.complete({
    ...sent,
    storeId: storeDetails?.id,
    storeDetails: { id: '', settings: {}, ...storeDetails },
    bill: sent.bill ?? {},
    ...(sent.items && { items: linesOf(sent.items) }),
    ...(returnDetails && { returnDetails: returnOf(returnDetails) }),
  } as Order);
