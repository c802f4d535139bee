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

test('a product opens from the search, and leads to the store', async ({ page, world }) => {
  await page.goto(pageOf(world));
  await page.getByLabel('Search').first().click();
  await page.getByRole('textbox').fill('teapot');
  await page.getByText('Long afternoon teapot').filter({ visible: true }).click();
  await expect(page.getByRole('heading', { name: 'Long afternoon teapot' })).toBeVisible();
  await page.getByText('Kiln & Co', { exact: true }).filter({ visible: true }).first().click();
  await expect(page).toHaveTitle('Kiln & Co | Home');
});

test('an order’s items are chosen for a return', async ({ page, world }) => {
  const session = JSON.stringify({ tid: 'farah', token: 'token-farah', userId: '1102' });
  await page.addInitScript(value => localStorage.setItem('@doriv_sessionDetails', value), session);
  await page.goto(`${pageOf(world)}/order/730301`);
  await page.getByText('Return or Exchange').click();
  await page.getByRole('checkbox', { name: 'Long afternoon teapot' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Reason for return')).toBeVisible();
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
