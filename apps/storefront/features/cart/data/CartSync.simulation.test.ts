import { nextTick } from 'node:process';
import { createListeners } from '@platform/createListeners';
import { isSame } from '@platform/isSame';
import type { ApiRequest } from '@storefront/shell/api/ApiClient';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { CartSync } from './CartSync';
import type { ItemChange } from './cartReducer';
import type { LocalCart } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';

/* A simulation: one shopper, two phones, one server. She changes her cart on either phone, while answers come
   late, twice or never, and apps end at any moment. Often a phone doesn't know her yet: as a guest she also
   clears or orders her cart, under one `tid` after the other, and then logs in. Some of the phones are two tabs
   of one browser, which share storage and session. In the end all three must hold the same cart, with her last
   choices. A failure names its seed, and with `SEED=17 npm run unit -- CartSync.simulation` tells its events. */
const RUNS = 2000;
const ONLY = Number(process.env.SEED);

const SECOND = 1000;
const carts = LocalCartManager.getInstance();

type Line = { id: string; quantity: number };
type Lines = Record<string, number>;

/** A random generator that gives the same numbers on every machine. */
function randomOf(seed: number) {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    chance: (share: number) => next() < share,
    upTo: (most: number) => next() * most,
    oneOf: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)],
  };
}

const ACCOUNT = 'account';

class Phone {
  /** Whose cart the server gives it: the account's, or that of a guest's `tid`. */
  owner = ACCOUNT;
  /**
   * Each start of the app gets a store id of its own, so that pending work of an ended app reaches nobody.
   */
  storeId = '';
  sync = new CartSync('');
  leave: (() => void) | undefined;
  isOnline = true;
  /** The lines in the server's last answer. */
  heard: Lines = {};
  /** Whether the phone has asked the server since it last sent a change. */
  hasAsked = false;
  /** Lines that were sent without an answer. */
  unheard = new Set<string>();

  constructor(
    readonly name: string,
    /** The offset of the phone's clock, in milliseconds. */
    readonly offset: number,
  ) {}

  isGuest = () => this.owner !== ACCOUNT;

  /** Whether it has a choice for this line that the server may not have yet. */
  isAhead = (id: string) => this.unheard.has(id) || this.lines[id] !== this.heard[id];

  get lines(): Lines {
    return Object.fromEntries(carts.cartOf(this.storeId).items.map(({ id, quantity }) => [id, quantity]));
  }
}

class World {
  private now = 1_800_000_000 * SECOND;
  private readonly events = new Map<number, { at: number; phone: Phone; run: () => void }>();
  private ids = 0;
  private starts = 0;
  private readonly random: ReturnType<typeof randomOf>;
  private readonly phones = [new Phone('old', 0), new Phone('new', 5 * 60 * SECOND)];
  /** The phone whose work runs now. */
  phone = this.phones[0] as Phone;
  private readonly servers: Record<string, Lines> = {};
  private isCalm = false;
  /** What two tabs of one browser have stored last; undefined for two phones. */
  private shared: { cart?: LocalCart; by?: Phone } | undefined;
  /** The shopper's last choice for each line. */
  readonly wanted: Lines = {};
  /**
   * Lines without a right result: she changed them on a phone that didn't yet show her changes on the other
   * one, or both phones wrote at the same moment, and the server keeps no history. A phone must never
   * overwrite such a line without asking the server first.
   */
  readonly open = new Set<string>();
  readonly story: string[] = [];

  constructor(private readonly seed: number) {
    this.random = randomOf(seed);
  }

  private tell(what: string, lines?: Lines) {
    if (!ONLY) return;
    const time = ((this.now % 1e6) / SECOND).toFixed(1);
    this.story.push(`${time} ${this.phone.name}: ${what} ${lines ? JSON.stringify(lines) : ''}`);
  }

