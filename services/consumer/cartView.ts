import { SHARED_CARTS } from '../seeds/sharedCarts.ts';
import type { ProductSeed, ShopSeed } from '../seeds/shopSeed.ts';
import type { ServiceContext } from '../worlds.ts';
import { type ProductRecord, productId, productRecord, questionsOf, shopWithId } from './catalogue.ts';
import { couponOnCart, offersFor } from './coupons.ts';
import { reachOf } from './delivery.ts';
import { isGuest, shopperOf } from './shoppers.ts';
import { addressOf } from './storeRecord.ts';

export type Line = {
  id: string;
  quantity: number;
  variantId?: string;
  custom?: boolean;
  slot?: { start?: number };
  itemForm?: { id: string; answer?: unknown }[];
};
type Guest = {
  fullName?: string;
  emailAddress?: string;
  phoneNumber?: string;
  pincode?: string;
  lat?: number;
  lng?: number;
};
export type Cart = {
  cartItems: Line[];
  updatedAt: number;
  appliedCoupon?: string;
  guestUserDetails?: Guest;
  userDetails?: { name?: string; email?: string };
  /** The address of the last change, for requests that don't name one. */
  userAddressId?: string;
};

const DAY = 86_400;
const FARTHEST_SLOT = 90 * DAY;
const now = () => Math.round(Date.now() / 1000);

/** Adds in whole paise, to avoid floating-point errors. */
export const rupees = (amounts: number[]) =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100;

/** A product that the seller made for one shopper. Neither it nor its questions are in the catalogue. */
function customLine(shop: ShopSeed, { id, itemForm }: Line) {
  const [, key = '', at = ''] = /^custom-(.+)-(\d+)$/.exec(id) ?? [];
  const made = Object.hasOwn(SHARED_CARTS, key) && SHARED_CARTS[key]?.custom?.[Number(at)];
  if (!made) return undefined;
  const pictures = [`IMAGE/${shop.slug}/${made.shows}-custom${at}`];
  const item = {
    ...productRecord(shop, 0),
    id,
    name: made.name,
    price: made.price,
    discountedPrice: undefined,
    customItem: true,
    images: pictures,
    mediaIds: pictures,
    imageIds: pictures,
    createdAt: now() - made.daysAgo * DAY,
    variantOptionValues: [],
    attributesChanged: [],
  };
  const answered = questionsOf(id, made.questions).map(question => ({
    ...question,
    answer: itemForm?.find(one => one.id === question.id)?.answer,
  }));
  return { item, status: '', itemForm: answered.length ? answered : undefined };
}

/** What a line still needs, or what happened to its time. */
function statusOfLine(seed: ProductSeed, questions: { id: string; required: boolean }[], line: Line) {
  if (seed.inCart?.line) return seed.inCart.line;
  if (seed.kind === 'APPOINTMENT') {
    const { start } = line.slot ?? {};
    if (!start) return 'ITEM_SLOT_NOT_SELECTED';
    if (start < now()) return 'ITEM_SLOT_EXPIRED';
    if (start > now() + FARTHEST_SLOT) return 'ITEM_SLOT_TOO_FAR';
    if (seed.times === 'BOOKED') return 'ITEM_SLOT_UNAVAILABLE';
  }
  const required = questions.filter(question => question.required);
  const answered = required.filter(({ id }) => line.itemForm?.some(one => one.id === id && one.answer));
  if (answered.length === required.length) return '';
  return answered.length ? 'ITEM_FORM_INCOMPLETE' : 'ITEM_FORM_BLANK';
}

type CartLine = {
  item: ProductRecord & {
    price: number;
    discountedPrice?: number;
    variantId?: string;
    variantOptionValues: (string | undefined)[];
    attributesChanged: string[];
  };
  quantity: number;
  status: string;
  metadata: { custom: boolean };
};

/** Whether the line is on the bill, and so in an order of the cart. */
export const isSold = ({ item }: CartLine) => item.inStock && !item.attributesChanged.length;

