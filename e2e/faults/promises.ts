import type { Page, Request } from 'playwright';
import type { Ordered } from '../../services/preview/ordered.ts';
import { notePresses } from './look.ts';

type Line = { id: string; variantId?: string; quantity: number };
type ServersCart = {
  data: {
    cartViewData?: { cartItems: { item: { id: string; variantId?: string }; quantity: number }[] };
  };
};

const AGREES = /\/orders\/(stores\/\d+|\d+\/payment)$/;
const AGREES_TO_BOOK = /^(createOrder|cartPaymentLink|cancelBooking|redeemDeal)$/;

/** Whether the app sends this request because the shopper has agreed to something. */
export function isAgreement(request: Request) {
  const { pathname } = new URL(request.url());
  if (request.method() !== 'POST') return false;
  return pathname === '/graphql'
    ? AGREES_TO_BOOK.test(request.postDataJSON()?.operationName)
    : AGREES.test(pathname);
}

const CART = /\/consumer\/api\/v1\/stores\/(\d+)\/cart$/;

const rupees = (words: string) =>
  [...words.matchAll(/₹\s*([\d,]+(?:\.\d+)?)/g)].map(([, sum = '']) => Number(sum.replaceAll(',', '')));

/** Records what the app promises during a journey, to compare it with the services' data. */
export async function keepPromises(page: Page, services: string, world: string) {
  /** The headers of the latest request, which belong to the phone's current user. */
  let headers: Record<string, string> = {};
  /** The texts on the screen at each press. */
  const pages: string[] = [];
  /** The presses with which the shopper agreed to something, as positions in `pages`. */
  const agreed = new Set<number>();
  const stores = new Set<string>();
  let mostOrders = 1;
  await notePresses(page, pages);

  function hear(request: Request) {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith('/consumer/')) headers = request.headers();
    const [, store] = CART.exec(pathname) ?? [];
    if (store) stores.add(store);
    if (isAgreement(request)) agreed.add(pages.length - 1);
  }

  async function ask<Data>(path: string): Promise<Data> {
    const { tid = '', token = '' } = headers;
    return (await fetch(services + path, { headers: { 'x-preview-world': world, tid, token } })).json();
  }

  const readOrders = () => ask<Ordered[]>('/preview/ordered');

  /** What the shopper hadn't read about this order at that press. */
  function unread({ seller, amount, onPage, inCart }: Ordered, press: number) {
    const front = pages[press] ?? '';
    const cart = pages.slice(0, press).findLast(one => one.includes('Bill Details') && one.includes(seller));
    return [
      ...(amount && !rupees(front).includes(amount) ? [`₹${amount}`] : []),
      ...onPage.filter(text => !front.includes(text)),
      ...inCart.filter(text => !`${front} ${cart}`.includes(text)),
    ];
  }

  /** Each order is what the page said where the shopper agreed to it, and was made and charged once. */
  async function compareOrders() {
    const orders = await readOrders();
    const charges = await ask<{ orderId: string }[]>('/preview/charges');
    if (orders.length > mostOrders) return `ordered ${orders.length} times`;
    if (charges.length > new Set(charges.map(({ orderId }) => orderId)).size) {
      return `charged ${charges.length} times`;
    }
    for (const order of orders) {
      const differences = [...agreed].map(press => unread(order, press));
      if (differences.some(texts => !texts.length)) continue;
      const said = [...agreed].map(press => pages[press]?.slice(0, 300)).join(' / ');
      return `ordered from ${order.seller}: ${differences.at(-1)?.join(', ')}; the screen said: ${said}`;
    }
    return '';
  }

  const phonesCart = async (store: string): Promise<Line[]> => {
    const stored = await page.evaluate(() => localStorage.getItem('@doriv_localCart'));
    return JSON.parse(stored ?? '{}').carts?.[store]?.items ?? [];
  };

  const told = (lines: Line[]) =>
    lines
      .map(({ id, variantId, quantity }) => `${quantity} × ${variantId || id}`)
      .sort()
      .join(', ') || 'nothing';

  async function compareCarts() {
    for (const store of stores) {
      let [here, there] = ['', ''];
      // A change is sent a moment later, and again until it succeeds.
      for (let tries = 0; tries < 25; tries++) {
        const { data } = await ask<ServersCart>(`/consumer/api/v1/stores/${store}/cart`);
        here = told(await phonesCart(store));
        there = told(
          (data.cartViewData?.cartItems ?? []).map(({ item, quantity }) => ({ ...item, quantity })),
        );
        if (here === there) break;
        await page.waitForTimeout(1000);
      }
      if (here !== there) return `in the cart of ${store} the phone has ${here}, the server ${there}`;
    }
    return '';
  }

  return {
    hear,
    hasOrdered: async () => (await readOrders()).length > 0,
    /** The shopper begins anew, and so rightly orders once more. */
    allowAnother: () => {
      mostOrders += 1;
    },
    /** Returns '', or the difference between the services' data and the app's promises. */
    judge: async () => (await compareOrders()) || (await compareCarts()),
  };
}

export type Promises = Awaited<ReturnType<typeof keepPromises>>;
