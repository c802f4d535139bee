import { Hono } from 'hono';
import { tellOfReview } from '../chat/orderNews.ts';
import { answer, refuse } from '../envelope.ts';
import { ORDERS, type OrderSeed } from '../seeds/orders.ts';
import { SHOPPERS } from '../seeds/shoppers.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import { perWorld, type ServiceContext, type Services, type World } from '../worlds.ts';
import { cartOf, emptyCart } from './carts.ts';
import { isSold } from './cartView.ts';
import { type ProductRecord, productRecord, shopWithId, shopWithSlug } from './catalogue.ts';
import { isGuest, ownerOf, shopperOf, signedInOnly } from './shoppers.ts';
import { addressOf, badgesOf, coverOf, isEnabled, logoOf } from './storeRecord.ts';

type Item = Pick<ProductRecord, 'id' | 'name' | 'images' | 'productType' | 'productDuration'> & {
  price?: number;
  discountedPrice?: number;
  variantId?: string;
  variantOptionValues?: (string | undefined)[];
};
type Line = { item: Item; quantity: number; slot?: { start: number }; itemForm?: unknown; metadata?: object };

const now = () => Math.round(Date.now() / 1000);

/** Adds in whole paise, to avoid floating-point errors. */
const rupees = (amounts: number[]) =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100;

const questionsOf = (product: ProductRecord) => ('form' in product ? product.form : []);

/** Answers contain only the id of their question. */
function formOf(product: ProductRecord, answers: unknown) {
  if (!Array.isArray(answers)) return undefined;
  return answers.map(given => ({ ...questionsOf(product).find(({ id }) => id === given.id), ...given }));
}

function orderedLine(shop: ShopSeed, { item, quantity, slot, itemForm, metadata }: Line) {
  const position = Number(item.id.slice(shop.id.length)) - 1;
  const asset = { type: 'ASSET', value: `IMAGE/${shop.slug}/${shop.products[position]?.shows}-file` };
  const link = { type: 'LINK', value: `https://${shop.slug}.example/files/${item.id}` };
  return {
    quantity,
    slot,
    metadata: { custom: false, ...metadata },
    // For a product that was made for one shopper, the answers include their questions.
    form: shop.products[position] ? formOf(productRecord(shop, position), itemForm) : itemForm,
    item: {
      id: item.id,
      name: item.name,
      price: item.price ?? 0,
      discountedPrice: item.discountedPrice,
      variantId: item.variantId,
      variantOptionValues: item.variantOptionValues ?? [],
      imageIds: item.images,
      productDuration: item.productDuration,
      confirmationMessage: shop.products[position]?.note,
      // Every other download is a link instead of a stored file.
      digitalAssetInfo: item.productType === 'DIGITAL' ? (position % 2 ? asset : link) : undefined,
    },
  };
}

type Bill = Record<string, unknown> & { billTotal: number };

function billOf(items: ReturnType<typeof orderedLine>[], couponDiscount = 0, deliveryFee?: Fee): Bill {
  const itemsBill = items.map(({ item, quantity }) => ({
    id: item.id,
    variantId: item.variantId,
    quantity,
    totalPrice: rupees([item.price * quantity]),
    totalDiscountedPrice: rupees([(item.discountedPrice ?? item.price) * quantity]),
  }));
  const itemTotal = rupees(itemsBill.map(({ totalPrice }) => totalPrice));
  const reduced = rupees(itemsBill.map(({ totalDiscountedPrice }) => totalDiscountedPrice));
  const finalItemTotal = rupees([reduced, -couponDiscount]);
  const billTotal = rupees([finalItemTotal, deliveryFee?.finalValue ?? 0]);
  return {
    itemsBill,
    itemTotal,
    itemDiscount: rupees([itemTotal, -reduced]),
    couponDiscount,
    discountedItemTotal: reduced,
    finalItemTotal,
    charges: [],
    deliveryFee: deliveryFee && { name: 'Delivery Fee', ...deliveryFee },
    billTotal,
    finalBillTotal: billTotal,
  };
}

type Fee = { value: number; finalValue: number };

