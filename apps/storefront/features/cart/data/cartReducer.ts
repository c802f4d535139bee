import { EMPTY_CART, isSameLine, type LocalCart, type LocalCartItem } from './LocalCart';

/** The carts of this phone by the ids of their stores. */
export type Carts = Readonly<Record<string, LocalCart>>;

export type ItemChange = Pick<LocalCartItem, 'variantId' | 'custom' | 'slot' | 'itemForm' | 'productType'> & {
  itemId: string;
  /** One more, else one less. */
  increment?: boolean;
  /** In place of a step. */
  quantity?: number;
  /** Leaves the quantity, and replaces what else the line says. */
  update?: boolean;
};

export type CartAction =
  | {
      type: 'UPDATE_CART_ACTION';
      payload: { storeId: string; cart: LocalCart; isSyncedWithServer?: boolean };
    }
  | { type: 'UPDATE_CART_ITEM_ACTION'; payload: { storeId: string; item: ItemChange } }
  | { type: 'CLEAR_CART_ACTION'; payload: { storeId: string } }
  | { type: 'BULK_CLEAR_CART_ACTION' };

const secondsNow = () => Math.round(Date.now() / 1000);

function changeItem(items: LocalCart['items'], change: ItemChange): LocalCartItem[] {
  const { itemId: id, increment, quantity, update, custom = false, ...rest } = change;
  const { variantId, slot, itemForm } = rest;
  const isIt = (line: LocalCartItem) => isSameLine(line, { id, variantId });
  const changed = items.flatMap(line => {
    if (custom && line.id === id) return [];
    if (!isIt(line)) return [line];
    const next = update ? line.quantity : (quantity ?? line.quantity + (increment ? 1 : -1));
    return next > 0 ? [{ ...line, quantity: next, slot, itemForm }] : [];
  });
  const isWanted = increment || (quantity ?? 0) > 0;
  if (isWanted && !changed.some(isIt)) changed.push({ id, quantity: quantity || 1, custom, ...rest });
  return changed;
}

function changeCart(cart: LocalCart, action: Exclude<CartAction, { type: 'BULK_CLEAR_CART_ACTION' }>) {
  const updatedAt = secondsNow();
  switch (action.type) {
    case 'UPDATE_CART_ACTION': {
      const { cart: next, isSyncedWithServer = false } = action.payload;
      const items = next.items.filter(({ quantity }) => quantity > 0);
      return { ...next, items, isSyncedWithServer, updatedAt };
    }
    case 'UPDATE_CART_ITEM_ACTION':
      return {
        ...cart,
        items: changeItem(cart.items, action.payload.item),
        isSyncedWithServer: false,
        updatedAt,
      };
    case 'CLEAR_CART_ACTION':
      return { items: [], isSyncedWithServer: true, updatedAt };
  }
}

export function cartReducer(carts: Carts, action: CartAction): Carts {
  if (action.type === 'BULK_CLEAR_CART_ACTION') return {};
  const { storeId } = action.payload;
  // A payment may not know whose cart it paid; then there is none to change.
  if (!storeId) return carts;
  return { ...carts, [storeId]: changeCart(carts[storeId] ?? EMPTY_CART, action) };
}
