import { createListeners } from '@platform/createListeners';
import { codeOf } from '@storefront/shell/api/codeOf';
import {
  API_SESSION_GONE_CODE,
  API_TOO_MANY_REQUESTS_CODE,
  API_UNAUTHORIZED_CODE,
} from '@storefront/shell/api/statusCodes';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { readData, sendChange, writeData } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { followSession } from '@storefront/shell/shopperSession';
import { type CartView, emptyView, FetchCart, SoftClearCart, UpdateCart } from './CartView';
import { buildLocalCartFromCartView } from './fromCartView';
import { EMPTY_CART, isChanged, knownOf, type LocalCart } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';
import { compareLocalCart, leavesOutNews, mergeCarts } from './mergeCarts';
import { BulkClearCarts } from './SavedCarts';

/** The time from the last of a burst of changes to the one request that sends them, in milliseconds. */
export const SYNC_DELAY = 2000;
/** The shorter delay after a press on plus or minus, where the bill shows. */
const COUNTING_DELAY = 400;
const LONGEST_DELAY = 30_000;

/** How long the server's last answer is recent enough to show. */
const KNOWN_FOR = 10_000;
const NEVER = Number.NEGATIVE_INFINITY;

/** Refusals that say nothing about the cart, so that it is sent again. */
const NO_VERDICTS = [API_UNAUTHORIZED_CODE, API_SESSION_GONE_CODE, API_TOO_MANY_REQUESTS_CODE];
const isVerdict = (failure: unknown) => wasRefused(failure) && !NO_VERDICTS.includes(codeOf(failure));

export const UPDATE_FAILED = 'Failed to update the cart!';
const CART_REPLACED =
  'An earlier cart was replaced, as its products can’t be ordered together with the new ones';
const CART_REPLACED_MS = 6000;

type Visit = {
  /** Sends each change at once, as the screen shows the server's bill. */
  isUrgent?: boolean;
  /** Shows a text, such as when the server refuses a change. */
  say: (text: string, milliseconds?: number) => void;
};

/**
 * Keeps the cart for one store in sync with the server, however many screens show it. The server keeps no
 * history, and a sent cart replaces its own: so each change is merged into the server's latest answer before
 * it is sent. Requests run one at a time, and nothing else asks the server about this cart.
 */
export class CartSync {
  private readonly carts = LocalCartManager.getInstance();
  private readonly visits: Visit[] = [];
  private stops: (() => void)[] = [];
  private lastTurn: Promise<unknown> = Promise.resolve();
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** The time until the next try, which doubles with each failure. */
  private retryDelay = SYNC_DELAY;
  private isUnderWay = false;
  private seen: LocalCart | undefined;
  /** When the request behind the latest answer was sent. */
  private heardAt = NEVER;
  private readonly watchers = createListeners();

  /** Whether a change of the cart is under way. */
  isSending = false;

  constructor(private readonly storeId: string) {}

  readonly watch = this.watchers.subscribe;

  /** Starts to follow the cart. Returns the function that ends the visit. */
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

  /** Sends the shopper's last changes before it stops. */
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

  /** Restarts the timer with each change, so that a burst makes one request. */
  private wait(retryIn?: number) {
    if (this.isUnderWay) return;
    clearTimeout(this.timer);
    if (!this.visits.length || !(this.heardAt === NEVER || isChanged(this.read()))) return;
    const isRetry = retryIn !== undefined;
    this.timer = setTimeout(() => this.follow(isRetry), isRetry ? retryIn : this.delayOfNews());
  }

  private delayOfNews() {
    // In a later turn, as the data cache may still hold the last shopper's data.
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
    this.visits.at(-1)?.say(UPDATE_FAILED);
  }

  /** Takes back a coupon that was reported as failed, before it can come into force. */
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

  /** Whether the server may hold another cart: for guests, each of its sessions has its own. */
  isBehind() {
    return isChanged(this.read()) || this.isNewSession();
  }

  private isNewSession() {
    const session = Session.getInstance();
    return session.isGuest() && session.tid !== this.read().guestTid;
  }

  /** Resolves once all requests so far have been answered. */
  whenQuiet = () => this.lastTurn;