  readonly setTimeout = (run: () => void, delay = 0) => {
    this.ids += 1;
    this.events.set(this.ids, { at: this.now + Math.max(0, delay), phone: this.phone, run });
    return this.ids;
  };
  readonly clearTimeout = (id: number) => void this.events.delete(id);
  readonly date = () => this.now + this.phone.offset;

  private async pass(milliseconds: number) {
    const end = this.now + milliseconds;
    for (;;) {
      let id = 0;
      this.events.forEach(({ at }, other) => {
        if (!id || at < (this.events.get(id)?.at ?? 0)) id = other;
      });
      const next = this.events.get(id);
      if (!next || next.at > end) break;
      this.events.delete(id);
      this.now = Math.max(this.now, next.at);
      this.phone = next.phone;
      next.run();
      // Waits until all promises have settled.
      await new Promise<void>(resolve => nextTick(resolve));
    }
    this.now = end;
  }

  private wait = (delay: number) => new Promise<void>(resolve => this.setTimeout(resolve, delay));

  readonly send = async (method: 'GET' | 'PUT' | 'POST', { endpoint, queryParams, body }: ApiRequest) => {
    const { phone, random } = this;
    const isDead = () => !endpoint.includes(`/${phone.storeId}/`) && queryParams?.storeId !== phone.storeId;
    const isCut = () => !phone.isOnline || (!this.isCalm && random.chance(0.1));
    await this.wait(random.upTo(100));
    if (isDead()) return new Promise(() => {});
    if (isCut()) {
      this.tell(`${method} doesn't arrive`);
      await this.wait(random.upTo(5 * SECOND));
      throw new Error('No network');
    }
    const { owner } = phone;
    const items = method === 'PUT' ? (body as { cartItems: Line[] }).cartItems : [];
    if (method !== 'GET') this.write(phone, owner, items);
    const held = { ...this.servers[owner] };
    this.tell(`${method} leaves`, held);
    const told = method === 'GET' ? [] : Object.keys({ ...held, ...phone.heard });
    for (const id of told) if (held[id] !== phone.heard[id]) phone.unheard.add(id);

    await this.wait(random.upTo(this.isCalm || random.chance(0.8) ? 300 : 20 * SECOND));
    if (isDead()) return new Promise(() => {});
    if (isCut()) {
      this.tell('the answer is lost');
      throw new Error('No network');
    }
    if (method !== 'GET' && random.chance(0.05)) {
      this.tell('the request comes a second time');
      phone.hasAsked = true;
      this.write(phone, owner, items);
    }
    if (owner === phone.owner) phone.heard = held;
    phone.hasAsked = method === 'GET';
    phone.unheard.clear();
    const cartItems = Object.entries(held).map(([id, quantity]) => ({ item: { id }, quantity }));
    return { statusCode: 0, data: { cartStatus: 'VALID_CART', cartViewData: { id: 'c', cartItems } } };
  };

  private write(phone: Phone, owner: string, items: readonly Line[]) {
    const next = Object.fromEntries(items.map(({ id, quantity }) => [id, quantity]));
    const { hasAsked } = phone;
    phone.hasAsked = false;
    const server = this.servers[owner] ?? {};
    for (const id of Object.keys({ ...server, ...phone.heard }))
      if (hasAsked && server[id] !== phone.heard[id] && server[id] !== next[id] && !phone.unheard.has(id))
        this.open.add(id);
    this.servers[owner] = next;
  }

  readonly save = () => {
    const { phone, shared } = this;
    if (shared) Object.assign(shared, { cart: carts.cartOf(phone.storeId), by: phone });
  };

  /**
   * A tab that is loaded anew has the cart of the one that stored it last. It loses choices of its own that the
   * server hasn't heard.
   */
  private takeStored(phone: Phone, by = phone) {
    if (by === phone) return;
    const server = this.servers[phone.owner] ?? {};
    for (const [id, quantity] of Object.entries(this.wanted))
      if ((phone.lines[id] ?? 0) === quantity && (server[id] ?? 0) !== quantity) this.open.add(id);
    Object.assign(phone, { heard: by.heard, unheard: new Set(by.unheard) });
  }

