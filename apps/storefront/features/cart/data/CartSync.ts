import { codeOf } from '@storefront/shell/api/codeOf';
import {
  API_SESSION_GONE_CODE,
  API_TOO_MANY_REQUESTS_CODE,
  API_UNAUTHORIZED_CODE,
} from '@storefront/shell/api/statusCodes';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { sendChange, writeData } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { followSession } from '@storefront/shell/shopperSession';
import { type CartView, emptyView, FetchCart, SoftClearCart, UpdateCart } from './CartView';
import { buildLocalCartFromCartView } from './fromCartView';
import { EMPTY_CART, isChanged, knownOf, type LocalCart } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';
import { compareLocalCart, mergeCarts } from './mergeCarts';
import { BulkClearCarts } from './SavedCarts';

/** From the last of a burst of changes to the one request that tells them, in milliseconds. */
export const SYNC_DELAY = 2000;
/** Where the bill shows it hears as soon as the finger rests that counts a line up or down. */
const COUNTING_DELAY = 400;
const LONGEST_DELAY = 30_000;

/** How long what the server has said is new enough to be shown. */
const KNOWN_FOR = 10_000;
/** How long what it holds is new enough to be replaced: the shopper may have another phone. */
const REPLACEABLE_FOR = 1000;
const NEVER = Number.NEGATIVE_INFINITY;

/** They say nothing of the cart, which is told again. */
const NO_VERDICTS = [API_UNAUTHORIZED_CODE, API_SESSION_GONE_CODE, API_TOO_MANY_REQUESTS_CODE];
const isVerdict = (failure: unknown) => wasRefused(failure) && !NO_VERDICTS.includes(codeOf(failure));

type Visit = {
  /** Tells each change at once: the screen shows what the server makes of it. */
  isUrgent?: boolean;
  /** The server didn't take a change, or can't be heard while somebody waits for it. */
  tellFailure: () => void;
};

/**
 * Keeps the cart for one store in step with the server's, however many screens show it. The server keeps no history, and
 * what it is told replaces what it holds: so each change is told on top of what it has said just before. One request at
 * a time; nobody else asks it about this cart.
 */
export class CartSync {
  private readonly carts = LocalCartManager.getInstance();
  private readonly visits: Visit[] = [];
  private stops: (() => void)[] = [];
  private lastTurn: Promise<unknown> = Promise.resolve();
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** Until the next try; longer with each one that fails. */
  private retryDelay = SYNC_DELAY;
  private isUnderWay = false;
  private seen: LocalCart | undefined;
  /** When the server was asked what it has told last. */
  private heardAt = NEVER;
  /** When it has said what it holds; never, once that was replaced. */
  private askedAt = NEVER;
  /** The session in which the server has heard who the guest is and where the cart goes. */
  private guestKnownIn: string | null = null;
  private readonly watchers = new Set<() => void>();

  /** Something is on its way that changes the cart. */
  isSending = false;

  constructor(private readonly storeId: string) {}

