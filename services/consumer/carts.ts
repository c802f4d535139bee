import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { CouponSeed, ShopSeed } from '../seeds/shopSeed.ts';
import { perWorld, type ServiceContext, type Services } from '../worlds.ts';
import { productRecord, shopWithId } from './catalogue.ts';
import { deliveryTo } from './delivery.ts';
import { isGuest, ownerOf, shopperOf } from './shoppers.ts';
import { addressOf, couponsOf } from './storeRecord.ts';

type Line = { id: string; quantity: number; variantId?: string; slot?: unknown; itemForm?: unknown };
type Guest = { fullName?: string; emailAddress?: string; phoneNumber?: string; pincode?: string };
type Cart = {
  cartItems: Line[];
  updatedAt: number;
  appliedCoupon?: string;
  guestUserDetails?: Guest;
  userDetails?: { name?: string; email?: string };
};

const EMPTY: Cart = { cartItems: [], updatedAt: 0 };

/** By shopper and store. */
const cartsOf = perWorld(() => new Map<string, Cart>());

const keyOf = (c: ServiceContext, storeId: string) => `${ownerOf(c)} ${storeId}`;

/** Amounts add up in whole paise. */
const rupees = (amounts: number[]) =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100;

const CLOSED = {
  OPEN: undefined,
  ON_VACATION: 'STORE_OFFLINE',
  DISABLED: 'STORE_INACTIVE',
  DELETED: 'STORE_INACTIVE',
  BLOCKED: 'STORE_BLOCKED',
};

const discountOf = ({ percent = 0, upTo = Number.POSITIVE_INFINITY }: CouponSeed, sum: number) =>
  rupees([Math.min((sum * percent) / 100, upTo)]);

/** The coupon that the shopper has entered, and why it doesn't hold if it doesn't. */
function appliedCoupon(shop: ShopSeed, code: string | undefined, sum: number) {
  if (!code) return undefined;
  const coupon = shop.coupons?.find(one => one.code === code);
  if (!coupon) return { code, applied: false, discountAmount: 0, message: 'There is no such coupon' };
  const { above = 0, forYou: segmentedOffer } = coupon;
  if (sum < above) {
    const message = `Add items worth ₹${rupees([above, -sum])} more to use this coupon`;
    return { code, applied: false, discountAmount: 0, message, segmentedOffer };
  }
  return { code, applied: true, discountAmount: discountOf(coupon, sum), segmentedOffer };
}

function bestCoupon(shop: ShopSeed, sum: number) {
  const [best] = (shop.coupons ?? [])
    .map((coupon, at) => ({
      coupon: { ...couponsOf(shop)[at], active: true },
      discountAmount: discountOf(coupon, sum),
      isOpen: sum >= (coupon.above ?? 0),
    }))
    .filter(({ isOpen }) => isOpen)
    .sort((one, other) => other.discountAmount - one.discountAmount);
  return best && { coupon: best.coupon, discountAmount: best.discountAmount };
}

function linesOf(shop: ShopSeed, cartItems: Line[]) {
  return cartItems.flatMap(({ id, variantId, quantity, ...chosen }) => {
    const position = Number(id.slice(shop.id.length)) - 1;
    if (!shop.products[position]) return [];
    const product = productRecord(shop, position);
    const variant = product.variantDetails?.variants.find(one => one.id === variantId);
    const { price = 0, discountedPrice } = { ...product, ...variant } as {
      price?: number;
      discountedPrice?: number;
    };
    const { optionValueMap } = variant ?? {};
    const item = {
      ...product,
      price,
      discountedPrice,
      variantId,
      variantOptionValues: Object.values(optionValueMap ?? {}),
      attributesChanged: [],
    };
    return [{ item, quantity, status: '', metadata: { custom: false }, ...chosen }];
  });
}

/** Where the cart goes: to the address asked for, or where the guest lives. */
function deliveryOf(c: ServiceContext, shop: ShopSeed, guest?: Guest) {
  const addresses = shopperOf(c).addresses.map(address => ({
    ...address,
    serviceabilityType: deliveryTo(shop, address.postalCode).serviceabilityType,
  }));
  const chosen = addresses.find(({ id }) => String(id) === c.req.query('userAddressId'));
  const serviceabilityType =
    chosen?.serviceabilityType ??
    (guest?.pincode ? deliveryTo(shop, guest.pincode).serviceabilityType : undefined);
  const isInReach = serviceabilityType !== 'UNSERVICEABLE';
  const serviceableAddressId = chosen && isInReach ? String(chosen.id) : undefined;
  return { addresses, serviceabilityType, serviceableAddressId };
}