  private start(phone: Phone) {
    const { [phone.storeId]: own, ...others } = carts.state.carts;
    const cart = this.shared ? this.shared.cart : own;
    if (this.shared) this.takeStored(phone, this.shared.by);
    this.starts += 1;
    phone.storeId = `${this.seed}-${this.starts}`;
    phone.sync = new CartSync(phone.storeId);
    const stored = cart && { [phone.storeId]: JSON.parse(JSON.stringify(cart)) };
    carts.state = { ...carts.state, carts: { ...others, ...stored } };
    // The ended app's cart is gone by now, so it can't send anything more.
    phone.leave?.();
    phone.leave = undefined;
  }

  private enter(phone: Phone) {
    this.phone = phone;
    const isUrgent = this.random.chance(0.3);
    phone.leave ??= phone.sync.open({ isUrgent, say() {} });
  }

  private change(phone: Phone) {
    const { random } = this;
    const shown = Object.keys(phone.lines);
    const old = random.chance(0.6) ? random.oneOf(shown) : undefined;
    const id = old ?? `p${Object.keys(this.wanted).length}`;
    const item: ItemChange = random.chance(0.5)
      ? { itemId: id, increment: true }
      : { itemId: id, increment: !old, quantity: old ? 0 : 2 };
    if (old) this.choose(phone, old);
    carts.dispatch({ type: 'UPDATE_CART_ITEM_ACTION', payload: { storeId: phone.storeId, item } });
    this.wanted[id] = phone.lines[id] ?? 0;
    this.tell(`${id} is now ${this.wanted[id]}`);
  }

  /** Notes whether she knows her changes on the other phone, as this one shows them. */
  private choose(phone: Phone, id: string) {
    const other = this.phones.find(one => one !== phone);
    // The other tab took this line from the storage, and was the first to tell the server.
    const isTold = id in (this.servers[phone.owner] ?? {}) && !(id in phone.heard || phone.unheard.has(id));
    if (this.wanted[id] !== phone.lines[id] || other?.isAhead(id) || isTold) this.open.add(id);
  }

  private startAsGuest(phone: Phone) {
    this.start(phone);
    this.belongTo(phone, `${phone.name} phone's ${this.random.oneOf(['first', 'second'])} guest`);
  }

  private belongTo(phone: Phone, owner: string) {
    this.tell(`belongs to the ${owner}`);
    phone.owner = owner;
    phone.heard = {};
    phone.unheard.clear();
  }

