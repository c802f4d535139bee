import type { Page } from 'playwright/test';
import { PREVIEW_PORT, SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { buyMug, expect, type Journey, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

/** The card's fields, and what the shopper types. */
const CARD = {
  'Card number': '4111 1111 1111 1111',
  'Valid through': '1230',
  CVV: '737',
  'Name on card': 'Asha Rao',
};

/** Fills a cart on the store's own web page, as an unknown guest. */
async function fillCart({ page, world }: Pick<Journey, 'page' | 'world'>) {
  await page.goto(`http://kiln-and-co.${world}.localhost:${PREVIEW_PORT}`);
  await buyMug(page);
}

async function goToPayment({ page, world }: Pick<Journey, 'page' | 'world'>) {
  test.slow();
  await fillCart({ page, world });
  await page.getByText('Your cart (1)').click();
  const proceed = page.getByLabel('Proceed', { exact: true });
  await page.getByLabel('Checkout').click();
  await page.getByPlaceholder('Enter your phone number').fill('9811122233');
  await proceed.click();
  await page.getByLabel('Name', { exact: true }).fill('Asha Rao');
  await page.getByPlaceholder('you@example.com').fill('asha@mail.example');
  await page.getByLabel('Create my Brenzo Account').click();
  await proceed.click();
  await page.getByTestId('address').fill('12th Main');
  await page.getByText('Road, Indiranagar, Bengaluru').click();
  await expect(page.getByTestId('pincode')).toHaveValue('560038');
  await proceed.click();
  await page.getByText('Proceed to payment').click();
  await expect(page.getByText('Contact: 9811122233')).toBeVisible();
}

async function payByCard(page: Page) {
  await page.getByText('Credit/Debit Cards').click();
  for (const [field, text] of Object.entries(CARD)) await page.getByLabel(field).fill(text);
  await pressWhenRead(page.getByTestId('pay_now'), 2);
}

/** In the browser the bank's page replaces the store's. */
const answerBank = (page: Page, answer: string) =>
  page.getByRole('button', { name: answer, exact: true }).click();
const answerInApp = (page: Page, answer: string) =>
  page
    .getByRole('dialog', { name: /^UPI app/ })
    .getByRole('button', { name: answer })
    .click();

async function isPaidOnce({ page, charges }: Pick<Journey, 'page' | 'charges'>) {
  await expect(page.getByText('Order successfully')).toBeVisible();
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
  expect(await charges()).toHaveLength(1);
}

test('pays on the bank’s page, refused at first', async ({ page, world, charges, sent, services }) => {
  await goToPayment({ page, world });
  await payByCard(page);
  // Slow enough to see the message in the meantime.
  await services({ path: '/confirm-transaction', kind: 'delay', value: 5000, times: 1 });
  await answerBank(page, 'Refuse');
  await expect(page.getByText('Hold on...')).toBeVisible();
  await expect(page.getByText('Retry another payment method')).toBeVisible();
  expect(await charges()).toEqual([]);

  await page.getByText('Retry another payment method').click();
  await page.getByText('Net Banking').click();
  await page.getByText('Other Banks').click();
  // Waits until the sheet has risen, as it takes no press before.
  await expect(page.getByText('IDFC FIRST Bank')).toBeInViewport({ ratio: 1 });
  await page.getByText('Canara Bank').click();
  await pressWhenRead(page.getByTestId('pay_now'));
  await answerBank(page, 'Pay');
  await isPaidOnce({ page, charges });
  expect(sent.filter(({ path }) => path.includes('/orders/stores/'))).toHaveLength(1);

  await page.reload();
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
});

test('finds the order on the way back from the bank, and pays it once', async ({ page, world, charges }) => {
  await goToPayment({ page, world });
  await payByCard(page);
  await expect(page.getByText('Your card’s bank')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Awaiting payment status')).toBeVisible();
  await page.goForward();
  await answerBank(page, 'Pay');
  await isPaidOnce({ page, charges });
});

test('pays with a UPI app, though the browser loads the page anew meanwhile', async ({
  page,
  world,
  charges,
  request,
}) => {
  await goToPayment({ page, world });
  await page.getByRole('radio', { name: 'Google Pay' }).click();
  await pressWhenRead(page.getByTestId('pay_now'), 2);
  await answerInApp(page, 'Leave without an answer');
  await expect(page.getByText('mins remaining')).toBeVisible();
  await page.goBack();
  await page.getByText('No, continue').click();
  await page.reload();
  await expect(page.getByText('mins remaining')).toBeVisible();

  const paymentId = new URL(page.url()).searchParams.get('paymentId');
  await request.post(`${SERVICES_ORIGIN}/gateway/payments/${paymentId}/paid`, {
    headers: { 'x-preview-world': world },
  });
  await isPaidOnce({ page, charges });
  await page.goto(new URL('/cart', page.url()).href);
  await expect(page.getByText("It's lonely in here...")).toBeVisible();
});

test.describe('on a wide window', () => {
  test.use({ viewport: { width: 1200, height: 800 }, hasTouch: false });

  test('pays with a UPI id', async ({ page, world, charges }) => {
    await fillCart({ page, world });
    await page.getByText('Your cart (1)').click();
    await page.getByLabel('Search for address').fill('12th Main');
    await page.getByText('Road, Indiranagar, Bengaluru').click();
    await page.getByLabel('Full Name').fill('Asha Rao');
    await page.getByLabel('Email Address').fill('asha@mail.example');
    await page.getByLabel('Phone Number').fill('9811122233');
    await page.getByText('Continue to Payment').click();

    await expect(page.getByRole('radio')).toHaveCount(1);
    await page.getByRole('radio', { name: 'Add new UPI ID' }).click();
    await page.getByLabel('Enter your UPI ID').fill('asha@okaxis');
    await page.getByText('Verify', { exact: true }).click();
    await expect(page.getByText('Verified')).toBeVisible();
    await pressWhenRead(page.getByTestId('pay_now'), 2);
    await answerInApp(page, 'Pay');
    await isPaidOnce({ page, charges });
  });
});
