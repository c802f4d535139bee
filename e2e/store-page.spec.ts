import { PREVIEW_PORT } from '../scripts/settings.mjs';
import { expect, test } from './journey';

const pageOf = (world: string) => `http://kiln-and-co.${world}.localhost:${PREVIEW_PORT}`;

test('the browser’s back key leads from the cart to the product, then to the store', async ({
  page,
  world,
}) => {
  await page.goto(pageOf(world));
  await page.getByLabel('Open product').getByText('Desert Dusk mug').first().click();
  const name = page.getByRole('heading', { name: 'Desert Dusk mug' });
  await expect(name).toBeVisible();
  await page.getByRole('button', { name: 'Add to cart' }).filter({ visible: true }).first().click();
  await page.getByText('Your cart (1)').filter({ visible: true }).click();
  await expect(page.getByText('Bill Details')).toBeVisible();

  await page.goBack();
  await expect(name).toBeVisible();
  await page.goBack();
  await expect(page).toHaveTitle('Kiln & Co | Home');
});

test('a shared story opens on the store’s own page', async ({ page, world }) => {
  await page.goto(`${pageOf(world)}?story_id=1001-sb1`);
  await expect(page.getByRole('dialog').getByText('Behind the scenes', { exact: true })).toBeVisible();
});