function statusOf(
  c: ServiceContext,
  shop: ShopSeed,
  cart: ReturnType<typeof deliveryOf>,
  isPhysical: boolean,
) {
  const closed = CLOSED[shop.standing ?? 'OPEN'];
  if (closed) return closed;
  if (isGuest(shopperOf(c))) return 'GUEST_CART';
  if (!isPhysical || cart.serviceableAddressId) return 'VALID_CART';
  if (!cart.addresses.length) return 'NO_USER_ADDRESS_FOUND';
  return cart.serviceabilityType ? 'SELECTED_ADDRESS_UNSERVICEABLE' : 'USER_ADDRESS_NOT_SELECTED';
}

function viewOf(c: ServiceContext, storeId: string, cart: Cart) {
  const shop = shopWithId(storeId);
  const lines = shop ? linesOf(shop, cart.cartItems) : [];
  if (!shop || !lines.length) return { storeId, cartStatus: 'EMPTY_CART', payments: { active: true } };

  const cartType = lines[0]?.item.productType;
  const delivery = deliveryOf(c, shop, cart.guestUserDetails);
  const itemTotal = rupees(lines.map(({ item, quantity }) => item.price * quantity));
  const reduced = rupees(lines.map(({ item, quantity }) => (item.discountedPrice ?? item.price) * quantity));
  const coupon = appliedCoupon(shop, cart.appliedCoupon, reduced);
  const couponDiscount = coupon?.discountAmount ?? 0;
  const billTotal = rupees([reduced, -couponDiscount]);
  return {
    storeId,
    cartStatus: statusOf(c, shop, delivery, cartType === 'PHYSICAL'),
    payments: { active: true },
    cartViewData: {
      id: `cart-${storeId}`,
      cartType,
      cartItems: lines,
      cartItemsCount: lines.length,
      updatedAt: cart.updatedAt,
      store: { name: shop.name, settings: { dispatchTime: { min: 1, max: 3 } } },
      pickupAddress: addressOf(shop),
      userEmail: shopperOf(c).email || cart.userDetails?.email || cart.guestUserDetails?.emailAddress,
      ...delivery,
      couponsAvailable: Boolean(shop.coupons?.length),
      bestCoupon: bestCoupon(shop, reduced),
      appliedCoupon: coupon,
      bill: {
        itemTotal,
        itemDiscount: rupees([itemTotal, -reduced]),
        couponDiscount,
        discountedItemTotal: reduced,
        billTotal,
        finalBillTotal: billTotal,
        items: lines.map(({ item, quantity }) => ({ id: item.id, quantity })),
        charges: [],
        ...(cartType === 'PHYSICAL' && {
          deliveryFee: { type: 'FREE_DELIVERY_TYPE', value: 0, finalValue: 0 },
        }),
      },
    },
  };
}

/** What the shopper has in the cart for a store. */
export const cartOf = (c: ServiceContext, storeId: string) =>
  viewOf(c, storeId, cartsOf(c.get('world')).get(keyOf(c, storeId)) ?? EMPTY);

/** An order has been made of it. */
export const emptyCart = (c: ServiceContext, storeId: string) =>
  cartsOf(c.get('world')).delete(keyOf(c, storeId));

export const storeCarts = new Hono<Services>();

storeCarts.get('/:storeId/cart', c => answer(c, cartOf(c, c.req.param('storeId'))));

storeCarts.put('/:storeId/cart', async c => {
  const storeId = c.req.param('storeId');
  const sent = await c.req.json<Omit<Cart, 'updatedAt'>>();
  const { pincode } = sent.guestUserDetails ?? {};
  if (!shopWithId(storeId)) return refuse(c, 404, 'There is no such store');
  if (pincode && !/^[1-9]\d{5}$/.test(pincode)) {
    const errors = { 'guestUserDetails.pincode': 'This pincode does not exist' };
    return refuse(c, 400, 'Please check the address', { errors });
  }
  const cart = { ...sent, updatedAt: Math.round(Date.now() / 1000) };
  cartsOf(c.get('world')).set(keyOf(c, storeId), cart);
  return answer(c, viewOf(c, storeId, cart));
});

export const carts = new Hono<Services>();

carts.post('/clear', c => {
  const storeId = c.req.query('storeId');
  const held = cartsOf(c.get('world'));
  for (const key of [...held.keys()]) {
    if (storeId ? key === keyOf(c, storeId) : key.startsWith(`${ownerOf(c)} `)) held.delete(key);
  }
  return answer(c, null);
});
