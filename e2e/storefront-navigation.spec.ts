import type { Page } from 'playwright/test';
import { expect, test } from './journey';

const NOWHERE = 'We can’t seem to find what you are looking for';
const SHOP = 'brenzo://doriv/store/tara-jewels';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true });
const isGone = (page: Page) => expect(page.getByText('Open the app again')).toBeVisible();

test('a link into a store leads back through its front to the home', async ({ page, open, back }) => {
  await open(`${SHOP}?initialPath=about`);
  await expect(tab(page, 'About')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Tara Jewels' }).last()).toBeVisible();
  await back();
  await expect(tab(page, 'About')).toBeHidden();
  await back();
  await expect(tab(page, 'Activity')).toBeVisible();
  await back();
  await isGone(page);
});

test('a link to nowhere leads home, by the key and by the arrow', async ({ page, open, follow, back }) => {
  await open('brenzo://doriv/no/such/page');
  await expect(page.getByText(NOWHERE)).toBeVisible();
  await back();
  await expect(tab(page, 'Activity')).toBeVisible();

  await follow('brenzo://doriv/no/such/page');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText(NOWHERE)).toBeHidden();
  await expect(tab(page, 'Activity')).toBeVisible();
});

test('a store that doesn’t exist leaves a way back and one home', async ({ page, open, follow }) => {
  await open('brenzo://doriv/store/no-such-store');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(tab(page, 'Activity')).toBeVisible();

  await follow('brenzo://doriv/store/no-such-store');
  await page.getByText('Go home').click();
  await expect(tab(page, 'Activity')).toBeVisible();
});

test('links that arrive open on top, and the key goes back one by one', async ({
  page,
  open,
  follow,
  back,
}) => {
  await open();
  await expect(tab(page, 'Activity')).toBeVisible();
  await follow('brenzo://doriv/carts');
  await expect(tab(page, 'Carts')).toBeVisible();

  await follow(`${SHOP}?initialPath=about`);
  await expect(tab(page, 'About')).toBeVisible();
  // The same store again, with another path.
  await follow(`${SHOP}?initialPath=no/such/page`);
  await expect(page.getByText(NOWHERE)).toBeVisible();
  // A page of the root stack, above both stores.
  await follow('brenzo://doriv/no/such/page');
  await expect(page.getByText(NOWHERE)).toHaveCount(2);

  await back();
  await expect(page.getByText(NOWHERE)).toHaveCount(1);
  await back();
  await expect(page.getByText(NOWHERE)).toHaveCount(0);
  await back();
  await expect(tab(page, 'About')).toBeVisible();
  await back();
  await expect(tab(page, 'About')).toBeHidden();
  await back();
  await expect(tab(page, 'Carts')).toBeVisible();
  await back();
  await isGone(page);
});

test('a review half written survives the links that arrive', async ({ page, open, follow, back }) => {
  const review = page.getByRole('textbox').filter({ visible: true });
  await open('brenzo://doriv/account/settings');
  await expect(page.getByText('Profile settings')).toBeVisible();
  await follow('brenzo://doriv/rating-and-review/730251/1009');
  await review.last().fill('Lovely paper');
  await follow('brenzo://doriv/rating-and-review/730412/1001');
  await expect(review.last()).toHaveValue('');
  // The account is already open below.
  await follow('brenzo://doriv/account/faq');
  await expect(page.getByText('What is Doriv?')).toBeVisible();

  await back();
  await expect(review.last()).toHaveValue('');
  await back();
  await expect(review.last()).toHaveValue('Lovely paper');
});

test('the first tab leaves for the host app', async ({ page, open }) => {
  await open();
  await page.getByRole('tab', { name: 'Brenzo' }).click();
  await isGone(page);
});

test('a guest who opens the account is asked to log in first', async ({ page, open }) => {
  await open(`${SHOP}?initialPath=about`, { user: 'guest' });
  await page.getByRole('tab', { name: 'My Account' }).click();
  await expect(page.getByRole('button', { name: 'Meera Iyer' })).toBeVisible();
  await expect(tab(page, 'About')).toBeVisible();
  await page.getByRole('button', { name: 'Meera Iyer' }).click();
  await page.getByRole('tab', { name: 'My Account' }).click();
  await expect(tab(page, 'About')).toBeHidden();
});

test('the tab bar makes room while the shopper scrolls down', async ({ page, open }) => {
  await open();
  const bar = page.getByRole('tablist');
  await expect(bar).toBeInViewport();
  // By then the feed has more widgets below the window.
  await page.getByText('Good finds today').waitFor({ state: 'attached' });

  await page.mouse.move(195, 420);
  await page.mouse.wheel(0, 400);
  await expect(bar).not.toBeInViewport();
  await page.mouse.wheel(0, -200);
  await expect(bar).toBeInViewport();
});
