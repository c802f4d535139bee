import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const STORE = 'brenzo://doriv/store';

/** Scrolls to a product's card. */
async function card(page: Page, name: string) {
  const found = page.getByLabel('Open product').filter({ hasText: name }).first();
  await found.scrollIntoViewIfNeeded();
  return found;
}

test('puts a variant into the cart, counts it, and keeps it', async ({ page, open }) => {
  await open(`${STORE}/kiln-and-co`);
  const mug = await card(page, 'Desert Dusk mug');
  await mug.getByText('Add to cart').click();
  await page.getByText('Moss', { exact: true }).click();
  await page.getByText('Add to cart').last().click();
  await expect(page.getByText('Your cart (1)')).toBeVisible();

  await mug.getByLabel('Add', { exact: true }).click();
  await expect(page.getByText('Your customisations')).toBeVisible();
  const told = page.waitForRequest(
    request => request.method() === 'PUT' && !!request.postData()?.includes('"quantity":2'),
  );
  await page.getByLabel('Add', { exact: true }).last().click();
  await expect(page.getByText('Your cart (2)')).toBeVisible();
  await told;

  await page.reload();
  await expect(page.getByText('Your cart (2)')).toBeVisible();
});

test('offers to clear a cart that holds something of another kind', async ({ page, open }) => {
  await open(`${STORE}/paper-boat-press`);
  await (await card(page, 'Flower cards')).getByText('Add to cart').click();
  await expect(page.getByText('Your cart (1)')).toBeVisible();

  await page.getByText('Downloads').click();
  const planner = await card(page, 'Printable planner');
  await planner.getByText('Add to cart').click();
  await pressWhenRead(page.getByText('Clear and Proceed'));
  await expect(page.getByText('Your cart (1)')).toBeHidden();
  await planner.getByText('Add to cart').click();
  await expect(planner.getByText('Remove')).toBeVisible();
});
