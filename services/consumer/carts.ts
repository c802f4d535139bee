import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import { perWorld, type ServiceContext, type Services } from '../worlds.ts';
import { productRecord, shopWithId } from './catalogue.ts';
import { isGuest, ownerOf, shopperOf } from './shoppers.ts';

type Line = { id: string; quantity: number; variantId?: string; slot?: unknown; itemForm?: unknown };
type Cart = { cartItems: Line[]; updatedAt: number };

const EMPTY: Cart = { cartItems: [], updatedAt: 0 };

/** By shopper and store. */
const cartsOf = perWorld(() => new Map<string, Cart>());

const keyOf = (c: ServiceContext, storeId: string) => `${ownerOf(c)} ${storeId}`;

/** Amounts add up in whole paise. */
const rupees = (amounts: number[]) =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0) / 100;

function viewOf(c: ServiceContext, storeId: string, { cartItems, updatedAt }: Cart) {
  const shop = shopWithId(storeId);
  const cartStatus = isGuest(shopperOf(c)) ? 'GUEST_CART' : 'VALID_CART';
  const lines = cartItems.flatMap(({ id, variantId, quantity, ...chosen }) => {
    const position = Number(id.slice(storeId.length)) - 1;
    if (!shop?.products[position]) return [];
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
  if (!lines.length) return { storeId, cartStatus: 'EMPTY_CART', payments: { active: true } };

  const itemTotal = rupees(lines.map(({ item, quantity }) => item.price * quantity));
  const billTotal = rupees(
    lines.map(({ item, quantity }) => (item.discountedPrice ?? item.price) * quantity),
  );
  return {
    storeId,
    cartStatus,
    payments: { active: true },
    cartViewData: {
      id: `cart-${storeId}`,
      cartType: lines[0]?.item.productType,
      cartItems: lines,
      cartItemsCount: lines.length,
      updatedAt,
      store: { name: shop?.name },
      bill: {
        itemTotal,
        itemDiscount: rupees([itemTotal, -billTotal]),
        couponDiscount: 0,
        discountedItemTotal: billTotal,
        billTotal,
        finalBillTotal: billTotal,
        items: lines.map(({ item, quantity }) => ({ id: item.id, quantity })),
        charges: [],
      },
    },
  };
}

/** What the shopper has in the cart for a store. */
export const cartOf = (c: ServiceContext, storeId: string) =>
  viewOf(c, storeId, cartsOf(c.get('world')).get(keyOf(c, storeId)) ?? EMPTY);

export const storeCarts = new Hono<Services>();

storeCarts.get('/:storeId/cart', c => answer(c, cartOf(c, c.req.param('storeId'))));

storeCarts.put('/:storeId/cart', async c => {
  const storeId = c.req.param('storeId');
  const { cartItems } = await c.req.json<{ cartItems: Line[] }>();
  if (!shopWithId(storeId)) return refuse(c, 404, 'There is no such store');
  const cart = { cartItems, updatedAt: Math.round(Date.now() / 1000) };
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
