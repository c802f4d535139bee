import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const STORE = 'brenzo://doriv/store';
const BASKETS = `${STORE}/the-leaky-basket`;
const shared = (shop: string, key: string) => `https://${shop}.doriv.example/cart?key=${key}`;

const onCart = (page: Page) => page.getByText('Your cart', { exact: true });
const toPay = (page: Page, amount: string) =>
  expect(page.getByText('To Pay', { exact: true }).locator('..')).toContainText(amount);

/** The store's own pages may lie below the cart. */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

/** Adds a shop's first product to its cart, and opens the cart. */
async function fillCart(page: Page, product: string) {
  const card = page.getByLabel('Open product').filter({ hasText: product }).first();
  await card.scrollIntoViewIfNeeded();
  await card.getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
  await expect(onCart(page)).toBeVisible();
}

test('counts a line up, down and away, and bills each step', async ({ page, open, sent }) => {
  await open(BASKETS);
  await fillCart(page, 'Basket that holds');
  await toPay(page, '₹204.50');

  const more = page.getByLabel('Add', { exact: true }).last();
  await more.click();
  await more.click();
  await toPay(page, '₹564.50');
  await page.getByLabel('Remove', { exact: true }).last().click();
  await toPay(page, '₹384.50');

  await page.reload();
  await page.getByText('Your cart (2)').click();
  await toPay(page, '₹384.50');
  await page.getByLabel('More', { exact: true }).click();
  await page.getByText('Clear cart', { exact: true }).click();
  await pressWhenRead(page.getByText('Yes, clear'));
  await expect(page.getByText("It's lonely in here...")).toBeVisible();
  expect(sent.filter(({ path }) => path.endsWith('/carts/clear'))).toHaveLength(1);

  await page.getByText('Explore Kivo').click();
  await expect(page.getByText('Basket that holds').first()).toBeVisible();
});

test('takes a coupon that holds, and says why another does not', async ({ page, open }) => {
  await open(BASKETS);
  await fillCart(page, 'Basket that holds');
  await page.getByText('View all coupons').click();
  await page.getByPlaceholder('Enter Coupon Code').fill('bigbasket');
  await page.getByText('APPLY', { exact: true }).click();
  await expect(page.getByRole('alert')).toContainText('Add items worth ₹4819 more to use this coupon');
  await page.getByText('OKAY').click();

  await page.getByText('Apply coupon').first().click();
  await expect(page.getByText("Yay! You've saved ₹22.50 with this coupon")).toBeVisible();
  await page.getByText('Awesome!').click();
  await toPay(page, '₹182');
  await page.getByText('Remove', { exact: true }).click();
  await toPay(page, '₹204.50');
});

test('says that a coupon was refused though the shopper has left its page', async ({
  page,
  open,
  back,
  services,
}) => {
  await open(BASKETS);
  await fillCart(page, 'Basket that holds');
  await page.getByText('View all coupons').click();
  await page.getByPlaceholder('Enter Coupon Code').fill('bigbasket');
  await services({ path: '/cart', kind: 'delay', value: 1500, times: 1 });
  await page.getByText('APPLY', { exact: true }).click();
  await back();
  await expect(page.getByText('to use this coupon')).toBeVisible();
});

test('says when it comes, also after a look at another store', async ({ page, open, follow, back }) => {
  await open('brenzo://doriv/products/100202/dhoop-candles');
  await page.getByText('Add to cart').first().click();
  await page.getByText('Your cart (1)').click();
  await page.getByRole('button', { name: 'Change address' }).click();
  await pressWhenRead(page.getByText('Neem House').first());
  const arrival = page.getByText('Delivery by Dhoop Candles in 3-6 days');
  await expect(arrival).toBeVisible();
  await follow('brenzo://doriv/store/kiln-and-co');
  await expect(page.getByText(/^Kiln & Co delivers in/).first()).toBeVisible();
  await back();
  await expect(arrival).toBeVisible();
});

test('asks before a shared cart takes the place of one', async ({ page, open, follow, back }) => {
  await open(shared('kiln-and-co', 'tea-for-two'));
  await expect(shown(page, 'Long afternoon teapot')).toBeVisible();
  await page.getByLabel('Remove', { exact: true }).first().click();
  await expect(shown(page, 'Long afternoon teapot')).toHaveCount(0);

  await follow(shared('kiln-and-co', 'tea-for-two'));
  await expect(page.getByText('Replace items')).toBeVisible();
  await back();
  await page.getByText('Cancel', { exact: true }).click();
  await expect(shown(page, 'Long afternoon teapot')).toHaveCount(0);

  await follow(shared('kiln-and-co', 'tea-for-two'));
  await pressWhenRead(page.getByText('Replace items'));
  await expect(shown(page, 'Long afternoon teapot')).toBeVisible();
});

test('takes out for good only what the shopper has confirmed', async ({ page, open }) => {
  await open(shared('carved-to-order', 'made-for-you'));
  await page.getByText('Remove', { exact: true }).last().click();
  await page.getByText('No, cancel').click();
  await expect(page.getByText('Sparrow, spare')).toBeVisible();
  await page.getByText('Remove', { exact: true }).last().click();
  await pressWhenRead(page.getByText('Yes, remove'));
  await expect(page.getByText('Sparrow, spare')).toBeHidden();
  await toPay(page, '₹1,840');
});

test('says that the cart could not be had, and gets it on a second try', async ({ page, open, services }) => {
  await services({ path: '/stores/1930/cart', kind: 'status', value: 500 });
  await open(`${BASKETS}?initialPath=cart`);
  await expect(page.getByText('Retry')).toBeVisible();
  await services();
  await page.getByText('Retry').click();
  await expect(page.getByText("It's lonely in here...")).toBeVisible();
});