const storeDetails = (shop: ShopSeed) => ({
  id: shop.id,
  name: shop.name,
  slug: shop.slug,
  enabled: isEnabled(shop),
  badges: badgesOf(shop),
  settings: shop.hasNoPictures ? {} : { brandImageId: logoOf(shop), backgroundImageId: coverOf(shop) },
});

export type Order = {
  id: string;
  orderKey: string;
  status: string;
  orderType: string;
  createdAt: number;
  updatedAt: number;
  statusUpdatedAt: number;
  guestOrder: boolean;
  items: ReturnType<typeof orderedLine>[];
  storeDetails: ReturnType<typeof storeDetails>;
  bill: Bill;
  orderTotal: number;
  /** The transaction of the last attempt to pay. */
  txnId?: string;
  paymentMethod?: string;
  metadata: { appointmentLink?: string; couponDetails?: { code: string } };
  cancellationDetails?: { reasons: string[]; description?: string };
  refundDetails?: { refundId: string; refundAmount: number; status: string; updatedAt: number };
  returnDetails?: { order?: object; settings: { allowed: boolean; deadline: number } };
  rating?: { value: number };
  dropAddress?: { formattedAddress: string; [more: string]: unknown };
  userDetails: { mobile?: string; email?: string };
  [more: string]: unknown;
};

type Held = {
  owner: string;
  order: Order;
  /** Whether the gateway has the money; only then can the order be confirmed. */
  isPaid: boolean;
};

const DAY = 86_400;

function seeded(seed: OrderSeed): Held {
  const shop = shopWithSlug(seed.shop) as ShopSeed;
  const shopper = SHOPPERS.find(({ id }) => id === seed.by);
  const createdAt = now() - seed.minutesAgo * 60;
  const statusUpdatedAt = Math.min(now(), createdAt + (seed.minutesAgo > 1440 ? DAY : 30));
  const products = seed.lines.map(([position, quantity]) => ({
    item: productRecord(shop, position),
    quantity,
  }));
  const orderType = products[0]?.item.productType ?? 'PHYSICAL';
  const isBooked = orderType === 'APPOINTMENT';
  const items = products.map(({ item, quantity }) => {
    const variant = item.variantDetails?.variants[0];
    return orderedLine(shop, {
      quantity,
      item: {
        ...item,
        variantId: variant?.id,
        variantOptionValues: Object.values(variant?.optionValueMap ?? {}),
      },
      ...(isBooked && {
        slot: { start: Math.ceil(createdAt / 3600) * 3600 + 4 * DAY },
        itemForm: questionsOf(item).map(({ id }) => ({
          id,
          answer: 'Only the left shoulder, in the mornings',
        })),
      }),
    });
  });
  const bill = billOf(items, seed.couponDiscount, seed.deliveryFee);
  const address = shopper?.addresses[0] ?? SHOPPERS[0]?.addresses[0];
  return {
    owner: shopper?.userId ?? 'guest',
    isPaid: !/INITIATED|TRANSACTION|PAYMENT/.test(seed.status),
    order: {
      id: seed.id,
      orderKey: `key-${seed.id}`,
      status: seed.status,
      orderType,
      createdAt,
      updatedAt: statusUpdatedAt,
      statusUpdatedAt,
      guestOrder: !shopper,
      items,
      bill,
      orderTotal: bill.billTotal,
      storeDetails: storeDetails(shop),
      pickupAddress: addressOf(shop),
      dropAddress: orderType === 'PHYSICAL' ? address : undefined,
      userDetails: { mobile: shopper?.mobile ?? '9812345670', email: shopper?.email },
      txnId: `txn-${seed.id}`,
      paymentMethod: seed.paidBy ?? 'UPI',
      shippingDetails: seed.shippingDetails,
      cancellationDetails: seed.cancellationDetails,
      metadata: {
        appointmentLink: seed.appointmentLink,
        couponDetails: seed.couponDiscount ? { code: 'FIRSTGLAZE' } : undefined,
      },
      rating: seed.stars ? { value: seed.stars } : undefined,
      refundDetails: seed.refund && {
        refundId: `refund-${seed.id}`,
        refundAmount: bill.billTotal,
        status: seed.refund,
        updatedAt: statusUpdatedAt + 3600,
      },
      returnDetails:
        seed.status === 'DELIVERED' && orderType === 'PHYSICAL'
          ? {
              settings: {
                allowed: !seed.return && seed.minutesAgo < 7 * 1440,
                deadline: createdAt + 8 * DAY,
              },
              order: seed.return && {
                ...returnOf(items.slice(0, 1), {
                  reason: 'Arrived damaged',
                  comments: 'There is a crack below the handle.',
                  images: [`IMAGE/${shop.slug}/mug-crack1`, `IMAGE/${shop.slug}/mug-crack2`],
                }),
                createdAt: statusUpdatedAt + DAY,
                statusUpdatedAt: statusUpdatedAt + 2 * DAY,
                ...seed.return,
              },
            }
          : undefined,
    },
  };
}

