import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { receiveAnswers, refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { CartSync, cartSyncOf, clearAllCarts, SYNC_DELAY, settleAllCarts } from './CartSync';
import type { ItemChange } from './cartReducer';
import type { LocalCartItem } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';

const STORE = '42';
const carts = LocalCartManager.getInstance();
const change = (item: ItemChange) =>
  carts.dispatch({ type: 'UPDATE_CART_ITEM_ACTION', payload: { storeId: STORE, item } });
const put = (itemId: string) => change({ itemId, increment: true });
const take = (itemId: string) => change({ itemId, increment: false });
const held = () => carts.cartOf(STORE).items.map(({ id, quantity }) => `${quantity} ${id}`);

type Body = { cartItems: LocalCartItem[] };

/** A server with one cart. */
function serveCart(lines: Record<string, number> = {}) {
  const view = () => ({
    cartStatus: 'VALID_CART',
    cartViewData: {
      id: 'c',
      updatedAt: server.updatedAt,
      cartItems: Object.entries(server.lines).map(([id, quantity]) => ({
        item: { id, productType: id === 'e-book' ? 'DIGITAL' : 'PHYSICAL' },
        quantity,
      })),
    },
  });
  const server = {
    lines,
    updatedAt: 1,
    ...serveConsumer({
      'GET /stores/42/cart': view,
      'PUT /stores/42/cart': ({ cartItems }: Body) => {
        server.lines = Object.fromEntries(cartItems.map(({ id, quantity }) => [id, quantity]));
        server.updatedAt += 1;
        return view();
      },
      'POST /carts/clear': () => {
        server.lines = {};
        return {};
      },
    }),
    sent: () => server.asked.filter(request => !request.startsWith('GET')).length,
  };
  return server;
}

const pass = async (milliseconds = SYNC_DELAY) => {
  await jest.advanceTimersByTimeAsync(milliseconds);
};

const say = jest.fn();
let close = () => {};
const open = async (sync = new CartSync(STORE)) => {
  close = sync.open({ say });
  await pass(10);
};

beforeEach(() => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  resetData();
  carts.dispatch({ type: 'BULK_CLEAR_CART_ACTION' });
  jest.spyOn(Session.getInstance(), 'isGuest').mockReturnValue(false);
  say.mockClear();
});
afterEach(async () => {
  close();
  await pass(0);
  jest.useRealTimers();
  await receiveAnswers();
});

it('takes up the server’s cart, and tells a burst of changes in one request', async () => {
  const server = serveCart({ mug: 1 });
  await open();
  expect(held()).toEqual(['1 mug']);
  put('mug');
  put('vase');
  put('vase');
  await pass(SYNC_DELAY - 1);
  expect(server.sent()).toBe(0);
  await pass(1);
  expect(server).toMatchObject({ lines: { mug: 2, vase: 2 } });
  await pass(10 * SYNC_DELAY);
  expect(server.sent()).toBe(1);
});

it('keeps both what the server holds and what is put in before it answers', async () => {
  const server = serveCart({ mug: 3 });
  const { 'GET /stores/42/cart': view } = server.answers;
  server.answers['GET /stores/42/cart'] = new Error('No network');
  await open();
  put('vase');
  await pass();
  expect([held(), server.sent()]).toEqual([['1 vase'], 0]);
  server.answers['GET /stores/42/cart'] = view;
  await pass(10 * SYNC_DELAY);
  expect(server.lines).toEqual({ mug: 3, vase: 1 });
  expect(held()).toEqual(['3 mug', '1 vase']);
});

it('sends what was changed while an answer was on its way', async () => {
  const server = serveCart({ mug: 1 });
  await open();
  const { 'PUT /stores/42/cart': take1 } = server.answers;
  server.answers['PUT /stores/42/cart'] = async (body: Body) => {
    const answer = (take1 as (body: Body) => object)(body);
    await new Promise(resolve => setTimeout(resolve, 500));
    return answer;
  };
  put('mug');
  await pass(SYNC_DELAY + 100);
  put('mug');
  await pass(400);
  expect(held()).toEqual(['3 mug']);
  await pass(2 * SYNC_DELAY);
  expect([held(), server.lines]).toEqual([['3 mug'], { mug: 3 }]);
});