  /** Clears a guest's cart, or orders it, which empties the server's of that moment, too. */
  private empty(phone: Phone) {
    const isOrder = this.random.chance(0.5);
    // The app orders only what the server holds.
    if (isOrder && !isSame(phone.lines, this.servers[phone.owner])) return;
    for (const id of Object.keys(phone.lines)) {
      this.choose(phone, id);
      this.wanted[id] = 0;
    }
    if (!isOrder) {
      this.tell('clears the cart');
      phone.sync.clear();
    } else {
      this.tell('orders the cart');
      this.servers[phone.owner] = {};
      carts.dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId: phone.storeId } });
    }
  }

  private async act() {
    const { random } = this;
    const phone = random.oneOf(this.phones) as Phone;
    for (let left = 1 + random.upTo(5); left > 0; left -= 1) {
      this.phone = phone;
      if (random.chance(0.1)) phone.isOnline = !phone.isOnline;
      const fate = random.upTo(1);
      if (fate < 0.15) {
        this.tell('the app ends');
        this.start(phone);
      } else if (fate < 0.3 && phone.leave) {
        this.tell('leaves the store');
        phone.leave();
        phone.leave = undefined;
      }
      if (phone.isGuest() && !this.shared) {
        if (random.chance(0.2)) this.startAsGuest(phone);
        if (random.chance(0.1)) this.belongTo(phone, ACCOUNT);
      }
      this.enter(phone);
      if (random.chance(0.7)) this.change(phone);
      if (phone.isGuest() && random.chance(0.1)) this.empty(phone);
      await this.pass(random.upTo(random.chance(0.5) ? 500 : 8 * SECOND));
    }
    await this.pass(random.upTo(60 * SECOND));
  }

  /** Twice, as the second phone gets what the first still had to send, and then the other way round. */
  private async agree() {
    for (const phone of [...this.phones, ...this.phones]) {
      phone.isOnline = true;
      this.phone = phone;
      this.start(phone);
      this.enter(phone);
      await this.pass(60 * SECOND);
    }
  }

  async live() {
    if (this.random.chance(0.3)) this.shared = {};
    this.isCalm = true;
    for (const phone of this.phones) {
      this.phone = phone;
      if (this.shared) this.belongTo(phone, 'guest of both tabs');
      else if (this.random.chance(0.3)) this.startAsGuest(phone);
      if (!phone.storeId) this.start(phone);
      // A tab opens with the store's page.
      if (this.shared) this.enter(phone);
    }
    await this.pass(SECOND);
    this.isCalm = false;
    for (let left = 3 + this.random.upTo(6); left > 0; left -= 1) await this.act();

    this.isCalm = true;
    // Tabs agree before the login, as both bring their cart along.
    if (this.shared) await this.agree();
    this.shared = undefined;
    for (const phone of this.phones) if (phone.isGuest()) this.belongTo(phone, ACCOUNT);
    await this.agree();
    return [this.servers[ACCOUNT], ...this.phones.map(({ lines }) => lines)];
  }
}

it('ends in agreement, with all that the shopper chose', async () => {
  // Plain functions, as mocks would remember every call.
  const session = Session.getInstance();
  let world = new World(0);
  Object.assign(session, { isGuest: () => world.phone.isGuest() });
  Object.defineProperty(session, 'tid', { get: () => world.phone.owner });
  Object.defineProperty(session, 'userId', { get: () => (world.phone.isGuest() ? '0' : '1') });
  Object.assign(Logger, { recordError() {} });
  // The simulation itself hands the carts to the next start.
  Object.assign(carts, { save: () => world.save() });
  const real = { setTimeout, clearTimeout, now: Date.now };
  const api = getApiClient();
  let chosen = 0;
  let open = 0;
  try {
    for (let seed = ONLY || 1; seed <= (ONLY || RUNS); seed += 1) {
      world = new World(seed);

      Object.assign(globalThis, { setTimeout: world.setTimeout, clearTimeout: world.clearTimeout });
      Date.now = world.date;
      Object.assign(api, {
        get: (request: ApiRequest) => world.send('GET', request),
        put: (request: ApiRequest) => world.send('PUT', request),
        post: (request: ApiRequest) => world.send('POST', request),
      });
      resetData();
      // Without those of apps that have ended.
      const listeners = createListeners();
      Object.assign(carts, { listeners, subscribe: listeners.subscribe });
      carts.dispatch({ type: 'BULK_CLEAR_CART_ACTION' });

      const [server = {}, ...phones] = await world.live();
      const { wanted, story } = world;
      const isLost = (id: string) => !world.open.has(id) && (server[id] ?? 0) !== wanted[id];
      const wrong = [
        ...Object.keys(wanted).filter(isLost),
        ...phones.filter(lines => !isSame(lines, server)),
      ];
      if (wrong.length)
        throw new Error(
          `SEED=${seed} ${JSON.stringify({ wrong, server, phones, wanted })}\n${story.join('\n')}`,
        );
      chosen += Object.keys(wanted).length;
      open += world.open.size;
    }
  } finally {
    Object.assign(globalThis, { setTimeout: real.setTimeout, clearTimeout: real.clearTimeout });
    Date.now = real.now;
  }
  // With more open lines the runs would prove little.
  expect(ONLY || open / chosen < 0.1).toBeTruthy();
});