function lineOf(shop: ShopSeed, line: Line): CartLine[] {
  const { id, variantId, quantity, custom, slot, itemForm } = line;
  const rest = { quantity, slot, itemForm, metadata: { custom: Boolean(custom) } };
  const made = custom ? customLine(shop, line) : undefined;
  if (made) return [{ ...rest, ...made }];

  const position = Number(id.slice(shop.id.length)) - 1;
  const seed = shop.products[position];
  if (!seed) return [];
  const product = productRecord(shop, position);
  const { form: questions = [] } = product as { form?: { id: string; required: boolean }[] };
  const variant = product.variantDetails?.variants.find(one => one.id === variantId);
  const { price = 0, discountedPrice } = { ...product, ...variant } as {
    price?: number;
    discountedPrice?: number;
  };
  const item = {
    ...product,
    price,
    discountedPrice,
    variantId,
    variantOptionValues: Object.values(variant?.optionValueMap ?? {}),
    imageIds: product.images,
    inStock: product.inStock && !seed.inCart?.isGone,
    attributesChanged: seed.inCart?.hasChanged ? ['price'] : [],
  };
  return [{ item, status: statusOfLine(seed, questions, line), ...rest }];
}

const CLOSED = {
  OPEN: undefined,
  ON_VACATION: 'STORE_OFFLINE',
  DISABLED: 'STORE_INACTIVE',
  DELETED: 'STORE_INACTIVE',
  BLOCKED: 'STORE_BLOCKED',
};

/** The cart's delivery address: the requested one, or that of the guest. */
function deliveryOf(c: ServiceContext, shop: ShopSeed, { guestUserDetails: guest, userAddressId }: Cart) {
  const addressId = c.req.query('userAddressId') ?? userAddressId;
  const addresses = shopperOf(c).addresses.map(address => ({
    ...address,
    serviceabilityType: reachOf(shop, address),
  }));
  const chosen = addresses.find(({ id }) => String(id) === addressId);
  const serviceabilityType =
    chosen?.serviceabilityType ?? (guest?.pincode ? reachOf(shop, { postalCode: guest.pincode }) : undefined);
  const isInReach = serviceabilityType !== 'UNSERVICEABLE';
  const serviceableAddressId = chosen && isInReach ? String(chosen.id) : undefined;
  const { lat, lng, pincode: postalCode } = guest ?? {};
  const userLocation = !chosen && lat && lng ? { lat, lng, postalCode } : undefined;
  return { addresses, serviceabilityType, serviceableAddressId, userLocation, place: chosen };
}

type Delivery = ReturnType<typeof deliveryOf>;

const BASE_AMOUNT = 999;
const BASE_CHARGES = 60;
const FLAT_RATE = 45;
const BASE_KM = 3;
const BASE_FARE = 30;
const PER_KM = 8.5;

/** The direct distance, to one decimal. */
function kilometres([lat, lng]: [number, number], place?: { lat: string; lng: string }) {
  if (!place) return BASE_KM;
  const degree = 111.2;
  const north = (Number(place.lat) - lat) * degree;
  const east = (Number(place.lng) - lng) * degree * Math.cos((lat * Math.PI) / 180);
  return Math.round(Math.hypot(north, east) * 10) / 10;
}

/** Unknown until there is an address. */
function deliveryFee(shop: ShopSeed, delivery: Delivery, sum: number, isWaived: boolean) {
  const { serviceabilityType, place } = delivery;
  if (!serviceabilityType || serviceabilityType === 'UNSERVICEABLE') return undefined;
  const isNear = serviceabilityType.startsWith('INTRA');
  const { withinCity = 'FREE_DELIVERY', toOthers = 'FREE_DELIVERY_ABOVE_BASE_AMOUNT' } = shop.delivery ?? {};
  const fee = (type: string, value: number, more = {}) => ({
    name: 'Delivery Fee',
    type,
    value,
    finalValue: isWaived ? 0 : value,
    ...more,
  });
  switch (isNear ? withinCity : toOthers) {
    case 'FREE_DELIVERY':
      return fee('FREE_DELIVERY_TYPE', 0);
    case 'FLAT_RATE_DELIVERY':
      return fee('FLAT_RATE_DELIVERY_TYPE', FLAT_RATE);
    case 'FREE_DELIVERY_ABOVE_BASE_AMOUNT': {
      const terms = { baseAmount: BASE_AMOUNT, baseCharges: BASE_CHARGES };
      return fee('FREE_DELIVERY_ABOVE_BASE_AMOUNT_TYPE', sum >= BASE_AMOUNT ? 0 : BASE_CHARGES, terms);
    }
    case 'PER_KM_RATE_DELIVERY': {
      const distanceInKm = kilometres(shop.at, place);
      return fee('PER_KM_DELIVERY_TYPE', rupees([BASE_FARE, Math.max(0, distanceInKm - BASE_KM) * PER_KM]), {
        distanceInKm,
        baseKm: BASE_KM,
        baseCharges: BASE_FARE,
        baseChargesApplicable: true,
        perKmCharges: PER_KM,
      });
    }
  }
}