it('tells the last press of a visit, and follows as long as one screen is open', async () => {
  const server = serveCart({ mug: 1 });
  const sync = new CartSync(STORE);
  const closeFirst = sync.open({ say });
  close = sync.open({ say });
  await pass(10);
  closeFirst();
  put('mug');
  await pass();
  expect(server.lines).toEqual({ mug: 2 });

  const { 'PUT /stores/42/cart': answerAtOnce } = server.answers;
  server.answers['PUT /stores/42/cart'] = async (body: Body) => {
    await new Promise(resolve => setTimeout(resolve, 500));
    return (answerAtOnce as (body: Body) => object)(body);
  };
  put('mug');
  await pass(SYNC_DELAY + 100);
  put('mug');
  close();
  await pass(2000);
  expect(server.lines).toEqual({ mug: 4 });

  close = sync.open({ say });
  await pass(10);
  put('mug');
  await pass(SYNC_DELAY + 100);
  put('mug');
  close();
  close = sync.open({ say });
  await pass(3 * SYNC_DELAY);
  expect([held(), server.lines]).toEqual([['6 mug'], { mug: 6 }]);
});

it('tries again without a network or session, and goes back when the server refuses', async () => {
  const server = serveCart({ mug: 1 });
  await open();
  const { 'PUT /stores/42/cart': accept } = server.answers;
  put('vase');
  for (const failure of [new Error('No network'), refusal(401)]) {
    server.answers['PUT /stores/42/cart'] = failure;
    await pass(6 * SYNC_DELAY);
    expect(held()).toEqual(['1 mug', '1 vase']);
  }
  server.answers['PUT /stores/42/cart'] = accept;
  await pass(20 * SYNC_DELAY);
  expect(server.lines).toEqual({ mug: 1, vase: 1 });
  expect(say).not.toHaveBeenCalled();

  server.answers['PUT /stores/42/cart'] = refusal(400);
  put('lamp');
  await pass(5 * SYNC_DELAY);
  expect(held()).toEqual(['1 mug', '1 vase']);
  expect(say).toHaveBeenCalledTimes(1);
});

it('tells on a screen with a bill what a finger has counted once it rests, also after failures', async () => {
  const server = serveCart({ mug: 1 });
  close = new CartSync(STORE).open({ isUrgent: true, say });
  await pass(10);
  for (let presses = 0; presses < 5; presses += 1) {
    put('mug');
    await pass(200);
  }
  await pass(300);
  expect([server.lines, server.sent()]).toEqual([{ mug: 6 }, 1]);

  const { 'PUT /stores/42/cart': accept } = server.answers;
  server.answers['PUT /stores/42/cart'] = new Error('No network');
  put('mug');
  await pass(20 * SYNC_DELAY);
  expect(say).toHaveBeenCalledTimes(1);
  server.answers['PUT /stores/42/cart'] = accept;
  put('mug');
  await pass(500);
  expect(server.lines).toEqual({ mug: 8 });
});

it('never brings back what was taken out, also when the store closes at once', async () => {
  const server = serveCart({ mug: 1 });
  await open();
  take('mug');
  close();
  await pass(10);
  expect(server.lines).toEqual({});
  await open();
  expect(held()).toEqual([]);
});

it('gives nobody the cart of the shopper before', async () => {
  const session = Session.getInstance();
  session.userId = '7';
  const server = serveCart({ mug: 1 });
  const { 'GET /stores/42/cart': view } = server.answers;
  server.answers['GET /stores/42/cart'] = async () => {
    await new Promise(resolve => setTimeout(resolve, 500));
    return (view as () => object)();
  };
  await open();
  close();
  session.userId = '8';
  await pass();
  expect([held(), server.sent()]).toEqual([[], 0]);
});

