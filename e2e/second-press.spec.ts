import type { Locator, Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

type Box = { x: number; y: number; width: number; height: number };

/** Where the button has come to rest. */
async function boxOf(button: Locator) {
  await button.hover();
  return (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
}

/** Presses in the same place after each of the pauses, whatever comes of it. */
async function pressHastily(page: Page, { x, y, width, height }: Box, ...pauses: number[]) {
  for (const pause of pauses) {
    await page.waitForTimeout(pause);
    await page.mouse.click(x + width / 2, y + height / 2);
  }
}

for (const answersAfter of [0, 1500]) {
  test(`orders nothing unread from a cart that comes after ${answersAfter} ms`, async ({
    page,
    open,
    services,
    sent,
  }) => {
    await open('brenzo://doriv/store/the-open-larder', { user: 'meera' });
    await page.getByText('To Read').click();
    const guide = page.getByLabel('Open product').filter({ hasText: 'Recipes for too many limes' });
    await guide.getByText('Add to cart').click();
    await services({ path: '/cart', kind: 'delay', value: answersAfter, times: 1 });
    await page.getByText('Your cart (1)').click();
    const buy = page.getByText('Buy now for free');
    await pressHastily(page, await boxOf(buy), 0);
    await expect(buy).toBeVisible();
    expect(sent.filter(({ path }) => path.includes('/orders/stores'))).toEqual([]);
    await pressWhenRead(buy);
    await expect(page.getByText(/placed successfully/)).toBeVisible();
  });
}

test('opens the addresses at once, and chooses none unread', async ({ page, open }) => {
  await open('brenzo://doriv/store/the-open-larder', { user: 'meera' });
  await page.getByLabel('Open product').filter({ hasText: 'Lime pickle' }).getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
  await page.getByText('Select address', { exact: true }).click();
  const address = page.getByText(/Gulmohar/);
  await pressHastily(page, await boxOf(address), 0);
  await expect(page.getByText('Choose a delivery address')).toBeVisible();
  await pressWhenRead(address);
  await expect(page.getByText('Proceed to payment')).toBeVisible();
});

test('opens nothing by the second of two quick presses beside a sheet', async ({ page, open }) => {
  await open('brenzo://doriv/store/the-open-larder', { user: 'meera' });
  await page.getByLabel('Open product').filter({ hasText: 'Lime pickle' }).getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
  const menu = await boxOf(page.getByRole('button', { name: 'More' }));
  await page.getByText('Select address', { exact: true }).click();
  await expect(page.getByText('Choose a delivery address')).toBeVisible();
  await pressHastily(page, menu, 500, 150);
  await expect(page.getByText('Choose a delivery address')).toBeHidden();
  await page.waitForTimeout(500);
  await expect(page.getByText('Clear cart')).toBeHidden();
});

test.describe('dining out', () => {
  test.use({ app: 'fervola' });

  test('books no table unread', async ({ page, open }) => {
    await open(
      'dovezuzavozo://buydealreview/?restaurantId=410058&dealCategory=RESERVATION&itemId=410058-table&count=2',
    );
    const confirm = page.getByText('Confirm booking');
    await pressHastily(page, await boxOf(confirm), 0);
    await page.waitForTimeout(500);
    await expect(confirm).toBeVisible();
    await pressWhenRead(confirm);
    await expect(page.getByText('Booking confirmed', { exact: true }).first()).toBeVisible();
  });
});
