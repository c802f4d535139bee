import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { createApp } from './app.ts';

const app = createApp();

type Call = { method?: string; world?: string; headers?: Record<string, string>; body?: object };

const call = (path: string, { method, world = 'tests', headers, body }: Call = {}) =>
  app.request(path, {
    method,
    headers: { 'x-preview-world': world, 'content-type': 'application/json', ...headers },
    body: body && JSON.stringify(body),
  });

const ask = async (path: string, options?: Call) => (await call(`/consumer/api/${path}`, options)).json();

const meera = { tid: 'a', token: 'token-meera' };
const arjun = { tid: 'b', token: 'token-arjun' };

beforeEach(() => call('/preview/reset', { method: 'POST' }));

describe('the consumer service', () => {
  it('shows all widgets on the home of a shopper who knows her stores', async () => {
    const { data } = await ask('v1/home?visited=1201', { headers: meera });
    const stacked = data.widgets.flatMap(
      (widget: { data?: { widgets?: object[] } }) => widget.data?.widgets ?? [],
    );
    const types = new Set(
      [...data.widgets, ...stacked].flatMap(({ type, context }) => [
        context?.subType === 'RECENT_ORDERS' ? 'TRACK_WIDGET' : type,
      ]),
    );
    types.delete(undefined);
    assert.equal(types.size, 20);
    assert.equal(new Set(data.widgets.map(({ id }: { id: string }) => id)).size, data.widgets.length);
  });

  it('ends the paging of the grid', async () => {
    const seen: string[] = [];
    let cursor: string | undefined = '0';
    while (cursor && seen.length < 100) {
      const { data } = await ask(`v1/home/widgets/data/fresh-stores?lastPageCursor=${cursor}`);
      seen.push(...data.cards.map(({ storeId }: { storeId: string }) => storeId));
      cursor = data.metadata.nextPageCursor;
    }
    assert.equal(seen.length, 12);
    assert.equal(new Set(seen).size, 12);
  });

  it('keeps follows apart by shopper and by world', async () => {
    const before = await ask('v1/stores/1407/follow-status', { headers: arjun });
    const { data } = await ask('v2/stores/1407/follow', { method: 'POST', headers: arjun });
    const after = await ask('v1/stores/1407/follow-status', { headers: arjun });
    const elsewhere = await ask('v1/stores/1407/follow-status', { headers: arjun, world: 'other' });
    assert.deepEqual([before.data, after.data, elsewhere.data], [false, true, false]);
    assert.equal(data.storeFollowersCount, 25603);
    assert.equal((await ask('v2/stores/1901/follow', { method: 'POST', headers: arjun })).statusCode, 410);
    assert.equal((await ask('v2/stores/1407/follow', { method: 'POST' })).statusCode, 401);
  });

  it('signs a new number up and in, with the right code only', async () => {
    const mobile = '9000000001';
    assert.equal((await ask(`v1/auth/login-check?mobile=${mobile}`)).data.registered, false);
    const signUp = (name: string) =>
      ask('v1/auth/signup', { method: 'POST', body: { mobile, name, email: 'nila@example.com' } });
    await signUp('Nla');
    // Until the code is confirmed, the details can be corrected.
    assert.equal((await signUp('Nila')).statusCode, 0);

    const { tid } = await ask(`v1/auth/sms-otp?mobile=${mobile}`);
    const verify = (otp: string) =>
      ask(`v1/auth/verify-otp?otp=${otp}`, { method: 'POST', headers: { tid } });
    assert.equal((await verify('000000')).statusCode, 400);
    const { data } = await verify('123456');
    assert.equal(data.name, 'Nila');
    assert.equal(
      (await ask('v1/user/profile', { headers: { tid, token: data.token } })).data.customer_id,
      data.customer_id,
    );
    assert.equal((await signUp('Somebody')).statusCode, 409);
  });
});