it('empties nothing by being opened and left', async () => {
  const server = serveCart({ mug: 1 });
  server.answers['GET /stores/42/cart'] = new Error('No network');
  await open();
  close();
  await pass(10 * SYNC_DELAY);
  expect(server).toMatchObject({ lines: { mug: 1 } });
  expect(server.sent()).toBe(0);
});

it('takes a cart for cleared when only the answer was lost', async () => {
  const server = serveCart({ mug: 1 });
  server.answers['POST /carts/clear'] = () => {
    server.lines = {};
    throw new Error('Connection lost');
  };
  await open();
  await cartSyncOf(STORE).clear();
  expect(held()).toEqual([]);
});

/** The server is slow to clear the cart, while the shopper goes on. */
const clearSlowly = async (server: ReturnType<typeof serveCart>, clear: () => Promise<void>) => {
  const { 'POST /carts/clear': accept } = server.answers;
  server.answers['POST /carts/clear'] = async () => {
    await new Promise(resolve => setTimeout(resolve, 500));
    return (accept as () => object)();
  };
  const clearing = clear();
  await pass(100);
  put('vase');
  await pass(5 * SYNC_DELAY);
  await clearing;
};

it.each([
  ['a cart', () => cartSyncOf(STORE).clear()],
  ['all carts', clearAllCarts],
])('takes out only what lay there when %s was cleared', async (_, clear) => {
  const server = serveCart({ mug: 1 });
  close = cartSyncOf(STORE).open({ say });
  await pass(10);
  await clearSlowly(server, clear);
  expect([held(), server.lines]).toEqual([['1 vase'], { vase: 1 }]);
});

it('takes out what was ordered, and keeps what the server has heard of since', async () => {
  const server = serveCart({ mug: 1 });
  await open();
  const cleared = carts.cartOf(STORE);
  server.lines = {};
  put('vase');
  await pass();
  carts.dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId: STORE, cleared } });
  expect(held()).toEqual(['1 vase']);
  await pass(10 * SYNC_DELAY);
  expect([held(), server.lines]).toEqual([['1 vase'], { vase: 1 }]);
});

it('never brings back what a guest has taken out', async () => {
  jest.spyOn(Session.getInstance(), 'isGuest').mockReturnValue(true);
  const server = serveCart({ mug: 1, vase: 1 });
  await open();
  take('mug');
  take('vase');
  await pass();
  expect(server.lines).toEqual({});
});

it('clears a guest’s cart at once, and tells the server when it can', async () => {
  jest.spyOn(Session.getInstance(), 'isGuest').mockReturnValue(true);
  const server = serveCart();
  const sync = new CartSync(STORE);
  await open(sync);
  put('mug');
  await pass();
  expect(server.lines).toEqual({ mug: 1 });
  const { 'POST /carts/clear': accept } = server.answers;
  server.answers['POST /carts/clear'] = refusal(500);
  await sync.clear();
  expect(held()).toEqual([]);
  await pass(10 * SYNC_DELAY);
  server.answers['POST /carts/clear'] = accept;
  await pass(20 * SYNC_DELAY);
  expect([held(), server.lines]).toEqual([[], {}]);
});

it('keeps ordered goods from returning with the cart of a guest’s earlier session', async () => {
  jest.spyOn(Session.getInstance(), 'isGuest').mockReturnValue(true);
  const server = serveCart({ mug: 1 });
  carts.dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId: STORE } });
  Session.getInstance().tid = 'earlier';
  await settleAllCarts(say);
  expect([held(), server.lines]).toEqual([[], {}]);
});

it.each([
  { name: 'beside the account’s', chosen: 'mug', merged: { vase: 2, mug: 1 }, said: 0 },
  {
    name: 'in place of one of another kind, and says so',
    chosen: 'e-book',
    merged: { 'e-book': 1 },
    said: 1,
  },
])('after a login puts the guest’s cart $name', async ({ chosen, merged, said }) => {
  const isGuest = jest.spyOn(Session.getInstance(), 'isGuest').mockReturnValue(true);
  const server = serveCart();
  const sync = new CartSync(STORE);
  await open(sync);
  put(chosen);
  await pass();
  isGuest.mockReturnValue(false);
  server.lines = { vase: 2 };
  await sync.putOn({ userDetails: { name: 'Meera', email: '' } });
  expect(server.lines).toEqual(merged);
  expect(say).toHaveBeenCalledTimes(said);
});

