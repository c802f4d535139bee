import type { Page } from 'playwright/test';
import { expect, test } from './journey';

const STORE = 'brenzo://doriv/store';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a variant chosen on its page is in the cart, and the store shows it', async ({ page, open, back }) => {
  await open(`${STORE}/kiln-and-co`);
  const card = page.getByLabel('Open product').filter({ hasText: 'Desert Dusk mug' }).first();
  await card.scrollIntoViewIfNeeded();
  await card.getByText('Desert Dusk mug').click();
  await expect(page.getByRole('heading', { name: 'Desert Dusk mug' })).toBeVisible();

  await page.getByRole('radio', { name: 'Moss' }).click();
  await button(page, 'Add to cart').click();
  await expect(page.getByText('Your cart (1)').filter({ visible: true })).toBeVisible();
  await button(page, 'Add').click();
  await expect(page.getByText('Your cart (2)').filter({ visible: true })).toBeVisible();
  await page.getByRole('radio', { name: 'Terracotta' }).click();
  await expect(button(page, 'Add to cart')).toBeVisible();

  await page.getByText('Your cart (2)').filter({ visible: true }).click();
  await expect(page.getByText('Bill Details')).toBeVisible();
  await back();
  await expect(page.getByRole('heading', { name: 'Desert Dusk mug' })).toBeVisible();

  await back();
  await expect(card.getByText('2', { exact: true })).toBeVisible();
  await expect(page.getByText('Your cart (2)').filter({ visible: true })).toBeVisible();
});