it('offers appointments from 10 to 18 on the shopper’s clock', async () => {
  const slots = async (zone: string, midnight: string) => {
    const date = Date.parse(midnight) / 1000;
    const headers = { 'x-preview-zone': zone };
    // The day can also be asked for by the time that was booked.
    const answers = [date, date + 11 * 3600].map(at =>
      ask(`v1/stores/1911/appointments/available-slots?productId=191110&date=${at}`, { headers }),
    );
    return (await Promise.all(answers)).map(({ data }) => (data.dateSlots[0].slots[0].start - date) / 3600);
  };
  assert.deepEqual(await slots('Asia/Kolkata', '2099-05-04T00:00+05:30'), [10, 10]);
  assert.deepEqual(await slots('America/Los_Angeles', '2099-05-04T00:00-07:00'), [10, 10]);
});

it('gives a shopper whose session has ended another one at the next login', async () => {
  await call('/preview/end-sessions', { method: 'POST' });
  assert.equal((await ask('v2/orders', { headers: meera })).statusCode, 401);
  const token = await (await call('/preview/token?mobile=9876543210')).json();
  assert.equal((await ask('v2/orders', { headers: { token } })).statusCode, 0);
});

describe('orders', () => {
  const kavita = { tid: 'c', token: 'token-kavita' };
  const post = (path: string, headers: Record<string, string>, body: object = {}) =>
    ask(`v1/orders/${path}`, { method: 'POST', headers, body });

  it('lists every order of a shopper once, page by page', async () => {
    const seen: string[] = [];
    let cursor = '';
    do {
      const { data } = await ask(`v2/orders?cursor=${cursor}&pageSize=25`, { headers: kavita });
      seen.push(...data.orders.map(({ id }: { id: string }) => id));
      cursor = data.cursor;
    } while (cursor);
    assert.ok(seen.length > 50);
    assert.equal(new Set(seen).size, seen.length);
  });

  it('shows an order to its shopper and to who has its key', async () => {
    const read = async (path: string, headers: Record<string, string>) =>
      (await ask(`v1/orders/${path}`, { headers })).statusCode;
    assert.equal(await read('730412/details', meera), 0);
    assert.equal(await read('730412/details', arjun), 404);
    assert.equal(await read('710001/details', arjun), 404);
    assert.equal(await read('710001/details?orderKey=key-710001', { tid: 'guest' }), 0);
  });

  it('makes an order of the cart, and confirms it once it is paid', async () => {
    const cart = { cartItems: [{ id: '100101', quantity: 2 }] };
    const { data } = await ask('v1/stores/1001/cart', { method: 'PUT', headers: arjun, body: cart });
    const { billTotal } = data.cartViewData.bill;
    const early = await post('stores/1001', arjun, { totalBillAmount: billTotal - 1 });
    assert.equal(early.data.checkoutStatus, 'BILL_PRICE_INCREASED');
    const { data: made } = await post('stores/1001', arjun, { totalBillAmount: billTotal });
    assert.equal(made.orderDetails.status, 'INITIATED');
    assert.equal((await post(`${made.orderDetails.id}/confirm`, arjun)).statusCode, 409);
  });

  it('asks for what the delivery to the chosen address costs, too', async () => {
    const cart = { cartItems: [{ id: '110202', quantity: 1 }] };
    await ask('v1/stores/1102/cart', { method: 'PUT', headers: meera, body: cart });
    const price = async (addressId: string) => {
      const path = `v1/payments/get-methods?storeId=1102&addressId=${addressId}`;
      return (await ask(path, { headers: meera })).data.paymentAmount;
    };
    assert.equal(await price('501'), (await price('')) + 45);
  });

  it('orders only what is on the cart’s bill', async () => {
    const order = async (...ids: string[]) => {
      const cart = { cartItems: ids.map(id => ({ id, quantity: 1 })) };
      await ask('v1/stores/1930/cart', { method: 'PUT', headers: arjun, body: cart });
      return (await post('stores/1930', arjun)).data?.orderDetails;
    };
    const [GOOD, SOLD_OUT, CHANGED] = ['193001', '193002', '193003'] as const;
    const { items, bill } = await order(GOOD, SOLD_OUT, CHANGED);
    assert.deepEqual([items.length, items[0].item.id, bill.itemTotal], [1, GOOD, 199.9]);
    assert.equal(await order(CHANGED), undefined);
  });

  it('holds no payment for made that the bank leaves pending', async () => {
    const body = { paymentDetails: { paymentMethod: 'NETBANKING' }, redirectUrl: '' };
    const { data } = await post('720499/payment', kavita, body);
    const { orderToken: order_token } = data.thirdPartyPaymentInfo;
    const asked = { order_token, payment_method: { netbanking: {} } };
    const { cf_payment_id } = await (
      await call('/gateway/pg/orders/pay', { method: 'POST', body: asked })
    ).json();
    const choose = (outcome: string) =>
      call(`/gateway/payments/${cf_payment_id}/${outcome}`, { method: 'POST' });
    await choose('pending');
    assert.equal((await post('720499/confirm', kavita)).statusCode, 409);
    await choose('paid');
    assert.equal((await post('720499/confirm', kavita)).data.status, 'PENDING');
  });

  it('takes a coupon off an order’s sum', async () => {
    const cart = { cartItems: [{ id: '100101', quantity: 2 }], appliedCoupon: 'FIRSTFIRE' };
    await ask('v1/stores/1001/cart', { method: 'PUT', headers: arjun, body: cart });
    const { data } = await post('stores/1001', arjun);
    const { itemTotal, itemDiscount, couponDiscount, finalItemTotal } = data.orderDetails.bill;
    assert.ok(couponDiscount > 0);
    assert.equal(finalItemTotal, itemTotal - itemDiscount - couponDiscount);
  });

  it('cancels only what the seller has not confirmed', async () => {
    const { data } = await ask('v2/orders?pageSize=60', { headers: kavita });
    const idOf = (status: string) =>
      data.orders.find((order: { status: string }) => order.status === status).id;
    assert.equal((await post(`${idOf('ACCEPTED')}/cancel`, kavita)).statusCode, 409);
    assert.equal((await post(`${idOf('PENDING')}/cancel`, kavita)).data.status, 'CANCELLED_USER');
  });
});

