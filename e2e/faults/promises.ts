import type { Page, Request } from 'playwright';
import { lookAt } from './look.ts';

type Charge = { orderId: string; amount: number; payee: string };
type Line = { id: string; variantId?: string; quantity: number };
type ServersCart = {
  data: {
    cartViewData?: { cartItems: { item: { id: string; variantId?: string }; quantity: number }[] };
  };
};

const ASKS_FOR_MONEY = /\/orders\/\d+\/payment$|\/graphql\/payments\//;
const CART = /\/consumer\/api\/v1\/stores\/(\d+)\/cart$/;

/** In px. */
const SCROLLED = 1000;

const rupees = (words: string) =>
  [...words.matchAll(/₹\s*([\d,]+(?:\.\d+)?)/g)].map(([, sum = '']) => Number(sum.replaceAll(',', '')));

/** Records what the app promises during a journey, to compare it with the services' data. */
export function keepPromises(page: Page, services: string, world: string) {
  /** The headers of the latest request, which belong to the phone's current user. */
  let headers: Record<string, string> = {};
  /** The texts on the screen each time that the shopper agreed to pay. */
  const agreed: string[] = [];
  const stores = new Set<string>();

  async function hear(request: Request) {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith('/consumer/')) headers = request.headers();
    const [, store] = CART.exec(pathname) ?? [];
    if (store) stores.add(store);
    if (request.method() !== 'POST' || !ASKS_FOR_MONEY.test(pathname)) return;
    // The payee may have been scrolled out of sight by now.
    agreed.push((await lookAt(page, SCROLLED)).words.join(' '));
  }

  async function ask<Data>(path: string): Promise<Data> {
    const { tid = '', token = '' } = headers;
    return (await fetch(services + path, { headers: { 'x-preview-world': world, tid, token } })).json();
  }

  /** Checks that each charge matches the amount and the payee on the screen, and was made once. */
  function judgeCharges(charges: Charge[], most: number) {
    const orders = new Set(charges.map(({ orderId }) => orderId));
    if (charges.length > Math.min(most, orders.size)) return `charged ${charges.length} times`;
    const wrong = charges.find(
      ({ amount, payee }) => !agreed.some(words => words.includes(payee) && rupees(words).includes(amount)),
    );
    return wrong
      ? `charged ₹${wrong.amount} for ${wrong.payee}, the screen said: ${agreed.join(' / ').slice(0, 300)}`
      : '';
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

  const readCharges = () => ask<Charge[]>('/preview/charges');

  return {
    hear,
    isPaid: async () => (await readCharges()).length > 0,
    /** Returns '', or the difference between the services' charges and data and the app's promises. */
    judge: async (mostCharges: number) =>
      judgeCharges(await readCharges(), mostCharges) || (await compareCarts()),
  };
}