/** The seller's further charges; reduced ones include the original amount. */
const chargesOf = ({ id, charges = [] }: ShopSeed) =>
  charges.map(({ name, parts, waived = 0 }, at) => {
    const value = rupees(Object.values(parts));
    return {
      id: `${id}-charge${at + 1}`,
      name,
      value,
      finalValue: rupees([value, -waived]),
      subCharges: Object.entries(parts).map(([part, finalValue]) => ({ name: part, finalValue })),
    };
  });

const seedsOf = (shop: ShopSeed, lines: CartLine[]) =>
  shop.products.filter((_, at) => lines.some(({ item }) => item.id === productId(shop, at)));

function statusOf(c: ServiceContext, shop: ShopSeed, lines: CartLine[], delivery: Omit<Delivery, 'place'>) {
  const seeded = seedsOf(shop, lines).find(({ inCart }) => inCart?.cart)?.inCart?.cart;
  const closed = CLOSED[shop.standing ?? 'OPEN'] ?? seeded;
  if (closed) return closed;
  if (lines.some(({ item }) => !item.inStock)) return 'ITEMS_OUT_OF_STOCK';
  const missing = lines.find(({ status }) => status)?.status;
  if (missing) return missing;
  if (isGuest(shopperOf(c))) return 'GUEST_CART';
  if ((lines[0]?.item.productType ?? 'PHYSICAL') !== 'PHYSICAL' || delivery.serviceableAddressId)
    return 'VALID_CART';
  if (!delivery.addresses.length) return 'NO_USER_ADDRESS_FOUND';
  return delivery.serviceabilityType ? 'SELECTED_ADDRESS_UNSERVICEABLE' : 'USER_ADDRESS_NOT_SELECTED';
}

/** The cart with every line, its bill, and the problems that keep it from being ordered. */
export function cartView(c: ServiceContext, storeId: string, cart: Cart) {
  const shop = shopWithId(storeId);
  const lines = shop ? cart.cartItems.flatMap(line => lineOf(shop, line)) : [];
  if (!shop || !lines.length) return { storeId, cartStatus: 'EMPTY_CART', payments: { active: true } };

  const cartType = lines[0]?.item.productType;
  const { place, ...delivery } = deliveryOf(c, shop, cart);
  const sold = lines.filter(isSold);
  const itemTotal = rupees(sold.map(({ item, quantity }) => item.price * quantity));
  const reduced = rupees(sold.map(({ item, quantity }) => (item.discountedPrice ?? item.price) * quantity));
  const coupon = couponOnCart(shop, cart.appliedCoupon, reduced);
  const isWaived = Boolean(coupon?.applied && coupon.freeDelivery);
  const couponDiscount = coupon && !coupon.freeDelivery ? coupon.discountAmount : 0;
  const discountedItemTotal = rupees([reduced, -couponDiscount]);
  const fee =
    cartType === 'PHYSICAL' ? deliveryFee(shop, { ...delivery, place }, reduced, isWaived) : undefined;
  const charges = sold.length ? chargesOf(shop) : [];
  const billTotal = rupees([
    discountedItemTotal,
    ...charges.map(({ finalValue }) => finalValue),
    fee?.finalValue ?? 0,
  ]);
  const outage = seedsOf(shop, lines).find(({ inCart }) => inCart?.outage)?.inCart?.outage;
  return {
    storeId,
    cartStatus: statusOf(c, shop, lines, delivery),
    payments: { active: !outage, message: outage },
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
      ...offersFor(shop, reduced),
      appliedCoupon: coupon && {
        ...coupon,
        discountAmount: isWaived ? (fee?.value ?? 0) : coupon.discountAmount,
      },
      bill: {
        itemTotal,
        itemDiscount: rupees([itemTotal, -reduced]),
        couponDiscount,
        discountedItemTotal,
        billTotal,
        finalBillTotal: billTotal,
        items: sold.map(({ item, quantity }) => ({ id: item.id, quantity })),
        charges,
        deliveryFee: fee,
      },
    },
  };
}
