import type { Page } from 'playwright/test';
import { expect, type Journey, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const LARDER = 'brenzo://doriv/store/the-open-larder';

/** Adds the jar, or the free guide, to the cart, and opens the cart. */
async function fillCart({ page, open }: Pick<Journey, 'page' | 'open'>, user: string, isFree = false) {
  await open(LARDER, { user });
  if (isFree) await page.getByText('To Read').click();
  const name = isFree ? 'Recipes for too many limes' : 'Lime pickle';
  await page.getByLabel('Open product').filter({ hasText: name }).getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
}

/** Leads Meera with the jar to the payment by a UPI app. */
async function goToPayment({ page, open }: Pick<Journey, 'page' | 'open'>) {
  await fillCart({ page, open }, 'meera');
  await page.getByText('Select address', { exact: true }).click();
  await pressWhenRead(page.getByText(/Neem House/));
  await expect(page.getByText(/^Delivery by The Open Larder in/)).toBeVisible();
  await page.getByText('Proceed to payment').click();
  await page.getByText('I understand, continue').click();
  await page.getByRole('radio', { name: 'Google Pay' }).click();
}

async function giveNumber(page: Page, number: string) {
  await page.getByLabel('Checkout').click();
  await page.getByPlaceholder('Enter your phone number').fill(number);
  await page.getByLabel('Proceed', { exact: true }).click();
}

async function findAddress(page: Page) {
  await page.getByTestId('address').fill('12th Main');
  await page.getByText('Road, Indiranagar, Bengaluru').click();
  await expect(page.getByTestId('pincode')).toHaveValue('560038');
  await pressWhenRead(page.getByLabel('Proceed', { exact: true }));
}

async function goOnAsGuest(page: Page) {
  await giveNumber(page, '9811122233');
  await page.getByLabel('Name', { exact: true }).fill('Asha Rao');
  await page.getByPlaceholder('you@example.com').fill('asha@mail.example');
  await page.getByLabel('Create my Brenzo Account').click();
  await page.getByLabel('Proceed', { exact: true }).click();
}

const orders = (sent: Journey['sent']) =>
  sent.filter(({ method, path }) => method === 'POST' && /orders\/stores/.test(path)).length;

test('leads a signed-in shopper to the payment, and for good to the cart when the bill has risen', async ({
  page,
  open,
  back,
}) => {
  await goToPayment({ page, open });
  const data = { checkoutStatus: 'BILL_PRICE_INCREASED', message: 'Your bill is now ₹260' };
  await page.route('**/orders/stores/**', route => route.fulfill({ json: { statusCode: 0, data } }));
  await pressWhenRead(page.getByText('Pay Now'));
  await expect(page.getByText(data.message)).toBeVisible();
  await back();
  await expect(page.getByText('Your cart (1)')).toBeVisible();
});

for (const [moment, path] of [
  ['the order is made', '/orders/stores/'],
  ['its payment is opened', '/orders/7'],
] as const) {
  test(`leads from the empty cart to its order when a link led away while ${moment}`, async ({
    page,
    open,
    follow,
    services,
    sent,
    charges,
  }) => {
    await goToPayment({ page, open });
    await services({ path, kind: 'delay', value: 3000, times: 1 });
    const asked = page.waitForRequest(request => request.url().includes(path));
    await pressWhenRead(page.getByText('Pay Now'));
    await asked;
    await follow(`${LARDER}?initialPath=cart`);
    await expect(page.getByText('Your order still awaits payment')).toBeVisible();

    await page.getByRole('button', { name: 'Pay for your order' }).click();
    await page.getByRole('radio', { name: 'Google Pay' }).click();
    await pressWhenRead(page.getByRole('button', { name: 'Pay Now' }));
    await page.getByRole('dialog', { name: 'UPI app' }).getByText('Pay', { exact: true }).click();
    await expect(page.getByText('Order confirmation pending')).toBeVisible();
    expect(await charges()).toHaveLength(1);
    expect(orders(sent)).toBe(1);
  });
}

test('signs a shopper in on the way, and keeps what was in the cart', async ({ page, open }) => {
  await fillCart({ page, open }, 'guest');
  await giveNumber(page, '9876543210');
  await page.getByLabel('Please enter OTP 1/6').fill('123456');
  await page.getByLabel('Proceed', { exact: true }).click();
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Meera Iyer');
  await page.getByLabel('Proceed', { exact: true }).click();
  await page.getByText('Select address', { exact: true }).last().click();
  await pressWhenRead(page.getByText(/Neem House/));
  await page.getByText('Proceed', { exact: true }).click();

  await expect(page.getByText('Lime pickle').last()).toBeVisible();
  await page.getByText('Proceed to payment').click();
  await page.getByText('I understand, continue').click();
  await expect(page.getByText('Pay Now')).toBeVisible();
});

test('takes a guest to the payment, who comes back and needn’t say anything again', async ({
  page,
  open,
  back,
}) => {
  await fillCart({ page, open }, 'guest');
  await goOnAsGuest(page);
  await findAddress(page);

  await page.getByText('Proceed to payment').click();
  await page.getByText('I understand, continue').click();
  await expect(page.getByText('Contact: 9811122233')).toBeVisible();
  await back();
  await expect(page.getByText('Proceed to payment')).toBeVisible();
});

test('places a free order once, though its answer gets lost', async ({ page, open, services, sent }) => {
  await fillCart({ page, open }, 'meera', true);
  await services({ path: '/orders/stores', kind: 'drop', times: 1 });
  await pressWhenRead(page.getByText('Buy now for free'), 2);
  await expect(page.getByText(/placed successfully/)).toBeVisible();
  expect(orders(sent)).toBe(1);
});

test('offers nothing again that was ordered for free while a link led away', async ({
  page,
  open,
  follow,
  back,
  services,
}) => {
  await fillCart({ page, open }, 'meera', true);
  await services({ path: '/orders/stores', kind: 'delay', value: 3000, times: 1 });
  const asked = page.waitForRequest(/orders\/stores/);
  await pressWhenRead(page.getByText('Buy now for free'));
  await asked;
  await follow('brenzo://doriv/store/kiln-and-co');
  await expect(page.getByText('Your order has been placed')).toBeVisible();
  await back();
  await expect(page.getByText("It's lonely in here...")).toBeVisible();
});

test('places a guest’s free order once, too, though nobody tells a guest which it is', async ({
  page,
  open,
  services,
  sent,
}) => {
  await fillCart({ page, open }, 'guest', true);
  await goOnAsGuest(page);
  await services({ path: '/orders/stores', kind: 'drop', times: 1 });
  await pressWhenRead(page.getByText('Buy now for free'), 2);
  await expect(page.getByText(/Order successfully/)).toBeVisible();
  await expect(page.getByText('Contact Us').last()).toBeVisible();
  await expect(page.getByText('Your cart (1)')).toBeHidden();
  expect(orders(sent)).toBe(1);

  // The host starts the app with the `tid` from before, whose cart still holds what was ordered.
  await open('brenzo://doriv/carts', { user: 'guest' });
  await expect(page.getByText('Time for a fresh start!')).toBeVisible();
});

test('orders nothing as free that has a delivery to pay once the address is known', async ({
  page,
  open,
  sent,
}) => {
  await fillCart({ page, open }, 'guest');
  await page.getByText('Apply', { exact: true }).click();
  await expect(page.getByText('₹0').last()).toBeVisible();
  await page.waitForTimeout(3000);
  await goOnAsGuest(page);
  await findAddress(page);
  await expect(page.getByText(/^The amount to pay has changed/)).toBeVisible();
  await expect(page.getByText('Proceed to payment')).toBeVisible();
  expect(orders(sent)).toBe(0);
});
