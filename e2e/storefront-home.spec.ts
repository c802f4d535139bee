import { randomUUID } from 'node:crypto';
import { expect, type Page, test } from 'playwright/test';

const open = (page: Page) => page.goto(`/?app=storefront&panel=none&world=${randomUUID()}&user=meera`);

test('the feed goes on where the shopper left it', async ({ page }) => {
  await open(page);
  await page.getByText('See More').scrollIntoViewIfNeeded();
  await page.getByText('See More').click();
  const fifth = page.getByRole('button', { name: 'Collection' }).nth(4);
  await fifth.click();
  await expect(page.getByRole('heading', { name: 'New on Doriv' })).toBeHidden();
  await page.evaluate(() => window.preview?.back());
  await expect(fifth).toBeInViewport();
});

/** One of each kind of widget, from the top of the feed to its end. */
const CARDS = [
  'Order in transit',
  'Kiln & Co',
  'Nine sarees a month',
  'Phool Gali',
  'Phulkari jutti',
  'Evening lamp',
  'See all makers',
  'Explore all',
  'The Pickle Jar',
  'House plants',
];

test('each kind of card leads to a page, and back to itself', async ({ page }) => {
  test.slow();
  await open(page);
  const feed = page.getByTestId('home-feed');
  await feed.hover();
  for (const text of CARDS) {
    const card = feed.getByText(text).last();
    await expect(async () => {
      if (await card.isVisible()) await card.scrollIntoViewIfNeeded();
      else await page.mouse.wheel(0, 500);
      await expect(card).toBeInViewport({ ratio: 0.9, timeout: 300 });
    }).toPass();
    // Strips that drift never stand still for a press.
    await card.click({ force: true });
    await expect(feed, text).not.toBeInViewport();
    await page.evaluate(() => window.preview?.back());
    await expect(card).toBeInViewport();
  }
});

test('a pull at the top brings a new feed', async ({ page }) => {
  await open(page);
  await expect(page.getByText('Your orders')).toBeVisible();
  const asked = page.waitForRequest(/\/api\/v1\/home\?/);

  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await touch('touchStart', 300);
  for (let y = 320; y <= 460; y += 20) await touch('touchMove', y);
  await touch('touchEnd');

  await asked;
  await expect(page.getByText('Your orders')).toBeVisible();
});