describe('faults on demand', () => {
  const set = (fault: object) => call('/preview/faults', { method: 'POST', body: fault });

  it('hits as often as asked, in its own world', async () => {
    await set({ path: '/config', kind: 'bodyStatus', value: 429, times: 1 });
    assert.equal((await ask('v1/config', { world: 'other' })).statusCode, 0);
    assert.equal((await ask('v1/config')).statusCode, 429);
    assert.equal((await ask('v1/config')).statusCode, 0);
  });

  it('loses the answer after the service has acted, or before', async () => {
    const follow = () => ask('v2/stores/1407/follow', { method: 'POST', headers: arjun });
    const isFollowing = async () => (await ask('v1/stores/1407/follow-status', { headers: arjun })).data;
    await set({ path: '/follow', kind: 'refuse', times: 1 });
    await assert.rejects(follow);
    assert.equal(await isFollowing(), false);
    await set({ path: '/follow', kind: 'drop', times: 1 });
    await assert.rejects(follow);
    assert.equal(await isFollowing(), true);
  });
});

describe('media', () => {
  it('takes a file once, by its signed address, and shows it under its id', async () => {
    const announced = { contentType: 'image/png', contentLength: 3 };
    const { data } = await (
      await call('/seller/api/v1/media/generate-signed-url', { method: 'POST', body: announced })
    ).json();
    const put = (type: string) =>
      app.request(new URL(data.url).pathname, {
        method: 'PUT',
        headers: { 'content-type': type },
        body: 'abc',
      });
    assert.deepEqual(
      [(await put('text/html')).status, (await put('image/png')).status, (await put('image/png')).status],
      [403, 200, 403],
    );
    assert.equal(await (await call(`/media/kivo/image/upload/w_40,f_auto/${data.mediaId}`)).text(), 'abc');
  });

  it('draws at the asked size and plays by ranges', async () => {
    const picture = await (
      await call('/media/kivo/image/upload/w_96,h_48,c_fit/f_webp/v12/IMAGE/kiln-and-co/mug-1')
    ).text();
    assert.match(picture, /^<svg[^>]+width="96" height="48"/);
    const clip = await call('/media/kivo/video/upload/VIDEO/kiln-and-co/potter.mp4', {
      headers: { range: 'bytes=10-19' },
    });
    assert.equal(clip.status, 206);
    assert.equal((await clip.arrayBuffer()).byteLength, 10);
  });
});
