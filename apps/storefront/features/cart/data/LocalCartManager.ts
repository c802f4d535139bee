import { saveOnNextTick } from '@storefront/shell/saveOnNextTick';
import { endsWithSession, followSession } from '@storefront/shell/shopperSession';
import { parseJson, storage } from '@storefront/shell/storage';
import { type CartAction, type Carts, cartReducer } from './cartReducer';
import { EMPTY_CART, type LocalCart } from './LocalCart';

const STORAGE_KEY = '@doriv_localCart';

/** Of each stored cart; the address is chosen anew in each run. */
const readCarts = (stored: unknown): Carts => {
  const carts = (stored as { carts?: Carts } | null)?.carts;
  if (typeof carts !== 'object' || carts === null) return {};
  return Object.fromEntries(
    Object.entries(carts)
      .filter(([, cart]) => Array.isArray(cart?.items))
      .map(([storeId, { addressId: _, ...cart }]) => [storeId, cart]),
  );
};

/** Keeps the carts of all stores on this phone. Every change is one action, shows at once, and outlives the app. */
export class LocalCartManager {
  private static instance: LocalCartManager | undefined;

  static getInstance(): LocalCartManager {
    LocalCartManager.instance ??= new LocalCartManager();
    return LocalCartManager.instance;
  }

  private carts: Carts = {};
  private isLoaded = false;
  private readonly listeners = new Set<() => void>();

  private readonly save = saveOnNextTick(async () => {
    // What could not be read at the start is never written over.
    if (!this.isLoaded) await this.load();
    await storage.setJson(STORAGE_KEY, { carts: this.carts });
  });

  async load() {
    const stored = readCarts(parseJson(await storage.getItem(STORAGE_KEY)));
    this.isLoaded = true;
    this.carts = { ...stored, ...this.carts };
    this.tell();
  }

  /** The same record until it changes. */
  cartOf = (storeId: string): LocalCart => this.carts[storeId] ?? EMPTY_CART;

  readonly dispatch = (action: CartAction) => {
    this.carts = cartReducer(this.carts, action);
    this.save();
    this.tell();
  };

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Whoever has just signed in brings a guest's carts along; the server knows them as the guest's only. */
  bringAlong() {
    for (const [storeId, { isGuests, ...cart }] of Object.entries(this.carts))
      if (isGuests && cart.items.length)
        this.dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId, cart } });
  }

  private tell() {
    for (const listener of [...this.listeners]) listener();
  }
}

endsWithSession(() => LocalCartManager.getInstance().dispatch({ type: 'BULK_CLEAR_CART_ACTION' }));
followSession(shopper => shopper && LocalCartManager.getInstance().bringAlong());
