import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { assertSuccess, dataOf } from '@storefront/shell/api/dataOf';
import { CartClearEndpoint, CartEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineChange } from '@storefront/shell/dataCache/defineChange';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';
import type { AppointmentSlot, ItemForm, LocalCart } from './LocalCart';

export const CART_API_ERRORS = {
  FETCH_CART: 'Could not fetch the cart',
  UPDATE_CART: 'Could not update the cart',
  DELETE_CART: 'Could not delete the cart',
};

/** A line as the server accepted it. */
export type CartViewItem = {
  item: Partial<ProductRecord> & { id: string; variantId?: string };
  quantity: number;
  /** Says when the line needs the shopper. */
  status?: string;
  metadata?: { custom?: boolean };
  slot?: AppointmentSlot;
  itemForm?: ItemForm;
};

export type CartViewData = {
  id: string;
  /** Physical when it is missing. */
  cartType?: ProductRecord['productType'];
  cartItems?: CartViewItem[];
  /** Rupees. */
  bill?: { billTotal?: number };
  appliedCoupon?: { code: string };
  /** The shopper's, and whether the store delivers there. */
  addresses?: SavedAddress[];
  serviceableAddressId?: string;
  /** Seconds since the epoch. */
  updatedAt?: number;
};

/** The cart for one store as the server sees it. An empty one has no data. */
export type CartView = {
  storeId: string;
  cartStatus: string;
  cartViewData?: CartViewData;
  payments: { active: boolean; message?: string };
};

export const CartEntity = new Entity<CartView>({
  name: 'Cart',
  id: ({ storeId }) => storeId,
  defaults: { storeId: '0', cartStatus: 'EMPTY_CART', payments: { active: true } },
});

const emptyView = (storeId: string): CartView => ({
  storeId,
  cartStatus: 'EMPTY_CART',
  payments: { active: true },
});

type Params = { storeId: string; addressId?: string; cartKey?: string };

const keyOf = ({ storeId }: { storeId: string }) => `cart/${storeId}`;

export async function fetchCart({ storeId, addressId = '', cartKey = '' }: Params) {
  const response = await getApiClient().get<Partial<CartView>>({
    endpoint: fillEndpoint(CartEndpoint, { storeId }),
    queryParams: { userAddressId: addressId, cartKey },
  });
  return dataOf(response, CART_API_ERRORS.FETCH_CART);
}

export async function updateCart({
  storeId,
  addressId = '',
  cartKey = '',
  cart,
}: Params & { cart: LocalCart }) {
  const { items, appliedCoupon, guestDetails: guestUserDetails, userDetails } = cart;
  const response = await getApiClient().put<Partial<CartView>>({
    endpoint: fillEndpoint(CartEndpoint, { storeId }),
    queryParams: { userAddressId: addressId, customCartKey: cartKey },
    body: {
      cartItems: items.map(({ custom = false, ...line }) => ({ ...line, custom })),
      appliedCoupon,
      guestUserDetails,
      userDetails,
    },
  });
  return dataOf(response, CART_API_ERRORS.UPDATE_CART);
}

/** The server keeps what was in the cart, to offer it again. */
export async function clearCartApi({ storeId }: { storeId: string }) {
  const response: ApiEnvelope = await getApiClient().post({
    endpoint: fillEndpoint(CartClearEndpoint, {}),
    queryParams: { storeId, bulk: 'false' },
  });
  assertSuccess(response, CART_API_ERRORS.DELETE_CART);
}

const viewOf = (storeId: string, answer: Partial<CartView>): CartView =>
  answer.cartViewData ? { ...emptyView(storeId), ...answer, storeId } : emptyView(storeId);

/** What the server holds for a store. */
export const FetchCart = defineEndpoint({
  name: 'FetchCart',
  key: keyOf,
  fetch: async (params: Params) => viewOf(params.storeId, await fetchCart(params)),
  shape: CartEntity,
});

/** Makes the server's cart the phone's; its answer is the cart that all screens read. */
export const UpdateCart = defineChange({
  name: 'UpdateCart',
  key: keyOf,
  send: async (params: Params & { cart: LocalCart }) => {
    const { storeId, cart, cartKey } = params;
    // Nothing is left to update: an emptied cart is cleared.
    if (!cart.items.length && !cartKey) return emptyView(storeId);
    return viewOf(storeId, await updateCart(params));
  },
  shape: CartEntity,
});

export const SoftClearCart = defineChange({
  name: 'SoftClearCart',
  key: keyOf,
  send: async (params: { storeId: string }) => {
    await clearCartApi(params);
    return emptyView(params.storeId);
  },
  shape: CartEntity,
});