function returnOf(items: Order['items'], request: object) {
  return {
    ...request,
    status: 'PENDING',
    createdAt: now(),
    statusUpdatedAt: now(),
    items,
    bill: { finalItemTotal: billOf(items).finalItemTotal },
  };
}

/** Orders by their id. */
export const heldOrders = perWorld(() => new Map(ORDERS.map(seed => [seed.id, seeded(seed)])));

export const ordersOf = (world: World, owner: string) =>
  [...heldOrders(world).values()]
    .filter(held => held.owner === owner)
    .map(({ order }) => order)
    .sort((one, other) => other.createdAt - one.createdAt || Number(other.id) - Number(one.id));

const OVER = /^(DELIVERED|PAYMENT_FAILED|CANCELLED)/;
export const isActive = ({ status }: { status: string }) => !OVER.test(status);

/** An order with its shopper, for the payment services. */
export const heldOrder = (world: World, id: string) => heldOrders(world).get(id);

export function moveOrder(order: Order, status: string, more: object = {}) {
  Object.assign(order, { status, updatedAt: now(), statusUpdatedAt: now() }, more);
  if (status === 'DELIVERED' && order.orderType === 'PHYSICAL') {
    order.returnDetails ??= { settings: { allowed: true, deadline: now() + 7 * DAY } };
  }
}

/** The order in the path, if the request comes from its shopper or contains its key. */
function askedFor(c: ServiceContext) {
  const held = heldOrder(c.get('world'), c.req.param('orderId') ?? '');
  const mayRead = held && (held.owner === ownerOf(c) || held.order.orderKey === c.req.query('orderKey'));
  return mayRead ? held : undefined;
}

const unknown = (c: ServiceContext) => refuse(c, 404, 'We could not find this order');

export const orders = new Hono<Services>();

type Asked = {
  dropAddressId?: string | number;
  totalBillAmount?: number;
  instructions?: string;
  userDetails?: { name?: string; email?: string };
  guestUserDetails?: {
    phoneNumber?: string;
    emailAddress?: string;
    address?: string;
    city?: string;
    pincode?: string;
    lat?: number;
    lng?: number;
  };
};

orders.post('/stores/:storeId', async c => {
  const storeId = c.req.param('storeId');
  const asked = await c.req.json<Asked>();
  const shop = shopWithId(storeId);
  const shopper = shopperOf(c);
  const { cartViewData: cart } = cartOf(c, storeId, asked.dropAddressId);
  if (!shop) return refuse(c, 410, 'There is no such store');
  if (!cart?.cartItems.some(isSold)) return refuse(c, 400, 'The cart is empty');
  if ((shop.standing ?? 'OPEN') !== 'OPEN') return answer(c, { checkoutStatus: 'STORE_INACTIVE' });
  if (asked.totalBillAmount !== undefined && cart.bill.billTotal > asked.totalBillAmount) {
    return answer(c, {
      checkoutStatus: 'BILL_PRICE_INCREASED',
      message: `Your bill is now ₹${cart.bill.billTotal}`,
    });
  }

  const held = heldOrders(c.get('world'));
  const id = String(740_001 + held.size);
  const items = cart.cartItems.filter(isSold).map(line => orderedLine(shop, line));
  const guest = asked.guestUserDetails;
  const order: Order = {
    id,
    orderKey: `key-${id}`,
    // A free order needs no payment.
    status: cart.bill.finalBillTotal ? 'INITIATED' : 'PENDING',
    orderType: cart.cartType ?? 'PHYSICAL',
    createdAt: now(),
    updatedAt: now(),
    statusUpdatedAt: now(),
    guestOrder: isGuest(shopper),
    items,
    bill: { ...billOf(items, cart.bill.couponDiscount), ...cart.bill },
    orderTotal: cart.bill.billTotal,
    storeDetails: storeDetails(shop),
    pickupAddress: addressOf(shop),
    dropAddress:
      shopper.addresses.find(({ id }) => String(id) === String(asked.dropAddressId)) ??
      (guest?.address
        ? {
            formattedAddress: guest.address,
            city: guest.city,
            postalCode: guest.pincode,
            lat: guest.lat,
            lng: guest.lng,
          }
        : undefined),
    userDetails: {
      mobile: shopper.mobile || guest?.phoneNumber,
      email: asked.userDetails?.email || guest?.emailAddress || shopper.email,
    },
    instructions: asked.instructions,
    metadata: {},
  };
  held.set(id, { owner: ownerOf(c), order, isPaid: cart.bill.finalBillTotal === 0 });
  emptyCart(c, storeId);
  return answer(c, { checkoutStatus: 'ORDER_CREATED', orderDetails: order });
});

