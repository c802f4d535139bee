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