  private inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
    const turn = this.lastTurn.then(job);
    this.lastTurn = turn.catch(() => {});
    return turn;
  }

  /**
   * Syncs both sides. Fails when the server can't be reached; a refused change is taken back. Asks the server
   * first if its latest answer is older than `since`.
   */
  settle(since = Date.now() - KNOWN_FOR): Promise<void> {
    return this.inTurn(async () => {
      if (this.heardAt < since || this.isBehind())
        do {
          await this.learn();
          if (isChanged(this.read())) await this.tell();
          // While the store is open, further changes may be the start of a burst, which the timer sends.
        } while (isChanged(this.read()) && !this.visits.length);
      this.retryDelay = SYNC_DELAY;
    });
  }

  /** Puts details on the cart, and sends them at once. */
  putOn(details: Pick<LocalCart, 'guestDetails' | 'userDetails'>): Promise<CartView> {
    return this.inTurn(async () => {
      await this.learn();
      return this.update({ ...this.read(), ...details });
    });
  }

  /** Sends the whole cart even when nothing has changed, so that the server checks the coupon again. */
  tellAgain = () =>
    this.inTurn(async () => {
      try {
        await this.learn();
        this.note();
        return await this.update(this.read());
      } catch (failure) {
        this.takeBackCoupon();
        throw failure;
      }
    });

  /** Takes over a shared cart, either merged with the shopper's own or in its place. */
  takeShared(cartKey: string, canMergeItems: boolean): Promise<CartView> {
    return this.inTurn(() => {
      const cart = this.read();
      const items = canMergeItems ? cart.items : [];
      return this.whileSending(() => this.update({ ...cart, items }, cartKey));
    });
  }

  /** Empties the cart on both sides. Products that are added from now on stay. */
  async clear(): Promise<void> {
    if (!Session.getInstance().isGuest()) return this.clearBy(this.askToClear);
    // On the phone at once. The server hears of it when it can.
    const { storeId } = this;
    const { guestTid, items } = this.read();
    const known = knownOf(this.read());
    this.carts.dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId } });
    // Also what another tab may have told the server.
    const cart = { ...EMPTY_CART, guestTid, known: { ...known, items: [...items, ...known.items] } };
    this.carts.dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId, cart } });
    writeData(FetchCart({ storeId }), emptyView(storeId));
    clearTimeout(this.timer);
    this.follow(true);
  }

  /** Empties the cart once the server has answered the request. */
  clearBy(request: () => Promise<CartView | undefined>): Promise<void> {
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
    const latest = readData(held);
    const view = await this.ask(held.fetch);
    const server = buildLocalCartFromCartView(view, before);
    // If another tab has sent its cart since, the server may not have this guest's address any more, and would
    // price the cart without delivery.
    if (latest?.cartViewData?.updatedAt !== view.cartViewData?.updatedAt) server.guestDetails = undefined;
    // What the server holds for another session of the guest may be a copy from before an order.
    const isPhonesChoice = this.isNewSession() || before.isReplacement;
    this.take(server, isPhonesChoice ? server : { ...knownOf(before), guestDetails: server.guestDetails });
    // If the server's answer lacks the phone's changes, they are sent next. Until then its answer isn't
    // shown, as it would empty the cart on the screen.
    if (!isChanged(this.read())) writeData(held, view);
  }

  private async tell() {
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

  /** Stores, also for the next start, what the server may hold if its answer gets lost. */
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
    const view = await this.ask(async () => {
      let answer: CartView | undefined;
      const send = async () => {
        answer = await change.send();
        return answer;
      };
      await sendChange({ ...change, send });
      // Not the cache's: if the cart was ordered or cleared meanwhile, that says so already.
      return answer;
    });
    // A shared cart that no longer exists replaces nothing.
    if (cartKey && !view.cartViewData) return view;
    this.take(buildLocalCartFromCartView(view, cart), before, view);
    return view;
  }

  private async ask(request: () => Promise<CartView | undefined>): Promise<CartView> {
    const { userId } = Session.getInstance();
    const askedAt = Date.now();
    // Until the answer comes, the server's cart is unknown.
    this.heardAt = NEVER;
    const view = await request();
    if (userId !== Session.getInstance().userId) throw new Error('Another shopper has signed in');
    if (!view) throw new Error('Nobody knows what the server holds');
    this.heardAt = askedAt;
    return view;
  }

  /**
   * Merges the server's cart with the shopper's changes since `base`. `view` is the server's answer to a
   * change.
   */
  private take(server: LocalCart, base: LocalCart, view?: CartView) {
    const { storeId } = this;
    const local = this.read();
    const cart = mergeCarts(base, local, server);
    const isSyncedWithServer = compareLocalCart(cart, server);
    const session = Session.getInstance();
    if (leavesOutNews(cart, base, server)) this.visits.at(-1)?.say(CART_REPLACED, CART_REPLACED_MS);
    if (isSyncedWithServer && view && !view.cartViewData?.appliedCoupon?.applied) this.celebrateNothing();
    const isNothingNew = !isChanged(local) && !local.isReplacement && !this.isNewSession();
    if (isSyncedWithServer && isNothingNew && compareLocalCart(cart, local)) return;

    const { items, addressId, appliedCoupon } = server;
    const known = { items, addressId, appliedCoupon };
    // An account has addresses of its own.
    const guests = session.isGuest() ? { guestTid: session.tid } : { guestDetails: undefined };
    this.carts.dispatch({
      type: 'UPDATE_CART_ACTION',
      payload: { storeId, cart: { ...cart, known, ...guests }, isSyncedWithServer },
    });
  }

  private async whileSending<Result>(send: () => Promise<Result>): Promise<Result> {
    const set = (isSending: boolean) => {
      this.isSending = isSending;
      this.watchers.tell();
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

/** The one `CartSync` of a store. */
export function cartSyncOf(storeId: string): CartSync {
  const sync = syncs.get(storeId) ?? new CartSync(storeId);
  syncs.set(storeId, sync);
  return sync;
}

/** Empties all carts on both sides at once. Products that are added from now on stay. */
export async function clearAllCarts() {
  const quiet = Promise.all([...syncs.values()].map(sync => sync.whenQuiet()));
  const request = quiet.then(() => sendChange(BulkClearCarts()));
  const clearings = Object.keys(LocalCartManager.getInstance().state.carts).map(storeId =>
    cartSyncOf(storeId).clearBy(() => request.then(() => emptyView(storeId))),
  );
  await Promise.all([request, ...clearings]);
}

/** Sends all changes that the server doesn't know yet, such as those made without a network. Never fails. */
export async function settleAllCarts(say: Visit['say']) {
  const { carts } = LocalCartManager.getInstance().state;
  const behind = Object.keys(carts).filter(storeId => cartSyncOf(storeId).isBehind());
  const telling = behind.map(async storeId => {
    const sync = cartSyncOf(storeId);
    const close = sync.open({ say });
    await sync.settle().catch(Logger.recordError);
    close();
  });
  await Promise.all([...telling, ...[...syncs.values()].map(sync => sync.whenQuiet())]);
}