it('puts an order made again in place of what the server holds', async () => {
  const server = serveCart({ mug: 1, vase: 2 });
  const items = [{ id: 'mug', quantity: 3 }];
  carts.dispatch({
    type: 'UPDATE_CART_ACTION',
    payload: { storeId: STORE, cart: { items, isReplacement: true } },
  });
  await open();
  await pass(2 * SYNC_DELAY);
  expect([held(), server.lines]).toEqual([['3 mug'], { mug: 3 }]);
});

it('keeps what another phone puts in between two changes', async () => {
  const server = serveCart({ mug: 1 });
  await open();
  for (const id of ['vase', 'lamp', 'bowl']) {
    put('mug');
    await pass();
    server.lines = { ...server.lines, [id]: 1 };
  }
  put('mug');
  await pass();
  expect(server.lines).toEqual({ mug: 5, vase: 1, lamp: 1, bowl: 1 });
});

it('keeps the shopper’s cart when a shared one is no more', async () => {
  const server = serveCart({ mug: 1 });
  close = cartSyncOf(STORE).open({ say });
  await pass(10);
  server.answers['PUT /stores/42/cart'] = { cartStatus: 'CUSTOM_CART_NOT_FOUND' };
  const view = await cartSyncOf(STORE).takeShared('gone', false);
  expect([view.cartStatus, held()]).toEqual(['CUSTOM_CART_NOT_FOUND', ['1 mug']]);
});

it('takes back a coupon that is said to have failed, also when only the answer was lost', async () => {
  let appliedCoupon: string | undefined;
  const view = () => ({
    cartViewData: {
      cartItems: [{ item: { id: 'mug' }, quantity: 1 }],
      appliedCoupon: appliedCoupon && { code: appliedCoupon },
    },
  });
  const { answers } = serveConsumer({ 'GET /stores/42/cart': view });
  const sync = cartSyncOf(STORE);
  close = sync.open({ isUrgent: true, say });
  await pass(10);
  answers['PUT /stores/42/cart'] = (body: { appliedCoupon?: string }) => {
    ({ appliedCoupon } = body);
    return appliedCoupon ? new Error('No network') : view();
  };
  const cart = carts.cartOf(STORE);
  carts.dispatch({
    type: 'UPDATE_CART_ACTION',
    payload: { storeId: STORE, cart: { ...cart, appliedCoupon: 'TEN' } },
  });
  await expect(sync.tellAgain()).rejects.toThrow();
  await pass(20 * SYNC_DELAY);
  expect([appliedCoupon, carts.cartOf(STORE).appliedCoupon]).toEqual([undefined, undefined]);
});

it('tells the server where a guest’s cart goes, again after a new session or another tab’s cart', async () => {
  const session = Session.getInstance();
  jest.spyOn(session, 'isGuest').mockReturnValue(true);
  const server = serveCart({ mug: 1 });
  const { answers } = server;
  const update = jest.fn(answers['PUT /stores/42/cart'] as (body: Body) => object);
  answers['PUT /stores/42/cart'] = update;
  const guestDetails = { address: '12th Main' };
  const cart = { items: [{ id: 'mug', quantity: 1 }], guestDetails };
  carts.dispatch({
    type: 'UPDATE_CART_ACTION',
    payload: { storeId: STORE, cart, isSyncedWithServer: true },
  });
  const sync = new CartSync(STORE);
  for (const [times, tid] of ['first', 'second', 'second'].entries()) {
    session.tid = tid;
    server.updatedAt += 1;
    for (let visits = 0; visits < 2; visits += 1) {
      await open(sync);
      await pass(2 * SYNC_DELAY);
      close();
    }
    expect(update).toHaveBeenCalledTimes(times + 1);
  }
  expect(update).toHaveBeenCalledWith(expect.objectContaining({ guestUserDetails: guestDetails }));
});
