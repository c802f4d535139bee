import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { assertSuccess, dataOf } from '@storefront/shell/api/dataOf';
import { CartClearEndpoint, CartEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { defineChange } from '@storefront/shell/dataCache/defineChange';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';
import type { Coupon as CouponTerms } from '@storefront/ui-kit/coupon/couponTexts';
import type { AppointmentSlot, ItemForm, LocalCart } from './LocalCart';

export const CART_API_ERRORS = {
  FETCH_CART: 'Could not fetch the cart',
  UPDATE_CART: 'Could not update the cart',
  DELETE_CART: 'Could not delete the cart',
  BULK_DELETE_CARTS: 'Could not perform bulk deletion',
  FEEDBACK_OPTIONS: 'Could not fetch the feedback options',
  FETCH_LIST: 'Could not fetch the cart list',
};

/** A product as the server sees it now. */
type CartProduct = Partial<
  Pick<
    ProductRecord,
    | 'price'
    | 'discountedPrice'
    | 'productType'
    | 'mediaIds'
    | 'images'
    | 'productDuration'
    | 'active'
    | 'inStock'
    | 'form'
    | 'enquiryForm'
  >
> & {
  id: string;
  name?: string;
  variantId?: string;
  variantOptionValues?: string[];
  imageIds?: string[];
  customItem?: boolean;
  /** Changes to the product since it was added; it must then be removed and added again. */
  attributesChanged?: unknown[];
  /** The time, in seconds since the epoch, for a product that the seller made for this shopper. */
  createdAt?: number;
};

/** A line of the cart in the server's answer. */
export type CartViewItem = {
  item: CartProduct;
  quantity: number;
  /** Set when the line needs the shopper's attention. */
  status?: string;
  metadata?: { custom?: boolean };
  slot?: AppointmentSlot;
  itemForm?: ItemForm;
};

export type Charge = {
  id: string;
  name: string;
  /** The amount before any waiver. */
  value?: number;
  finalValue?: number;
  subCharges?: { name: string; finalValue?: number }[];
};

export type DeliveryFee = {
  type?:
    | 'FREE_DELIVERY_TYPE'
    | 'FLAT_RATE_DELIVERY_TYPE'
    | 'FREE_DELIVERY_ABOVE_BASE_AMOUNT_TYPE'
    | 'PER_KM_DELIVERY_TYPE';
  value?: number;
  finalValue?: number;
  distanceInKm?: number;
  baseAmount?: number;
  baseCharges?: number;
  baseKm?: number;
  baseChargesApplicable?: boolean;
  perKmCharges?: number;
};

/** All amounts are rupees, and may carry a fraction. */
export type CartBill = {
  itemTotal?: number;
  itemDiscount?: number;
  couponDiscount?: number;
  /** The subtotal. */
  discountedItemTotal?: number;
  /** What is shown as the amount to pay. */
  billTotal?: number;
  /** What is paid: 0 for a free order. */
  finalBillTotal?: number;
  items?: unknown[];
  charges?: Charge[];
  deliveryFee?: DeliveryFee;
};

export type AppliedCoupon = {
  code: string;
  /** Whether the coupon is in force. */
  applied?: boolean;
  discountAmount?: number;
  /** Why the coupon isn't in force. */
  message?: string;
  segmentedOffer?: boolean;
};

/** A coupon that the store offers for a cart. */
export type CartCoupon = CouponTerms & { segmentedOffer?: boolean };

type PickupAddress = {
  locality?: string;
  city?: string;
  lat?: string | number;
  lng?: string | number;
  postalCode?: string | number;
};

export type CartViewData = {
  id: string;
  /** Missing for physical products. */
  cartType?: ProductRecord['productType'];
  cartItems: CartViewItem[];
  /** The number of items as the server counts them. */
  cartItemsCount?: number;
  bill?: CartBill;
  appliedCoupon?: AppliedCoupon;
  bestCoupon?: { coupon: CartCoupon; discountAmount?: number };
  couponsAvailable?: boolean;
  /** The address that the store delivers this cart to. */
  serviceableAddressId?: string;
  /** The shopper's addresses, each with whether the store delivers there. */
  addresses: SavedAddress[];
  userEmail?: string;
  /** The location with which the server priced this cart. */
  userLocation?: { lat?: string | number; lng?: string | number };
  pickupAddress?: PickupAddress;
  /** `dispatchTime` in days. */
  store?: { name?: string; settings?: { dispatchTime?: { min: number; max: number } } };
  attributesChangedMessage?: string;
  serviceabilityType?: string;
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

export const emptyView = (storeId: string): CartView => ({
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

type Cleared = { storeId?: string; bulk?: boolean };

/** Clears the cart for one store, or all carts. The server keeps their content, to offer it again. */
export async function clearCartApi({ storeId = '', bulk = false }: Cleared) {
  const response: ApiEnvelope = await getApiClient().post({
    endpoint: CartClearEndpoint,
    queryParams: { storeId, bulk: String(bulk) },
  });
  assertSuccess(response, bulk ? CART_API_ERRORS.BULK_DELETE_CARTS : CART_API_ERRORS.DELETE_CART);
}

const viewOf = (storeId: string, answer: Partial<CartView>): CartView => {
  const { cartViewData: data } = answer;
  if (!data) return emptyView(storeId);
  const cartItems = (data.cartItems ?? []).filter(({ item }) => item?.id);
  const cartViewData = { ...data, cartItems, addresses: readRecords(data.addresses) };
  return { ...emptyView(storeId), ...answer, storeId, cartViewData };
};

/** The server's cart for a store. */
export const FetchCart = defineEndpoint({
  name: 'FetchCart',
  key: keyOf,
  fetch: async (params: Params) => viewOf(params.storeId, await fetchCart(params)),
  shape: CartEntity,
});

/** Replaces the server's cart by the phone's; all screens show its answer. */
export const UpdateCart = defineChange({
  name: 'UpdateCart',
  key: keyOf,
  send: async (params: Params & { cart: LocalCart }) => {
    const { storeId, cart, cartKey } = params;
    // An emptied cart is cleared, so there is nothing to update.
    if (!cart.items.length && !cartKey) return emptyView(storeId);
    const answer = await updateCart(params);
    // For a shared cart that is gone, only the status tells why.
    if (cartKey && !answer.cartViewData) return { ...emptyView(storeId), ...answer, storeId };
    return viewOf(storeId, answer);
  },
  shape: CartEntity,
});

export const SoftClearCart = defineChange({
  name: 'SoftClearCart',
  key: keyOf,
  send: async ({ storeId }: { storeId: string }) => {
    try {
      await clearCartApi({ storeId });
    } catch (failure) {
      // If the server didn't refuse, perhaps only its answer was lost.
      if (wasRefused(failure)) throw failure;
      const { cartViewData } = await fetchCart({ storeId });
      if (cartViewData?.cartItems?.length) throw failure;
    }
    return emptyView(storeId);
  },
  shape: CartEntity,
});