  readonly watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };

  /** Follows the cart from now on. Returns the function that ends the visit. */
  open(visit: Visit): () => void {
    this.visits.push(visit);
    if (this.visits.length === 1) {
      this.stops = [this.carts.subscribe(this.see), followSession(this.begin)];
      this.begin();
    }
    return () => {
      this.visits.splice(this.visits.indexOf(visit), 1);
      if (!this.visits.length) this.end();
    };
  }

  private readonly begin = () => {
    this.heardAt = NEVER;
    this.retryDelay = SYNC_DELAY;
    this.wait();
  };

  /** What the shopper has just changed still reaches the server. */
  private end() {
    for (const stop of this.stops) stop();
    clearTimeout(this.timer);
    if (isChanged(this.read())) this.settle().catch(Logger.recordError);
  }

  private read() {
    return this.carts.cartOf(this.storeId);
  }

  private readonly see = () => {
    const cart = this.read();
    if (cart === this.seen) return;
    this.seen = cart;
    this.wait();
  };

  /** Begins anew with each change, so that a burst makes one request. */
  private wait(retryIn?: number) {
    if (this.isUnderWay) return;
    clearTimeout(this.timer);
    if (!this.visits.length || !(this.heardAt === NEVER || isChanged(this.read()))) return;
    const isRetry = retryIn !== undefined;
    this.timer = setTimeout(() => this.follow(isRetry), isRetry ? retryIn : this.delayOfNews());
  }

  private delayOfNews() {
    // Not in this turn: the data cache may not have forgotten the last shopper yet.
    if (this.heardAt === NEVER && this.retryDelay === SYNC_DELAY) return 0;
    if (!this.visits.some(({ isUrgent }) => isUrgent)) return SYNC_DELAY;
    const cart = this.read();
    const known = knownOf(cart);
    const isCounting = cart.appliedCoupon === known.appliedCoupon && cart.addressId === known.addressId;
    return isCounting ? COUNTING_DELAY : 0;
  }

  private async follow(isRetry: boolean) {
    let retryIn: number | undefined;
    this.isUnderWay = true;
    try {
      await this.settle();
    } catch (failure) {
      Logger.recordError(failure);
      if (this.visits.at(-1)?.isUrgent && !isRetry) this.fail();
      this.retryDelay = Math.min(2 * this.retryDelay, LONGEST_DELAY);
      retryIn = this.retryDelay;
    }
    this.isUnderWay = false;
    this.wait(retryIn);
  }

  private fail() {
    this.celebrateNothing();
    this.takeBackCoupon();
    this.visits.at(-1)?.tellFailure();
  }

  /** One that is said to have failed must not be in force a moment later. */
  private takeBackCoupon() {
    const { storeId } = this;
    const cart = this.read();
    const { appliedCoupon } = knownOf(cart);
    if (cart.appliedCoupon !== appliedCoupon)
      this.carts.dispatch({
        type: 'UPDATE_CART_ACTION',
        payload: { storeId, cart: { ...cart, appliedCoupon } },
      });
  }

  private celebrateNothing() {
    const { storeId } = this;
    if (this.carts.state.isCelebrationModalActive?.[storeId])
      this.carts.dispatch({
        type: 'UPDATE_IS_CELEBRATION_MODAL_ACTIVE',
        payload: { storeId, isCelebrationModalActive: false },
      });
  }

  /** Settles once the server has answered all that it has been asked. */
  whenQuiet = () => this.lastTurn;

  private inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
    const turn = this.lastTurn.then(job);
    this.lastTurn = turn.catch(() => {});
    return turn;
  }

  /**
   * Brings both sides in step. Fails while the server can't be heard; what it refuses is taken back. `since`: its word
   * must be no older.
   */
  settle(since = Date.now() - KNOWN_FOR): Promise<void> {
    return this.inTurn(async () => {
      if (this.heardAt < since) await this.learn();
      // While the store is open, what was changed meanwhile may be the first of a burst.
      while (isChanged(this.read())) {
        await this.tell();
        if (this.visits.length) break;
      }
      this.retryDelay = SYNC_DELAY;
    });
  }

  /** Puts details on the cart, which the server hears of at once. */
  putOn(details: Pick<LocalCart, 'guestDetails' | 'userDetails'>): Promise<CartView> {
    return this.inTurn(async () => {
      await this.askBeforeReplacing();
      return this.update({ ...this.read(), ...details });
    });
  }

  /** Tells the whole cart, also when nothing has changed: the server judges its coupon anew. */
  tellAgain = () =>
    this.inTurn(async () => {
      try {
        await this.askBeforeReplacing();
        this.note();
        return await this.update(this.read());
      } catch (failure) {
        this.takeBackCoupon();
        throw failure;
      }
    });

  /** Takes the cart that somebody shares, along with the shopper's own or in place of it. */
  takeShared(cartKey: string, canMergeItems: boolean): Promise<CartView> {
    return this.inTurn(() => {
      const cart = this.read();
      const items = canMergeItems ? cart.items : [];
      return this.whileSending(() => this.update({ ...cart, items }, cartKey));
    });
  }

  /** Empties the cart on both sides. What is put in from now on stays. */
  clear(request = this.askToClear): Promise<void> {
    const { storeId } = this;
    const cleared = this.read();
    return this.inTurn(async () => {
      const view = await this.whileSending(() => this.ask(request));
      this.take(EMPTY_CART, cleared, view);
      if (!this.read().items.length) this.carts.dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId } });
    });
  }

  private readonly askToClear = () => sendChange(SoftClearCart({ storeId: this.storeId }));

  private async learn() {
    const { storeId } = this;
    const before = this.read();
    const held = FetchCart({ storeId, addressId: before.addressId });
    const view = await this.ask(held.fetch);
    this.askedAt = Date.now();
    const server = buildLocalCartFromCartView(view, before);
    // The server may not keep guests' carts, and whoever has just signed in was one.
    const isGuests = (before.isGuests || Session.getInstance().isGuest()) && before.items.length > 0;
    const isPhonesChoice = isGuests || before.isReplacement;
    // It may have begun another session since, and would price the cart without its delivery.
    if (isGuests && this.guestKnownIn !== Session.getInstance().tid) server.guestDetails = undefined;
    this.take(server, isPhonesChoice ? server : knownOf(before));
    // What it lacks it is told next; until then the cart on the screen doesn't empty itself.
    if (!isPhonesChoice || !isChanged(this.read())) writeData(held, view);
  }

  private async askBeforeReplacing() {
    if (this.askedAt < Date.now() - REPLACEABLE_FOR) await this.learn();
    this.askedAt = NEVER;
  }

  private async tell() {
    await this.askBeforeReplacing();
    if (!isChanged(this.read())) return;
    this.note();
    const cart = this.read();
    await this.whileSending(async () => {
      try {
        await this.replace(cart);
      } catch (failure) {
        if (!isVerdict(failure)) throw failure;
        Logger.recordError(failure);
        this.take({ ...cart, ...knownOf(cart) }, cart);
        this.fail();
      }
    });
  }

  private async replace(cart: LocalCart) {
    if (cart.items.length) return void (await this.update(cart));
    const view = await this.ask(this.askToClear);
    this.take(buildLocalCartFromCartView(view, cart), cart, view);
  }

  /** Remembers, also for the next start, what the server may hold if its answer is lost. */
  private note() {
    const cart = this.read();
    const { items, appliedCoupon } = cart;
    const known = { ...knownOf(cart), told: { items, appliedCoupon } };
    const { storeId } = this;
    this.carts.dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId, cart: { ...cart, known } } });
  }

  private async update(cart: LocalCart, cartKey?: string) {
    const { storeId } = this;
    const before = this.read();
    const change = UpdateCart({ storeId, addressId: cart.addressId, cart, cartKey });
    const view = await this.ask(() => sendChange(change));
    if (cart.guestDetails) this.guestKnownIn = Session.getInstance().tid;
    // A shared cart that is no more replaces nothing.
    if (cartKey && !view.cartViewData) return view;
    this.take(buildLocalCartFromCartView(view, cart), before, view);
    return view;
  }

  private async ask(request: () => Promise<CartView | undefined>): Promise<CartView> {
    const { userId } = Session.getInstance();
    const askedAt = Date.now();
    // Without an answer nobody knows what it holds.
    this.heardAt = NEVER;
    const view = await request();
    if (userId !== Session.getInstance().userId) throw new Error('Another shopper has signed in');
    if (!view) throw new Error('Nobody knows what the server holds');
    this.heardAt = askedAt;
    return view;
  }

  /** Joins what the server holds and what the shopper has changed since `base`. `view`: its answer to a change. */
  private take(server: LocalCart, base: LocalCart, view?: CartView) {
    const { storeId } = this;
    const local = this.read();
    const cart = mergeCarts(base, local, server);
    const isSyncedWithServer = compareLocalCart(cart, server);
    if (isSyncedWithServer && view && !view.cartViewData?.appliedCoupon?.applied) this.celebrateNothing();
    if (isSyncedWithServer && !isChanged(local) && compareLocalCart(cart, local)) return;

    const { items, addressId, appliedCoupon } = server;
    const known = { items, addressId, appliedCoupon };
    const isGuests = Session.getInstance().isGuest();
    this.carts.dispatch({
      type: 'UPDATE_CART_ACTION',
      payload: { storeId, cart: { ...cart, known, isGuests }, isSyncedWithServer },
    });
  }

  private async whileSending<Result>(send: () => Promise<Result>): Promise<Result> {
    const set = (isSending: boolean) => {
      this.isSending = isSending;
      for (const watcher of [...this.watchers]) watcher();
    };
    set(true);
    try {
      return await send();
    } finally {
      set(false);
    }
  }
}

const syncs = new Map<string, CartSync>();

/** One for each store, whoever opens it. */
export function cartSyncOf(storeId: string): CartSync {
  const sync = syncs.get(storeId) ?? new CartSync(storeId);
  syncs.set(storeId, sync);
  return sync;
}

/** Empties all carts on both sides at once. What is put in from now on stays. */
export async function clearAllCarts() {
  const quiet = Promise.all([...syncs.values()].map(sync => sync.whenQuiet()));
  const request = quiet.then(() => sendChange(BulkClearCarts()));
  const clearings = Object.keys(LocalCartManager.getInstance().state.carts).map(storeId =>
    cartSyncOf(storeId).clear(() => request.then(() => emptyView(storeId))),
  );
  await Promise.all([request, ...clearings]);
}

/** Tells the server what it doesn't know yet of any cart, such as changes made without a network. Never fails. */
export async function settleAllCarts() {
  const { carts } = LocalCartManager.getInstance().state;
  const behind = Object.keys(carts).filter(storeId => isChanged(carts[storeId] as LocalCart));
  const telling = behind.map(storeId => cartSyncOf(storeId).settle().catch(Logger.recordError));
  await Promise.all([...telling, ...[...syncs.values()].map(sync => sync.whenQuiet())]);
}
