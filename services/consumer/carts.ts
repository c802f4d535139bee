import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import { SAVED_CARTS } from '../seeds/savedCarts.ts';
import { SHARED_CARTS } from '../seeds/sharedCarts.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import { perWorld, type ServiceContext, type Services, type World } from '../worlds.ts';
import { type Cart, cartView, type Line } from './cartView.ts';
import { productId, productRecord, shopWithId, shopWithSlug } from './catalogue.ts';
import { ownerOf } from './shoppers.ts';
import { badgesOf, logoOf } from './storeRecord.ts';

const EMPTY: Cart = { cartItems: [], updatedAt: 0 };

const NANDINI = '1101';
const HOUR = 3600;

function savedCarts(): [string, Cart][] {
  const now = Math.round(Date.now() / 1000);
  return SAVED_CARTS.flatMap(({ slug, hoursAgo, products }) => {
    const shop = shopWithSlug(slug);
    if (!shop) return [];
    const cartItems = products.map(({ position, quantity }) => {
      const { id, variantDetails } = productRecord(shop, position);
      return { id, quantity, variantId: variantDetails?.variants[0]?.id };
    });
    return [[`${NANDINI} ${shop.id}`, { cartItems, updatedAt: now - hoursAgo * HOUR }]];
  });
}

/** Carts by shopper and store. */
const cartsOf = perWorld(() => new Map(savedCarts()));

const keyOf = (c: ServiceContext, storeId: string) => `${ownerOf(c)} ${storeId}`;

/** The products of a shared cart by its key; none if the key belongs to another store. */
function sharedLines(storeId: string, key: string): Line[] | undefined {
  const shop = shopWithId(storeId);
  const shared = Object.hasOwn(SHARED_CARTS, key) ? SHARED_CARTS[key] : undefined;
  if (!shop || shared?.shop !== shop.slug) return undefined;
  return [
    ...shared.products.map(({ product, quantity }) => ({ id: productId(shop, product), quantity })),
    ...(shared.custom ?? []).map((_, at) => ({ id: `custom-${key}-${at}`, quantity: 1, custom: true })),
  ];
}

/** The shopper's cart for a store, delivered to another of their addresses if one is given. */
export function cartOf(c: ServiceContext, storeId: string, addressId?: string | number) {
  const cart = cartsOf(c.get('world')).get(keyOf(c, storeId)) ?? EMPTY;
  return cartView(c, storeId, addressId ? { ...cart, userAddressId: String(addressId) } : cart);
}

/** Called when the cart has been ordered. */
export const emptyCart = (c: ServiceContext, storeId: string) =>
  cartsOf(c.get('world')).delete(keyOf(c, storeId));

/** Adds one more of the first product to every cart, as from another phone. */
export function addOnOtherPhone(world: World) {
  for (const [key, cart] of cartsOf(world)) {
    const [first, ...others] = cart.cartItems;
    if (!first) continue;
    const cartItems = [{ ...first, quantity: first.quantity + 1 }, ...others];
    cartsOf(world).set(key, { ...cart, cartItems, updatedAt: Math.round(Date.now() / 1000) });
  }
}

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
  const held = cartsOf(c.get('world'));
  const key = c.req.query('customCartKey');
  const shared = key ? sharedLines(storeId, key) : [];
  if (!shared) return answer(c, { storeId, cartStatus: 'CUSTOM_CART_NOT_FOUND', payments: { active: true } });
  const cartItems = [...sent.cartItems, ...shared];
  const userAddressId = c.req.query('userAddressId');
  const cart = { ...sent, cartItems, userAddressId, updatedAt: Math.round(Date.now() / 1000) };
  held.set(keyOf(c, storeId), cart);
  return answer(c, cartView(c, storeId, cart));
});

export const carts = new Hono<Services>();

function savedCart(c: ServiceContext, storeId: string, cart: Cart) {
  const shop = shopWithId(storeId) as ShopSeed;
  const isOpen = (shop.standing ?? 'OPEN') === 'OPEN';
  return {
    cartId: `cart-${storeId}`,
    updatedAt: cart.updatedAt,
    store: {
      id: storeId,
      name: shop.name,
      slug: shop.slug,
      badges: badgesOf(shop),
      imgId: shop.hasNoPictures ? '' : logoOf(shop),
    },
    products: (cartView(c, storeId, cart).cartViewData?.cartItems ?? []).map(({ item, quantity }) => ({
      id: item.id,
      name: item.name,
      quantity,
      price: item.price,
      discountedPrice: item.discountedPrice,
      ...(item.discountedPrice && {
        discountPercent: Math.round((1 - item.discountedPrice / item.price) * 100),
      }),
      isAvailable: isOpen && item.inStock,
      imgId: item.images[0] ?? '',
      isCustom: 'customItem' in item,
      variantOptionValues: item.variantOptionValues,
    })),
  };
}

/** The latest carts first; a cursor is the position of the next page. */
carts.get('/', c => {
  const start = Number(c.req.query('lastPageCursor') || 0);
  const end = start + Number(c.req.query('pageSize') || 10);
  const owner = `${ownerOf(c)} `;
  const own = [...cartsOf(c.get('world'))]
    .filter(([key, { cartItems }]) => key.startsWith(owner) && cartItems.length)
    .sort(([, one], [, other]) => other.updatedAt - one.updatedAt);
  return answer(c, {
    carts: own.slice(start, end).map(([key, cart]) => savedCart(c, key.slice(owner.length), cart)),
    nextPageCursor: end < own.length ? String(end) : '',
  });
});

carts.post('/clear', c => {
  const storeId = c.req.query('storeId');
  const held = cartsOf(c.get('world'));
  for (const key of [...held.keys()]) {
    if (storeId ? key === keyOf(c, storeId) : key.startsWith(`${ownerOf(c)} `)) held.delete(key);
  }
  return answer(c, null);
});
