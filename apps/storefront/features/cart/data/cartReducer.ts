import {
  EMPTY_CART,
  isSameLine,
  type KnownCart,
  knownOf,
  type LocalCart,
  type LocalCartItem,
} from './LocalCart';
import { mergeCarts } from './mergeCarts';

/** All records are keyed by the store's id. */
export type CartState = {
  carts: Readonly<Record<string, LocalCart>>;
  /** The shopper's notes to the sellers. */
  instructions: Readonly<Record<string, string>>;
  /** Whether a coupon is still to be celebrated; true for one store at a time. */
  isCelebrationModalActive?: Readonly<Record<string, boolean>>;
};

export type ItemChange = Pick<LocalCartItem, 'variantId' | 'custom' | 'slot' | 'itemForm' | 'productType'> & {
  itemId: string;
  /** True adds one, false takes one away. */
  increment?: boolean;
  /** Sets the quantity instead of changing it by one. */
  quantity?: number;
  /** Keeps the quantity, and replaces the line's other fields. */
  update?: boolean;
};

type StoreAction =
  | {
      type: 'UPDATE_CART_ACTION';
      payload: { storeId: string; cart: LocalCart; isSyncedWithServer?: boolean };
    }
  | { type: 'UPDATE_CART_ITEM_ACTION'; payload: { storeId: string; item: ItemChange } }
  /** `cleared`: the cart's content when the shopper cleared it; products added since then stay. */
  | { type: 'CLEAR_CART_ACTION'; payload: { storeId: string; cleared?: KnownCart } }
  | { type: 'UPDATE_CART_INSTRUCTION'; payload: { storeId: string; instruction: string } }
  | {
      type: 'UPDATE_IS_CELEBRATION_MODAL_ACTIVE';
      payload: { storeId: string; isCelebrationModalActive: boolean };
    };

export type CartAction = StoreAction | { type: 'BULK_CLEAR_CART_ACTION' };

const SYNCED = { isSyncedWithServer: true };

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

function withCart(state: CartState, storeId: string, cart: LocalCart): CartState {
  const carts = { ...state.carts, [storeId]: { ...cart, updatedAt: secondsNow() } };
  return { ...state, carts };
}

function withoutInstruction(state: CartState, storeId: string): CartState {
  const { [storeId]: _, ...instructions } = state.instructions;
  return { ...state, instructions };
}

function changeStore(state: CartState, action: StoreAction): CartState {
  const { storeId } = action.payload;
  const held = state.carts[storeId] ?? EMPTY_CART;
  switch (action.type) {
    case 'UPDATE_CART_ACTION': {
      const { cart, isSyncedWithServer = false } = action.payload;
      const items = cart.items.filter(({ quantity }) => quantity > 0);
      const known = isSyncedWithServer ? undefined : (cart.known ?? knownPart(held));
      return withCart(state, storeId, { ...cart, items, isSyncedWithServer, known });
    }
    case 'UPDATE_CART_ITEM_ACTION': {
      const items = changeItem(held.items, action.payload.item);
      const changed = { ...held, items, isSyncedWithServer: false, known: knownPart(held) };
      return withCart(items.length ? state : withoutInstruction(state, storeId), storeId, changed);
    }
    case 'CLEAR_CART_ACTION': {
      const { cleared = held } = action.payload;
      const { items } = mergeCarts(cleared, held, EMPTY_CART);
      const { guestTid } = held;
      const left = items.length ? { known: knownPart(held), isSyncedWithServer: false } : SYNCED;
      return withCart(withoutInstruction(state, storeId), storeId, { items, guestTid, ...left });
    }
    case 'UPDATE_CART_INSTRUCTION': {
      const instructions = { ...state.instructions, [storeId]: action.payload.instruction };
      return { ...state, instructions };
    }
    case 'UPDATE_IS_CELEBRATION_MODAL_ACTIVE': {
      const { isCelebrationModalActive } = action.payload;
      return { ...state, isCelebrationModalActive: { [storeId]: isCelebrationModalActive } };
    }
  }
}

function knownPart(cart: LocalCart) {
  const { items, addressId, appliedCoupon, told } = knownOf(cart);
  return { items, addressId, appliedCoupon, told };
}

export function cartReducer(state: CartState, action: CartAction): CartState {
  if (action.type === 'BULK_CLEAR_CART_ACTION') return { ...state, carts: {}, instructions: {} };
  // A payment may not know its store; then no cart changes.
  return action.payload.storeId ? changeStore(state, action) : state;
}
