import type { Page } from 'playwright/test';
import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { buyMug, expect, type Journey, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

/** An order of Kavita's that isn't paid yet. */
const ORDER = '720499';
const CARD = { number: '4111 1111 1111 1111', cvv: '737' };
const TYPED_ID = 'kavita.nair@okaxis';

const inStore = (path: string) => `brenzo://doriv/store/kiln-and-co?initialPath=${encodeURIComponent(path)}`;
const PAYMENT = inStore(`/payment?orderId=${ORDER}`);

const payNow = (page: Page) => page.getByTestId('pay_now');
/** The shopper's choice in the UPI app, or on the bank's page. */
const answerInApp = (page: Page, answer: string) =>
  page
    .getByRole('dialog', { name: /^UPI app/ })
    .getByRole('button', { name: answer })
    .click();
const onPage = (page: Page, answer: string) =>
  page.frameLocator('iframe[src*="/gateway/page/"]').getByRole('button', { name: answer, exact: true });
const answerOnPage = (page: Page, answer: string) => onPage(page, answer).click();

/** All payment methods: how to select each, and where the shopper approves it. */
const WAYS = {
  'a UPI app': {
    pick: (page: Page) => page.getByRole('radio', { name: 'Google Pay' }).click(),
    answer: answerInApp,
  },
  'an app that only the host can open': {
    pick: (page: Page) => page.getByRole('radio', { name: 'Paytm' }).click(),
    answer: (page: Page, answer: string) =>
      page.getByRole('dialog', { name: 'Paytm' }).getByRole('button', { name: answer }).click(),
  },
  'a UPI id': {
    async pick(page: Page) {
      await page.getByText('View more UPI options').click();
      const typed = page.getByRole('radio', { name: 'Add new UPI ID' });
      // While the list unfolds, it may scroll away from under the press, which then doesn't count.
      await expect(async () => {
        await typed.click();
        await expect(typed).toBeChecked({ timeout: 1000 });
      }).toPass();
      await page.getByLabel('Enter your UPI ID').fill(TYPED_ID);
      await page.getByRole('button', { name: 'Verify' }).click();
      await expect(page.getByText('Verified')).toBeVisible();
      // A second press on its row takes nothing back.
      await typed.click();
    },
    answer: answerInApp,
  },
  'a card': {
    async pick(page: Page) {
      await page.getByText('Credit/Debit Cards').click();
      await page.getByLabel('Card number').fill(CARD.number);
      await page.getByLabel('Valid through').fill('1230');
      await page.getByLabel('CVV').fill(CARD.cvv);
      await page.getByLabel('Name on card').fill('Kavita Nair');
    },
    answer: answerOnPage,
  },
  'a saved UPI id': {
    pick: (page: Page) => page.getByRole('radio', { name: 'kavita@okicici' }).click(),
    answer: answerInApp,
  },
  'a saved card': {
    async pick(page: Page) {
      await page.getByRole('radio', { name: '4242' }).click();
      await page.getByLabel('CVV').first().fill(CARD.cvv);
    },
    answer: answerOnPage,
  },
  'a bank': {
    async pick(page: Page) {
      await page.getByText('Net Banking').click();
      await page.getByText('Other Banks').click();
      // Waits until the sheet has risen, as it takes no press before.
      await expect(page.getByText('IDFC FIRST Bank')).toBeInViewport({ ratio: 1 });
      await page.getByText('Canara Bank').click();
    },
    answer: answerOnPage,
  },
};

const paid = (page: Page) => expect(page.getByText('Order successfully')).toBeVisible();
const failed = (page: Page) =>
  expect(page.getByText('Payment failed').filter({ visible: true }).first()).toBeVisible();

for (const [name, { pick, answer }] of Object.entries(WAYS)) {
  test(`pays with ${name}, refused at first`, async ({ page, open, sent, charges }) => {
    await open(PAYMENT, { user: 'kavita' });
    await pick(page);
    await pressWhenRead(payNow(page), 2);
    await answer(page, 'Refuse');
    await failed(page);
    expect(await charges()).toEqual([]);
    expect(sent.filter(({ path }) => path.endsWith('/orders/pay'))).toHaveLength(1);

    await page.getByText('Retry another payment method').click();
    await pick(page);
    await pressWhenRead(payNow(page));
    await answer(page, 'Pay');
    await paid(page);
    await expect(page.getByText(`Order #${ORDER}`)).toBeVisible();
    expect(await charges()).toMatchObject([{ orderId: ORDER }]);
  });
}

test('makes one order of a guest’s cart, and empties it', async ({ page, open, follow, charges }) => {
  await open('brenzo://doriv/store/kiln-and-co', { user: 'guest' });
  await buyMug(page);
  await page.getByText('Your cart (1)').click();
  // Until the server has answered for the guest's cart, the link below leads to the cart.
  await expect(page.getByLabel('Checkout')).toBeVisible();

  await follow('https://kiln-and-co.doriv.example/guest-checkout?initialScreen=DELIVERY_INFO');
  await page.getByLabel('Search for address').fill('12th Main Road, Indiranagar');
  await page.getByText('12th Main Road, Indiranagar, Bengaluru').click();
  await page.getByLabel('Full Name').fill('Ravi Kumar');
  await page.getByLabel('Email Address').fill('ravi@example.com');
  await page.getByLabel('Phone Number').fill('9812345670');
  await page.getByText('Continue to Payment').click();

  await WAYS['a UPI app'].pick(page);
  await pressWhenRead(payNow(page), 2);
  await answerInApp(page, 'Pay');
  await paid(page);
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
  expect(await charges()).toHaveLength(1);
  const carts = await page.evaluate(() => localStorage.getItem('@doriv_localCart'));
  expect(Object.values(JSON.parse(carts ?? '').carts)).toMatchObject([{ items: [] }]);
});

test('shows nothing of a shopper whose session has ended meanwhile', async ({ page, open }) => {
  await open(PAYMENT, { user: 'kavita' });
  await expect(page.getByRole('radio', { name: 'kavita@okicici' })).toBeVisible();
  await page.evaluate(async () => {
    window.preview?.background();
    await window.preview?.endSession();
    window.preview?.foreground();
  });
  await expect(page.getByRole('radio', { name: 'kavita@okicici' })).toBeHidden();
  await expect(page.getByText('We could not find this order')).toBeVisible();
});

test('believes no link about a payment', async ({ page, open }) => {
  await open(inStore('/payment/proceed/verify?webUrl=https://bank.example/card'), { user: 'kavita' });
  await expect(page.getByText('5.3 k Orders')).toBeVisible();
  await open(inStore(`/payment/proceed/success?orderId=${ORDER}&transactionId=1`), { user: 'kavita' });
  await expect(page.getByText(`Order #${ORDER}`)).toBeVisible();
  await expect(page.getByText('Order successfully')).toBeHidden();
  await open(inStore(`/payment/proceed?orderId=${ORDER}&txnId=1`), { user: 'kavita' });
  await expect(page.getByText(`Order #${ORDER}`)).toBeVisible();
  await expect(page.getByText(/^Open your UPI app/)).toBeHidden();
});

test('tells a card’s secrets to nobody but the gateway', async ({ page, open, world, request }) => {
  const leaks: string[] = [];
  const isTold = (text: string) => /4111 ?1111 ?1111|"737"|kavita\.nair@okaxis/.test(text);
  page.on('request', asked => {
    const mayKnow = /\/orders\/pay$|\/validate\/upi|\/orders\/\d+\/payment$/.test(
      new URL(asked.url()).pathname,
    );
    if (!mayKnow && isTold(asked.url() + (asked.postData() ?? ''))) leaks.push(asked.url());
  });
  await open(PAYMENT, { user: 'kavita' });
  await WAYS['a UPI id'].pick(page);
  await WAYS['a card'].pick(page);
  await pressWhenRead(payNow(page));
  await answerOnPage(page, 'Pay');
  await paid(page);
  await expect(page.getByText(`Order #${ORDER}`)).toBeVisible();

  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  expect(isTold(kept)).toBe(false);
  const events = await request.get(`${SERVICES_ORIGIN}/preview/events`, {
    headers: { 'x-preview-world': world },
  });
  expect(isTold(await events.text())).toBe(false);
  expect(leaks).toEqual([]);
});

test.describe('a payment that doesn’t go by the book', () => {
  const { pick } = WAYS['a UPI app'];

  test('is found out about when the bank’s page is left by the back key', async ({ page, open, back }) => {
    await page.clock.install();
    await open(PAYMENT, { user: 'kavita' });
    await WAYS['a bank'].pick(page);
    await pressWhenRead(payNow(page));
    await expect(page.getByText('Make Payment')).toBeVisible();
    await back();
    await expect(page.getByText('Hold on...')).toBeVisible();
    // The bank has 15 seconds to settle the payment.
    await page.clock.fastForward('00:16');
    await expect(page.getByText(`Order #${ORDER}`)).toBeVisible();
    await expect(page.getByText('Retry another payment method')).toBeHidden();
  });

  test('goes on when the bank’s page can be reached again', async ({ page, open }) => {
    const address = '**/gateway/page/**';
    await page.route(address, route => route.abort());
    await open(PAYMENT, { user: 'kavita' });
    await WAYS['a bank'].pick(page);
    await pressWhenRead(payNow(page));
    const retry = page.getByRole('button', { name: 'Retry' });
    await expect(retry).toBeVisible();

    await page.unroute(address);
    await retry.click();
    await answerOnPage(page, 'Pay');
    await paid(page);
  });

  test('is paid once when the gateway’s answer is lost', async ({ page, open, services, charges }) => {
    await open(PAYMENT, { user: 'kavita' });
    await WAYS['a UPI id'].pick(page);
    await services({ path: '/orders/pay', kind: 'drop', times: 1 });
    await pressWhenRead(payNow(page));
    await answerInApp(page, 'Pay');
    await paid(page);
    expect(await charges()).toHaveLength(1);
  });

  test('is confirmed again when the shop can’t be reached', async ({ page, open, services }) => {
    await open(PAYMENT, { user: 'kavita' });
    await pick(page);
    await pressWhenRead(payNow(page));
    await services({ path: `/${ORDER}/confirm`, kind: 'status', value: 500, times: 2 });
    await answerInApp(page, 'Pay');
    await paid(page);
  });

  test('isn’t offered again when the network goes at the bank’s', async ({
    page,
    open,
    services,
    charges,
  }) => {
    await page.clock.install();
    await open(PAYMENT, { user: 'kavita' });
    await WAYS['a bank'].pick(page);
    await pressWhenRead(payNow(page));
    await expect(onPage(page, 'Pay')).toBeVisible();
    await services({ path: '/api/', kind: 'refuse' });
    await answerOnPage(page, 'Pay');
    await expect(page.getByText('Hold on...')).toBeVisible();
    await page.clock.runFor('00:20');
    await expect(page.getByText('Awaiting payment status')).toBeVisible();

    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText('Connection Error')).toBeVisible();
    await services();
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText('Order confirmation pending')).toBeVisible();
    expect(await charges()).toHaveLength(1);
  });

  test('is called off only after asking', async ({ page, open, back }) => {
    await open(PAYMENT, { user: 'kavita' });
    await pick(page);
    await pressWhenRead(payNow(page));
    await answerInApp(page, 'Leave without an answer');
    await back();
    await page.getByText('No, continue').click();
    await expect(page.getByText('mins remaining')).toBeVisible();
    await page.getByText('Cancel payment').click();
    await pressWhenRead(page.getByText('Yes, Cancel'));
    await failed(page);
  });

  test('isn’t made twice when the first request is approved after all', async ({
    page,
    open,
    world,
    request,
    charges,
  }) => {
    await open(PAYMENT, { user: 'kavita' });
    await WAYS['a UPI id'].pick(page);
    await pressWhenRead(payNow(page));
    await answerInApp(page, 'Leave without an answer');
    await page.getByText('Cancel payment').click();
    await pressWhenRead(page.getByText('Yes, Cancel'));
    await expect(page.getByText('Retry another payment method')).toBeVisible();

    const headers = { 'x-preview-world': world };
    const [waiting] = await (await request.get(`${SERVICES_ORIGIN}/gateway/requests`, { headers })).json();
    await request.post(`${SERVICES_ORIGIN}/gateway/payments/${waiting.paymentId}/paid`, { headers });
    await page.getByText('Retry another payment method').click();
    await expect(page.getByText('Order confirmation pending')).toBeVisible();
    expect(await charges()).toHaveLength(1);
  });

  test('isn’t called failed as long as nobody knows', async ({ page, open, services }) => {
    await open(PAYMENT, { user: 'kavita' });
    await pick(page);
    await services({ path: '/confirm-transaction', kind: 'status', value: 500 });
    await pressWhenRead(payNow(page));
    await answerInApp(page, 'Pay');
    await page.getByText('Cancel payment').click();
    await pressWhenRead(page.getByText('Yes, Cancel'));
    await expect(page.getByText('Awaiting payment status')).toBeVisible();
    await expect(page.getByText('Retry another payment method')).toBeHidden();
    // The gateway notifies the shop by itself after a while, and the page shows that.
    await expect(page.getByText('Order confirmation pending')).toBeVisible({ timeout: 40_000 });
  });

  test('is over when nobody approves it in time', async ({ page, open }) => {
    await page.clock.install();
    await open(PAYMENT, { user: 'kavita' });
    await pick(page);
    await pressWhenRead(payNow(page));
    await answerInApp(page, 'Leave without an answer');
    await expect(page.getByText('mins remaining')).toBeVisible();
    await page.clock.fastForward('05:10');
    await expect(page.getByText(`Order #${ORDER}`)).toBeVisible();
    await expect(page.getByText('Retry another payment method')).toBeHidden();
  });

  test('can be made with another app where one is missing', async ({ page, open }) => {
    await open(PAYMENT, { user: 'kavita' });
    await pick(page);
    await pressWhenRead(payNow(page));
    await answerInApp(page, 'This app isn’t installed');
    await expect(page.getByText(/^GPAY App might not be installed/)).toBeVisible();
  });
});

