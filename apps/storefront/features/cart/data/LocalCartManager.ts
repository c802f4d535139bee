import { createListeners } from '@platform/createListeners';
import { saveOnNextTick } from '@storefront/shell/saveOnNextTick';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { parseJson, storage } from '@storefront/shell/storage';
import { type CartAction, type CartState, cartReducer } from './cartReducer';
import { EMPTY_CART, type LocalCart } from './LocalCart';

const STORAGE_KEY = '@doriv_localCart';

/** The address isn't stored, as it is chosen anew in each run. */
const withoutAddress = <Cart extends { addressId?: string }>({ addressId: _, ...cart }: Cart) => cart;

function readState(stored: unknown): Partial<CartState> {
  const { carts, isCelebrationModalActive } = (stored ?? {}) as Partial<CartState>;
  if (typeof carts !== 'object' || carts === null) return {};
  const whole = Object.entries(carts).filter(([, cart]) => Array.isArray(cart?.items));
  return {
    isCelebrationModalActive,
    carts: Object.fromEntries(
      whole.map(([storeId, { known, ...cart }]) => [
        storeId,
        { ...withoutAddress(cart), ...(known && { known: withoutAddress(known) }) },
      ]),
    ),
  };
}

/** Keeps the carts of all stores on this phone. Each change is one action, shows at once, and is stored. */
export class LocalCartManager {
  private static instance: LocalCartManager | undefined;

  static getInstance(): LocalCartManager {
    LocalCartManager.instance ??= new LocalCartManager();
    return LocalCartManager.instance;
  }

  state: CartState = { carts: {}, instructions: {} };
  private isLoaded = false;
  private readonly listeners = createListeners();

  private readonly save = saveOnNextTick(async () => {
    // Carts that couldn't be read at the start must not be overwritten.
    if (!this.isLoaded) await this.load();
    const { instructions: _, ...kept } = this.state;
    await storage.setJson(STORAGE_KEY, kept);
  });

  async load() {
    const stored = readState(parseJson(await storage.getItem(STORAGE_KEY)));
    this.isLoaded = true;
    this.state = { ...stored, ...this.state, carts: { ...stored.carts, ...this.state.carts } };
    this.listeners.tell();
  }

  /** Returns the same record until the cart changes. */
  cartOf = (storeId: string): LocalCart => this.state.carts[storeId] ?? EMPTY_CART;

  readonly dispatch = (action: CartAction) => {
    const next = cartReducer(this.state, action);
    if (next === this.state) return;
    this.state = next;
    this.save();
    this.listeners.tell();
  };

  readonly subscribe = this.listeners.subscribe;
}

endsWithSession(() => LocalCartManager.getInstance().dispatch({ type: 'BULK_CLEAR_CART_ACTION' }));
