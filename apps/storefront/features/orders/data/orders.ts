import { dataOf } from '@storefront/shell/api/dataOf';
import { OrderEndpoint, OrderV2Endpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { appendNew } from '@storefront/shell/dataCache/appendNew';
import { defineChange } from '@storefront/shell/dataCache/defineChange';
import { defineEndpoint, type Endpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { type Order, OrderEntity, orderOf, type SentOrder } from './Order';

const DEFAULT_PAGE_SIZE = 25;

const ORDER_ERRORS = {
  CREATE: 'Failed to create an order',
  CONFIRM: 'Failed to confirm the order',
  DETAILS: 'Failed to fetch the order details',
  CANCEL: 'Failed to cancel the order',
  LIST: 'Failed to fetch the order list',
  RATE: 'Failed to rate the order',
  RETURN: 'Failed to return the order',
};

const ofOrder = (orderId: string, call: string) =>
  fillEndpoint(`${OrderEndpoint}/{%%orderId%%}/${call}`, { orderId });

export type NewOrder = {
  storeId: string;
  addressId?: string | number;
  totalBillAmount?: number;
  instructions?: string;
  addressMeta?: object;
  userDetails?: object;
  guestUserDetails?: object;
};

/** Without `orderDetails` there is no order, and `checkoutStatus` says why. */
export type CreatedOrder = {
  checkoutStatus: 'ORDER_CREATED' | 'STORE_INACTIVE' | 'BILL_PRICE_INCREASED' | (string & {});
  orderDetails?: Order;
  message?: string;
};

export async function createOrderApi(order: NewOrder): Promise<CreatedOrder> {
  const { storeId, addressId: dropAddressId, addressMeta: dropAddressMetadata, ...body } = order;
  const response = await getApiClient().post<CreatedOrder & { orderDetails?: SentOrder }>({
    endpoint: fillEndpoint(`${OrderEndpoint}/stores/{%%storeId%%}`, { storeId }),
    body: { dropAddressId, dropAddressMetadata, ...body },
  });
  const { orderDetails, ...created } = dataOf(response, ORDER_ERRORS.CREATE);
  return { ...created, orderDetails: orderDetails && orderOf(orderDetails) };
}

export async function confirmOrderApi(orderId: string, paymentId = ''): Promise<Order> {
  const response = await getApiClient().post<SentOrder>({
    endpoint: ofOrder(orderId, 'confirm'),
    queryParams: { paymentId },
    body: {},
  });
  return orderOf(dataOf(response, ORDER_ERRORS.CONFIRM));
}

export async function getOrderDetailsApi(orderId: string, orderKey?: string): Promise<Order> {
  const response = await getApiClient().get<SentOrder>({
    endpoint: ofOrder(orderId, 'details'),
    queryParams: orderKey ? { orderKey } : undefined,
  });
  return orderOf(dataOf(response, ORDER_ERRORS.DETAILS));
}

export async function cancelOrderApi(orderId: string): Promise<Order> {
  const response = await getApiClient().post<SentOrder>({ endpoint: ofOrder(orderId, 'cancel'), body: {} });
  return orderOf(dataOf(response, ORDER_ERRORS.CANCEL));
}

type OrderListParams = { storeId?: string; cursor?: string; pageSize?: number };

/** The `cursor` requests the next page; the last page has none. */
type OrderPage = { orders: Order[]; cursor: string };

export async function getAllOrdersApi(params: OrderListParams = {}): Promise<OrderPage> {
  const { cursor = '', pageSize, storeId = '' } = params;
  const response = await getApiClient().get<{ orders?: SentOrder[]; cursor?: string }>({
    endpoint: OrderV2Endpoint,
    queryParams: { cursor, pageSize: String(pageSize || DEFAULT_PAGE_SIZE), storeId },
  });
  const page = dataOf(response, ORDER_ERRORS.LIST);
  const orders = readRecords(page.orders).map(orderOf);
  // Without this, a server that repeats its cursor would be asked for the same page for ever.
  return { orders, cursor: orders.length && page.cursor !== cursor ? (page.cursor ?? '') : '' };
}

type OrderRating = {
  orderId: string;
  /** The number of stars. */
  value: number;
  description?: string;
  imageIds?: string[];
  orderKey?: string;
};

export async function rateOrderApi({ orderId, orderKey = '', ...rating }: OrderRating) {
  const response = await getApiClient().patch({
    endpoint: ofOrder(orderId, 'rating'),
    queryParams: { orderKey },
    body: rating,
  });
  return dataOf(response, ORDER_ERRORS.RATE);
}

type ReturnRequest = {
  items: { id: string; variantId?: string }[];
  reason: string;
  comments?: string;
  mobile?: string;
  images?: string[];
};

export async function returnOrderApi(orderId: string, request: ReturnRequest, orderKey?: string) {
  const response = await getApiClient().post({
    endpoint: ofOrder(orderId, 'return'),
    queryParams: orderKey ? { orderKey } : undefined,
    body: { ...request },
  });
  return dataOf(response, ORDER_ERRORS.RETURN);
}

/** One order. `orderKey` comes from its link, and lets a guest read it. */
export const OrderDetail = defineEndpoint({
  name: 'OrderDetail',
  key: (id: string, orderKey?: string) => `order/${id}/${orderKey ?? ''}`,
  fetch: getOrderDetailsApi,
  shape: OrderEntity,
  waitWhenStale: true,
});

/**
 * The shopper's orders, of one store or of all. Read it without a cursor; further pages are appended to that
 * list.
 */
export const OrderList: Endpoint<[OrderListParams], OrderPage> = defineEndpoint({
  name: 'OrderList',
  fetch: getAllOrdersApi,
  shape: { orders: [OrderEntity] },
  rewrites: (page, { storeId, cursor }: OrderListParams) =>
    cursor
      ? [
          rewrite(OrderList({ storeId }), held => ({
            ...page,
            orders: appendNew(held?.orders, page.orders, ({ id }) => id),
          })),
        ]
      : [],
});

/** The latest order at a store. The app writes it when it makes one, as a guest can't ask for it. */
export const LatestOrder = (storeId: string) => OrderList({ storeId, pageSize: 1 });

/** Adds the newest orders to the list; those of further pages stay in place. */
export const NewestOrders = defineEndpoint({
  name: 'NewestOrders',
  fetch: ({ storeId }: OrderListParams) => getAllOrdersApi({ storeId }),
  shape: { orders: [OrderEntity] },
  rewrites: (page, { storeId }) => [
    rewrite(OrderList({ storeId }), held => {
      const orders = appendNew(page.orders, held?.orders ?? [], ({ id }) => id);
      return { orders, cursor: held && orders.length > page.orders.length ? held.cursor : page.cursor };
    }),
  ],
});

/** Confirms a paid order. The answer is the order's new state. */
export const ConfirmOrder = defineChange({
  name: 'ConfirmOrder',
  key: (id: string) => OrderDetail(id).key,
  send: (id: string) => confirmOrderApi(id),
  shape: OrderEntity,
});

/** The answer, the cancelled order, replaces it wherever it shows. */
export const OrderCancel = defineChange({
  name: 'OrderCancel',
  send: (id: string) => cancelOrderApi(id),
  shape: OrderEntity,
  refreshes: id => [OrderDetail(id)],
});

/** The stars show at once, wherever the order does. */
export const RateOrder = defineChange({
  name: 'RateOrder',
  key: ({ orderId }: OrderRating) => `rate-order/${orderId}`,
  send: async (rating: OrderRating) => {
    await rateOrderApi(rating);
    const { orderId: id, value } = rating;
    return { id, rating: { value } } as Order;
  },
  shape: OrderEntity,
  refreshes: ({ orderId, orderKey }) => [OrderDetail(orderId, orderKey)],
});