orders.get('/:orderId/details', c => {
  const held = askedFor(c);
  return held ? answer(c, held.order) : unknown(c);
});

orders.post('/:orderId/confirm', c => {
  const held = askedFor(c);
  if (!held) return unknown(c);
  if (!held.isPaid) return refuse(c, 409, 'This order has not been paid yet');
  // A repeated request, as after a lost answer, returns the order's current state.
  if (/INITIATED|TRANSACTION|PAYMENT/.test(held.order.status)) moveOrder(held.order, 'PENDING');
  return answer(c, held.order);
});

orders.post('/:orderId/cancel', c => {
  const held = askedFor(c);
  if (!held) return unknown(c);
  if (held.order.status !== 'PENDING') return refuse(c, 409, 'The seller has confirmed this order already');
  const { id, bill } = held.order;
  moveOrder(held.order, 'CANCELLED_USER', {
    refundDetails: {
      refundId: `refund-${id}`,
      refundAmount: bill.billTotal,
      status: 'INITIATED',
      updatedAt: now(),
    },
  });
  return answer(c, held.order);
});

orders.patch('/:orderId/rating', async c => {
  const held = askedFor(c);
  if (!held) return unknown(c);
  const { value, ...review } = await c.req.json<{
    value?: number;
    description?: string;
    imageIds?: string[];
  }>();
  if (!value || held.order.status !== 'DELIVERED') return refuse(c, 400, 'This order cannot be rated');
  held.order.rating = { value };
  tellOfReview(c.get('world'), held, { value, ...review });
  return answer(c, held.order.rating);
});

orders.post('/:orderId/return', async c => {
  const held = askedFor(c);
  if (!held) return unknown(c);
  const { items, ...request } = await c.req.json<{ items: { id: string; variantId?: string }[] }>();
  const { returnDetails } = held.order;
  if (!returnDetails?.settings.allowed) return refuse(c, 409, 'The return window is closed');
  const returned = held.order.items.filter(({ item }) =>
    items.some(({ id, variantId }) => id === item.id && (variantId ?? '') === (item.variantId ?? '')),
  );
  returnDetails.order = returnOf(returned, request);
  returnDetails.settings.allowed = false;
  return answer(c, returnDetails);
});

export const orderList = new Hono<Services>();

orderList.get('/', signedInOnly, c => {
  const storeId = c.req.query('storeId');
  const all = ordersOf(c.get('world'), ownerOf(c)).filter(
    ({ storeDetails }) => !storeId || storeDetails.id === storeId,
  );
  // The cursor is the last order of a page, so that new orders don't shift the pages.
  const from = 1 + all.findIndex(({ id }) => id === c.req.query('cursor'));
  const page = all.slice(from, from + (Number(c.req.query('pageSize')) || 25));
  const isLast = from + page.length >= all.length;
  return answer(c, { orders: page, cursor: isLast ? '' : page.at(-1)?.id });
});
