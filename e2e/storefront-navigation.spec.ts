import { randomUUID } from 'node:crypto';
import { expect, type Page, test } from 'playwright/test';

const NOWHERE = 'We can’t seem to find what you are looking for';
const SHOP = 'brenzo://doriv/store/tara-jewels';

const open = (page: Page, url = '', user = 'meera') =>
  page.goto(`/?app=storefront&panel=none&world=${randomUUID()}&user=${user}&url=${encodeURIComponent(url)}`);
async function back(page: Page) {
  await page.evaluate(() => window.preview?.back());
  // A finger is no faster than the slide to the screen below.
  await page.waitForTimeout(400);
}
const follow = (page: Page, url: string) => page.evaluate(link => window.preview?.openLink(link), url);

const tab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true });
const isGone = (page: Page) => expect(page.getByText('Open the app again')).toBeVisible();

test('a link into a store leads back through its front to the home', async ({ page }) => {
  await open(page, `${SHOP}?initialPath=about`);
  await expect(tab(page, 'About')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Tara Jewels' })).toBeVisible();
  await back(page);
  await expect(tab(page, 'About')).toBeHidden();
  await back(page);
  await expect(tab(page, 'Activity')).toBeVisible();
  await back(page);
  await isGone(page);
});

test('a link to nowhere leads home, by the key and by the arrow', async ({ page }) => {
  await open(page, 'brenzo://doriv/no/such/page');
  await expect(page.getByText(NOWHERE)).toBeVisible();
  await back(page);
  await expect(tab(page, 'Activity')).toBeVisible();

  await follow(page, 'brenzo://doriv/no/such/page');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText(NOWHERE)).toBeHidden();
  await expect(tab(page, 'Activity')).toBeVisible();
});

test('a store that doesn’t exist leaves a way back and one home', async ({ page }) => {
  await open(page, 'brenzo://doriv/store/no-such-store');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(tab(page, 'Activity')).toBeVisible();

  await follow(page, 'brenzo://doriv/store/no-such-store');
  await page.getByText('Go home').click();
  await expect(tab(page, 'Activity')).toBeVisible();
});

test('links that arrive open on top, and the key goes back one by one', async ({ page }) => {
  await open(page);
  await expect(tab(page, 'Activity')).toBeVisible();
  await follow(page, 'brenzo://doriv/carts');
  await expect(tab(page, 'Carts')).toBeVisible();

  await follow(page, `${SHOP}?initialPath=about`);
  await expect(tab(page, 'About')).toBeVisible();
  // The same store again, at another place.
  await follow(page, `${SHOP}?initialPath=no/such/page`);
  await expect(page.getByText(NOWHERE)).toBeVisible();
  // A page of the root stack, above both.
  await follow(page, 'brenzo://doriv/no/such/page');
  await expect(page.getByText(NOWHERE)).toHaveCount(2);

  await back(page);
  await expect(page.getByText(NOWHERE)).toHaveCount(1);
  await back(page);
  await expect(page.getByText(NOWHERE)).toHaveCount(0);
  await back(page);
  await expect(tab(page, 'About')).toBeVisible();
  await back(page);
  await expect(tab(page, 'About')).toBeHidden();
  await back(page);
  await expect(tab(page, 'Carts')).toBeVisible();
  await back(page);
  await isGone(page);
});

test('the first tab leaves for the host app', async ({ page }) => {
  await open(page);
  await page.getByRole('tab', { name: 'Brenzo' }).click();
  await isGone(page);
});

test('a guest who opens the account is asked to log in first', async ({ page }) => {
  await open(page, `${SHOP}?initialPath=about`, 'guest');
  await page.getByRole('tab', { name: 'My Account' }).click();
  await expect(page.getByRole('button', { name: 'Meera Iyer' })).toBeVisible();
  await expect(tab(page, 'About')).toBeVisible();
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  await page.getByRole('tab', { name: 'My Account' }).click();
  await expect(tab(page, 'About')).toBeHidden();
});

test('the tab bar makes room while the shopper scrolls down', async ({ page }) => {
  await open(page);
  const bar = page.getByRole('tablist');
  await expect(bar).toBeInViewport();
  // The feed goes on below the window by then.
  await page.getByText('Good finds today').waitFor({ state: 'attached' });

  await page.mouse.move(195, 420);
  await page.mouse.wheel(0, 400);
  await expect(bar).not.toBeInViewport();
  await page.mouse.wheel(0, -200);
  await expect(bar).toBeInViewport();
});
