import type { Page } from 'playwright/test';
import { expect, test } from './journey';

test.use({ app: 'fervola' });

const COLLECTION = 'dovezuzavozo://collectiondetails/80402';
const tile = (page: Page, name: string) =>
  page.getByTestId('RestaurantTileTestID').filter({ hasText: name }).first();

test('leads from a collection to a restaurant and its menu, and back to the same place', async ({
  page,
  open,
  back,
}) => {
  await open(COLLECTION);
  await expect(tile(page, 'Kasoori Rasoi')).toBeVisible();
  await page.getByTestId('filterItemsPress').filter({ hasText: '25% off or more' }).click();
  await expect(tile(page, 'Dum & Deg')).toHaveCount(0);
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(tile(page, 'Punjab Junction 63')).toBeInViewport({ timeout: 300 });
  }).toPass();
  const restaurant = tile(page, 'Punjab Junction 63');
  // Waits until the tile stands still.
  await restaurant.click({ trial: true });
  const place = await restaurant.boundingBox();
  await restaurant.click();
  await page.getByTestId('viewGallery').click();
  await expect(page.getByTestId('tab-container')).toBeVisible();
  await page.getByRole('button', { name: 'View Menu' }).click();
  await expect(page.getByText('1/3')).toBeVisible();
  await back();
  await back();
  await back();
  await expect.poll(() => restaurant.boundingBox()).toEqual(place);
});

test('puts another collection into its place by a tap, and is back by its link', async ({
  page,
  open,
  follow,
}) => {
  await open('dovezuzavozo://home');
  for (const _ of ['first', 'again']) {
    await follow(COLLECTION);
    await expect(tile(page, 'Kasoori Rasoi')).toBeInViewport();
    await page.getByText('Pizza night', { exact: true }).filter({ visible: true }).click();
    await expect(tile(page, 'Nonna on 12th')).toBeInViewport();
    await expect(tile(page, 'Kasoori Rasoi')).not.toBeInViewport();
    await expect(page.getByTestId('collectionLeftAppBarTitle')).toHaveText('Pizza night');
  }
});

test('shows a collection that has no filters', async ({ page, open }) => {
  await page.route('**/graphql', async route => {
    if (!route.request().postData()?.includes('getCollectionsDetail')) return route.continue();
    const answer = await (await route.fetch()).json();
    const collection = answer.data.getCollectionsDetail;
    collection.data = collection.data.filter((row: { type: string }) => !row.type.includes('Filter'));
    return route.fulfill({ json: answer });
  });
  await open(COLLECTION);
  await expect(tile(page, 'Kasoori Rasoi')).toBeVisible();
});

test('keeps the rows when a filter fails, and says so', async ({ page, open }) => {
  await open(COLLECTION);
  await expect(tile(page, 'Kasoori Rasoi')).toBeVisible();
  await page.route('**/graphql', route => route.abort());
  await page.getByTestId('filterItemsPress').first().click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(tile(page, 'Kasoori Rasoi')).toBeVisible();

  // The filter doesn't return with the next collection, either.
  await page.unroute('**/graphql');
  const asked = page.waitForRequest(request => !!request.postData()?.includes('getCollectionsDetail'));
  await page.getByText('Pizza night', { exact: true }).filter({ visible: true }).click();
  expect((await asked).postDataJSON().variables.filters).toBeNull();
});

test('says so when there is no such restaurant, and leads back', async ({ page, open }) => {
  await open('dovezuzavozo://details/99');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByTestId('BACK_PRESS').click();
  await expect(page.getByText('Your bookings')).toBeVisible();
});

async function fingersOn(page: Page) {
  const touch = await page.context().newCDPSession(page);
  const fingers = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: [x: number, y: number][]) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });
  const swipeLeft = async (y: number) => {
    await fingers('touchStart', [340, y]);
    for (const x of [320, 280, 220, 160, 100]) await fingers('touchMove', [x, y]);
    await fingers('touchEnd');
  };
  return { fingers, swipeLeft };
}

test('follows the fingers on a photo', async ({ page, open }) => {
  await open('dovezuzavozo://gallery/410021');
  await page.getByTestId('image-element').first().click();
  await expect(page.getByText(/^1\/\d/)).toBeVisible();
  const { fingers, swipeLeft } = await fingersOn(page);
  const photo = page.getByTestId('mediaZoom').first().locator('img').first();
  const width = async () => (await photo.boundingBox())?.width ?? 0;
  await expect.poll(width).toBeGreaterThan(300);
  const fitted = await width();

  await fingers('touchStart', [180, 400], [220, 400]);
  for (const reach of [25, 40, 60, 80]) await fingers('touchMove', [200 - reach, 400], [200 + reach, 400]);
  await fingers('touchEnd');
  await expect.poll(width).toBeGreaterThan(fitted * 1.3);

  for (const _ of ['first', 'second']) {
    await fingers('touchStart', [200, 400]);
    await fingers('touchEnd');
  }
  await expect.poll(width).toBeCloseTo(fitted, 0);

  await swipeLeft(400);
  await expect(page.getByText(/^2\/\d/)).toBeVisible();
});

test('keeps the page while a finger moves through its video', async ({ page, open }) => {
  await open('dovezuzavozo://details/410021');
  await expect(page.getByTestId('viewGallery')).toBeVisible();
  await page.touchscreen.tap(190, 200);
  await expect(page.getByText('1/5')).toBeVisible();
  const { swipeLeft } = await fingersOn(page);
  await swipeLeft(400);
  await expect(page.getByText('2/5')).toBeVisible();

  await page.getByRole('button', { name: 'Pause' }).click();
  const line = page.getByLabel('Position');
  const played = async () => (await line.locator('div').last().boundingBox())?.width;
  const { y = 0, height = 0 } = (await line.boundingBox()) ?? {};
  await swipeLeft(y + height / 2);
  await expect.poll(played).toBeCloseTo(84, -1);
  await expect(page.getByText('2/5')).toBeVisible();
});

test('closes a sheet by a tap beside it, though it was touched while it rose', async ({ page, open }) => {
  await open('dovezuzavozo://details/410021');
  const hours = page.getByText('Opening hours');
  await page.getByText('See all timings').click();
  await hours.waitFor();
  await page.mouse.click(195, (page.viewportSize()?.height ?? 0) - 20);
  await expect(page.getByText('Saturday and Sunday')).toBeInViewport({ ratio: 1 });
  await expect(async () => {
    await page.mouse.click(195, 60);
    await expect(hours).toBeHidden({ timeout: 1000 });
  }).toPass({ timeout: 8000 });
});
