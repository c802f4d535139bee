import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const CARTS = 'brenzo://doriv/carts';
const STORE = 'brenzo://doriv/store';
const NANDINI = { user: 'nandini' };

async function clearFirst(page: Page) {
  await page.getByLabel('More', { exact: true }).first().click();
  await page.getByRole('menuitem', { name: 'Clear cart' }).click();
  await expect(page.getByText('Your "Kiln & Co" cart was removed')).toBeVisible();
}

test('gives a cleared cart back, and clears it for good once it is told why', async ({
  page,
  open,
  follow,
  sent,
}) => {
  const clears = () => sent.filter(({ path }) => path.endsWith('/carts/clear')).length;
  await page.clock.install();
  await open(CARTS, NANDINI);
  await clearFirst(page);
  // The clock is stopped, as a busy machine might miss the time for the undo.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 2000));
  await page.getByText('UNDO').click();
  await page.clock.resume();
  await expect(page.getByText('Desert Dusk mug')).toBeVisible();
  expect(clears()).toBe(0);

  await clearFirst(page);
  await page.getByText('Too expensive').click();
  await page.getByLabel('Send').click();
  await expect(page.getByText('It’ll help Kiln & Co get even better')).toBeVisible();
  await expect(page.getByText('Desert Dusk mug')).toBeHidden();
  expect(clears()).toBe(1);

  await follow(`${STORE}/kiln-and-co`);
  await expect(page.getByText('Desert Dusk mug').first()).toBeVisible();
  await expect(page.getByText(/^Your cart/)).toBeHidden();
});

test('clears all carts, and leads on to the shops', async ({ page, open }) => {
  await open(CARTS, NANDINI);
  const clearAll = page.getByText('Clear all carts', { exact: true });
  await expect(page.getByText('Desert Dusk mug')).toBeVisible();
  await expect(async () => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 5000);
    await expect(clearAll).toBeInViewport({ timeout: 500 });
    await expect(page.getByText('Phool Gali')).toBeVisible({ timeout: 500 });
  }).toPass();
  await clearAll.click();
  await pressWhenRead(page.getByRole('dialog').getByText('Clear all carts'));
  await expect(page.getByText('Why did you clear all your carts?')).toBeVisible();
  await page.getByLabel('Close').click();
  await page.getByText('Explore Doriv').click();
  await expect(page.getByText('Time for a fresh start!')).toBeHidden();
});

test('keeps what was chosen on a day without network', async ({ page, open, services }) => {
  await open(`${STORE}/paper-boat-press`);
  const cards = page.getByLabel('Open product').filter({ hasText: 'Flower cards' }).first();
  await cards.scrollIntoViewIfNeeded();
  await services({ path: '/cart', kind: 'refuse' });
  await cards.getByText('Add to cart').click();
  await expect(page.getByText('Your cart (1)')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Your cart (1)')).toBeVisible();

  await services();
  await open(CARTS);
  await expect(page.getByText('Paper Boat Press')).toBeVisible();
  await expect(page.getByText('Flower cards')).toBeVisible();
});