test.describe('a payment that is left', () => {
  const unsettled = { isPaid: false };
  const paidFor = { isPaid: true };
  /** The requests under way when the shopper leaves. */
  const MOMENTS = [
    { moment: 'its transaction is opened', way: 'a bank', path: `/${ORDER}/payment`, ...unsettled },
    { moment: 'the gateway is asked', way: 'a UPI app', path: '/orders/pay', ...unsettled },
    { moment: 'the app asks for the outcome', way: 'a UPI app', path: '/confirm-transaction', ...paidFor },
    { moment: 'the bank has led back', way: 'a card', path: '/confirm-transaction', ...paidFor },
    { moment: 'the order is confirmed', way: 'a UPI id', path: `/${ORDER}/confirm`, ...paidFor },
  ] as const;
  const LEAVING = {
    'by the back key': ({ back }: Pick<Journey, 'back'>) => back(),
    'by closing the app': ({ page }: Pick<Journey, 'page'>) => page.goto('about:blank').then(() => {}),
  };

  for (const { moment, way, path, isPaid } of MOMENTS) {
    for (const [how, leave] of Object.entries(LEAVING)) {
      test(`while ${moment}, ${how}, is charged once`, async ({ page, open, back, services, charges }) => {
        const { pick, answer } = WAYS[way];
        await open(PAYMENT, { user: 'kavita' });
        await pick(page);
        const asked = page.waitForRequest(request => new URL(request.url()).pathname.endsWith(path));
        await services({ path, kind: 'delay', value: 2000, times: 1 });
        await pressWhenRead(payNow(page));
        if (isPaid) await answer(page, 'Pay');
        await asked;
        await leave({ page, back });

        // The shopper pays again, unless the order's page says that it has been paid.
        await open(PAYMENT, { user: 'kavita' });
        const order = page.getByText(`Order #${ORDER}`);
        await expect(payNow(page).or(order)).toBeVisible();
        if (await payNow(page).isVisible()) {
          await pick(page);
          await pressWhenRead(payNow(page));
          if (!isPaid) await answer(page, 'Pay');
        }
        await expect(order).toBeVisible();
        await expect(page.getByText('Payment failed')).toBeHidden();
        expect(await charges()).toHaveLength(1);
      });
    }
  }
});
