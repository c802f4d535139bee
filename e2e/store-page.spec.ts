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

test('photos leave room for the scrollbar', async ({ page, world }) => {
  await page.goto(`${pageOf(world)}/about`);
  await page.getByRole('tab', { name: 'Photos (12)' }).click();
  const photo = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(photo('Photo 12')).toBeVisible();
  const topOf = async (name: string) => (await photo(name).boundingBox())?.y;
  await expect.poll(async () => (await topOf('Photo 3')) === (await topOf('Photo 1'))).toBe(true);

  await page.goto(`${pageOf(world)}/products/100101`);
  await expect(page.getByRole('button', { name: 'Next photo' })).toBeInViewport({ ratio: 1 });
});
