import { wasRefused } from '@storefront/shell/api/wasRefused';
import { fetchNow, sendChange } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { followSession } from '@storefront/shell/shopperSession';
import { FetchCart, SoftClearCart, UpdateCart } from './CartView';
import { buildLocalCartFromCartView, mergeLines } from './fromCartView';
import type { LocalCart } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';

/** From the last of a burst of changes to the one request that tells them, in milliseconds. */
export const SYNC_DELAY = 2000;
const LONGEST_DELAY = 30_000;

const isChanged = (cart: LocalCart) => cart.isSyncedWithServer === false;

/**
 * Keeps the cart for one store in step with the server's while the store is open, however many screens show it. First
 * it learns what the server holds; only then does it tell what the shopper changes, one request at a time.
 */
export class CartSync {
  private readonly carts = LocalCartManager.getInstance();
  private readonly visits: (() => void)[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private delay = SYNC_DELAY;
  private isBusy = false;
  private stops: (() => void)[] = [];
  /** What the server held when it was last heard; nothing before that. */
  private known: LocalCart | undefined;
  /** The phone's cart as the store was opened: what differs from it is new. Each opening has its own. */
  private opening: { base: LocalCart; userId: string };
  /** The server won't have it: not sent again before it changes. */
  private refused: LocalCart | undefined;

  constructor(private readonly storeId: string) {
    this.opening = { base: this.read(), userId: Session.getInstance().userId };
  }

  /** Returns the function that ends the visit. `tellRefused`: the server didn't take a change. */
  open(tellRefused: () => void): () => void {
    this.visits.push(tellRefused);
    if (this.visits.length === 1) {
      this.stops = [this.carts.subscribe(this.follow), followSession(this.begin)];
      // The last visit's changes are still on their way: this one goes on from there.
      const isHandingOver = this.isBusy && this.known && this.isCurrent(this.opening);
      if (!isHandingOver) this.begin();
    }
    return () => {
      this.visits.splice(this.visits.indexOf(tellRefused), 1);
      if (!this.visits.length) this.end();
    };
  }

  private readonly begin = () => {
    this.known = undefined;
    this.opening = { base: this.read(), userId: Session.getInstance().userId };
    clearTimeout(this.timer);
    // The data cache has forgotten the last shopper by then.
    this.timer = setTimeout(this.step, 0);
  };

  /** What the shopper has just changed still reaches the server. */
  private end() {
    for (const stop of this.stops) stop();
    clearTimeout(this.timer);
    if (this.known) this.step();
  }

  private read = () => this.carts.cartOf(this.storeId);
  private isBehind = () => isChanged(this.read()) && this.read() !== this.refused;

  /** Answers that come later belong to another visit, or to another shopper. */
  private isCurrent = (opening: typeof this.opening) =>
    opening === this.opening && opening.userId === Session.getInstance().userId;

  /** Begins the wait anew with each change, so that a burst makes one request. */
  private readonly follow = () => {
    const cart = this.read();
    if (this.known && cart.isSyncedWithServer) this.known = cart;
    if (this.known && !this.isBusy) this.wait();
  };

  private wait() {
    clearTimeout(this.timer);
    if (this.visits.length && (!this.known || this.isBehind()))
      this.timer = setTimeout(this.step, this.delay);
  }

  private readonly step = async () => {
    if (this.isBusy) return;
    this.isBusy = true;
    try {
      if (!this.known) await this.learn();
      while (this.known && this.isCurrent(this.opening) && this.isBehind()) {
        await this.send();
        // After the last visit nobody else would tell what was changed meanwhile.
        if (this.visits.length) break;
      }
      this.delay = SYNC_DELAY;
    } catch (failure) {
      Logger.recordError(failure);
      this.delay = Math.min(2 * this.delay, LONGEST_DELAY);
    }
    this.isBusy = false;
    this.wait();
  };

  /** The newer cart wins; what was changed while the server was asked joins what it holds. */
  private async learn() {
    const { storeId, opening } = this;
    const { base } = opening;
    const view = await fetchNow(FetchCart({ storeId, addressId: base.addressId }));
    if (!this.isCurrent(opening)) return;
    const local = this.read();
    const server = buildLocalCartFromCartView(view, local);
    this.known = server;

    const isGuests = Session.getInstance().isGuest() && base.guestDetails;
    const isNewer = isChanged(base) && (base.updatedAt ?? 0) > (view.cartViewData?.updatedAt ?? 0);
    if (isGuests || isNewer) return;
    if (local === base) return this.adopt(server);
    const items = mergeLines(base.items, local.items, server.items);
    // A cart holds products of one kind only; the shopper's last word counts.
    if (new Set(items.map(({ productType = 'PHYSICAL' }) => productType)).size > 1) return;
    this.carts.dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId, cart: { ...server, items } } });
  }

  private async send() {
    const { storeId, opening } = this;
    const cart = this.read();
    try {
      const isCleared = !cart.items.length && !Session.getInstance().isGuest();
      const change = isCleared
        ? SoftClearCart({ storeId })
        : UpdateCart({ storeId, addressId: cart.addressId, cart });
      const view = await sendChange(change);
      if (!this.isCurrent(opening)) return;
      if (!view) throw new Error('Nobody knows what the server holds');
      this.known = buildLocalCartFromCartView(view, cart);
      // A later change outlives this answer, and is sent next.
      if (this.read() === cart) this.adopt(this.known);
    } catch (failure) {
      if (!this.isCurrent(opening)) return;
      if (!wasRefused(failure)) throw failure;
      Logger.recordError(failure);
      this.refused = cart;
      if (this.known && this.read() === cart) this.adopt(this.known);
      this.visits.at(-1)?.();
    }
  }

  private adopt(cart: LocalCart) {
    const held = this.read();
    if (!cart.items.length && !held.items.length && !isChanged(held)) return;
    this.carts.dispatch({
      type: 'UPDATE_CART_ACTION',
      payload: {
        storeId: this.storeId,
        cart: { ...cart, isGuests: Session.getInstance().isGuest() },
        isSyncedWithServer: true,
      },
    });
  }
}

const syncs = new Map<string, CartSync>();

/** One for each store, whoever opens it. */
export function cartSyncOf(storeId: string): CartSync {
  const sync = syncs.get(storeId) ?? new CartSync(storeId);
  syncs.set(storeId, sync);
  return sync;
}
