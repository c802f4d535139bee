import type { Page } from 'playwright/test';
import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { expect, type Journey, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const LARDER = 'brenzo://doriv/store/the-open-larder';
const CART = `${LARDER}?initialPath=cart`;

const payNow = (page: Page) => page.getByRole('button', { name: 'Pay Now' }).filter({ visible: true });
const pickApp = (page: Page) =>
  page.getByRole('radio', { name: 'Google Pay' }).filter({ visible: true }).click();
const inApp = (page: Page, answer: string) =>
  page.getByRole('dialog', { name: 'UPI app' }).getByText(answer, { exact: true }).click();
const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

async function proceed(page: Page) {
  await seen(page, 'Proceed to payment').click();
  await seen(page, 'I understand, continue').click();
  await pickApp(page);
}

/** Leads Meera with a jar of pickle, to be sent to Neem House, to the choice of a payment. */
async function goToPayment({ page, open }: Pick<Journey, 'page' | 'open'>) {
  await open(LARDER);
  const pickle = page.getByLabel('Open product').filter({ hasText: 'Lime pickle' });
  await pickle.getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
  await page.getByText('Select address', { exact: true }).click();
  await pressWhenRead(page.getByText(/Neem House/));
  await proceed(page);
}

test('sends the goods where the page says, whatever was chosen meanwhile', async ({
  page,
  open,
  follow,
  back,
}) => {
  await goToPayment({ page, open });
  await expect(seen(page, /^Home \|/)).toBeVisible();
  await follow(CART);
  await page.getByLabel('Change address').filter({ visible: true }).click();
  await pressWhenRead(seen(page, /^Work/));
  await back();
  await expect(seen(page, /^Work \|/)).toBeVisible();
  await pressWhenRead(payNow(page));
  await inApp(page, 'Pay');
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
  await expect(seen(page, /Outer Ring Road/)).toBeVisible();
});

test('charges what the page says, once it shows what another phone has changed', async ({
  page,
  open,
  request,
  world,
  charges,
  sent,
}) => {
  await goToPayment({ page, open });
  await request.post(`${SERVICES_ORIGIN}/preview/other-phone`, { headers: { 'x-preview-world': world } });
  await pressWhenRead(payNow(page));
  await expect(page.getByText(/^Your cart has changed/)).toBeVisible();
  await expect(seen(page, '₹420')).toBeVisible();
  expect(await charges()).toEqual([]);
  const askedForMethods = () => sent.filter(({ path }) => path.endsWith('/get-methods')).length;
  const asked = askedForMethods();
  await pressWhenRead(payNow(page));
  await inApp(page, 'Pay');
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
  expect(await charges()).toMatchObject([{ amount: 420 }]);
  expect(askedForMethods()).toBe(asked);
});

test('pays for nothing when the cart has been emptied, whatever was refused before', async ({
  page,
  open,
  follow,
  back,
  charges,
}) => {
  await goToPayment({ page, open });
  await pressWhenRead(payNow(page));
  await inApp(page, 'Refuse');
  await expect(seen(page, 'Payment failed')).toBeVisible();

  await follow(LARDER);
  const pickle = page.getByLabel('Open product').filter({ hasText: 'Lime pickle', visible: true });
  await pickle.getByText('Add to cart').click();
  await seen(page, 'Your cart (1)').click();
  await proceed(page);
  await follow(CART);
  await page.getByLabel('Remove').filter({ visible: true }).click();
  await back();
  await expect(seen(page, /^It's lonely in here/)).toBeVisible();
  await expect(payNow(page)).toBeHidden();
  expect(await charges()).toEqual([]);
});

test('offers nothing for payment that was paid on a later page', async ({ page, open, follow, back }) => {
  await goToPayment({ page, open });
  await follow(CART);
  await proceed(page);
  await pressWhenRead(payNow(page));
  await inApp(page, 'Pay');
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
  // Past the store whose cart was paid.
  await back();
  await back();
  await expect(payNow(page)).toBeHidden();
  await expect(seen(page, /^It's lonely in here/)).toBeVisible();
});

test('tells how a payment ended whose shopper was signed out meanwhile', async ({ page, open, charges }) => {
  await goToPayment({ page, open });
  await pressWhenRead(payNow(page));
  await expect(page.getByText('mins remaining')).toBeVisible();
  await page.evaluate(async () => {
    window.preview?.background();
    await window.preview?.endSession();
    window.preview?.foreground();
  });
  await inApp(page, 'Pay');
  await expect(seen(page, 'Order successfully placed!')).toBeVisible();
  expect(await charges()).toHaveLength(1);
});
