import type { Page } from 'playwright/test';
import { expect, test } from './journey';

const STORE = 'brenzo://doriv/store';

const heart = (page: Page) => page.getByRole('switch', { name: 'HeartFilled' });
const scroll = async (page: Page, by: number) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, by);
};

test('a store opens from the feed with what is known of it, and is followed here and there', async ({
  page,
  open,
}) => {
  await open();
  const card = page.getByRole('button', { name: 'Collection' }).filter({ hasText: 'Phool Gali' });
  await expect(async () => {
    await scroll(page, 400);
    await expect(card).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  const heartInFeed = card.getByRole('switch');
  await expect(heartInFeed).toHaveAttribute('aria-checked', 'false');

  let answer = () => {};
  const answered = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route(/\/stores\/phool-gali/, route => answered.then(() => route.continue()));
  const catalogue = page.waitForRequest(/phool-gali\/catalog/);
  await card.getByText('Phool Gali').click();
  await catalogue;
  await expect(card).not.toBeInViewport();
  await expect(page.getByText('Phool Gali').last()).toBeInViewport();
  await expect(heart(page)).toBeHidden();

  answer();
  await heart(page).click();
  await expect(page.getByTestId('followed')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heartInFeed).toHaveAttribute('aria-checked', 'true');
});

test('a refused follow is taken back', async ({ page, open, services }) => {
  await open(`${STORE}/loom-and-light`);
  await expect(page.getByTestId('follow-cta')).toBeVisible();
  // The path leaves out the request whether the shopper follows the store, which may still be under way.
  await services({ path: '/api/v2/stores', kind: 'bodyStatus', value: 500, times: 1 });
  await page.getByTestId('follow-cta').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByTestId('follow-cta')).toBeVisible();
});

test('a follow whose answer is lost shows as what the server made of it', async ({
  page,
  open,
  services,
}) => {
  await open(`${STORE}/loom-and-light`);
  await expect(page.getByTestId('follow-cta')).toBeVisible();
  await services({ path: '/api/v2/stores', kind: 'drop', times: 1 });
  await page.getByTestId('follow-cta').click();
  await expect(page.getByText('This kivo will now be available')).toBeVisible();
  await expect(page.getByTestId('followed')).toBeVisible();
});

test('a store that turns out to be deleted is left, once the shopper knows', async ({
  page,
  open,
  services,
}) => {
  await open(`${STORE}/loom-and-light`);
  await expect(page.getByTestId('follow-cta')).toBeVisible();
  await services({ path: '/api/v2/stores', kind: 'bodyStatus', value: 410, times: 1 });
  await page.getByTestId('follow-cta').click();
  await expect(page.getByText("This store isn't available anymore")).toBeVisible();

  const details = page.waitForRequest(/stores\/loom-and-light/);
  await page.getByText('OK, GOT IT').click();
  await details;
  await expect(page.getByText("This store isn't available anymore")).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Loom & Light' })).toBeVisible();
});

test('a shopper finds a section from far down the page', async ({ page, open }) => {
  await open(`${STORE}/kiln-and-co`, { user: 'guest' });
  await expect(page.getByRole('heading', { name: 'Kiln & Co' })).toBeVisible();
  await expect(heart(page)).toBeHidden();

  await scroll(page, 1200);
  await page.getByRole('button', { name: 'Categories' }).click();
  await page.getByRole('button', { name: 'Morning table', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Morning table 3 items', expanded: true })).toBeInViewport();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.getByText('Desert Dusk mug').last().click();
  await expect(page.getByRole('heading', { name: 'Desert Dusk mug' })).toBeVisible();
});

test('a shopper browses thousands of products, of which few are drawn', async ({ page, open }) => {
  await open(`${STORE}/two-thousand-drawers`);
  await expect(page.getByText('Indigo buttons, round, no. 1', { exact: true })).toBeVisible();
  await scroll(page, 1200);
  await page.getByRole('button', { name: 'Categories' }).click();
  await page.getByRole('button', { name: 'Needles', exact: true }).click();
  await expect(page.getByText('Indigo needles, round, no. 1', { exact: true })).toBeInViewport();

  const later = page.getByText(/needles, .*, no. 1\d\d$/);
  await expect(async () => {
    await scroll(page, 5000);
    await expect(later.first()).toBeVisible({ timeout: 500 });
  }).toPass();
  expect(await page.getByTestId('product-large-card').count()).toBeLessThan(40);
});

test('a store whose links and photos fail can be shopped in', async ({ page, open, services }) => {
  await services({ path: '/1001/social', kind: 'status', value: 500 });
  await open(`${STORE}/kiln-and-co`);
  await page.getByRole('button', { name: 'Add to cart' }).first().click();
  await expect(page.getByText('ABOUT US')).toBeVisible();
  await expect(page.getByText('my links')).toBeHidden();
  await expect(page.getByText('checkout my latest content')).toBeHidden();
});

test('a catalogue that fails leaves the store standing, and can be asked for again', async ({
  page,
  open,
  services,
}) => {
  await services({ path: '/kiln-and-co/catalog', kind: 'bodyStatus', times: 1 });
  await open(`${STORE}/kiln-and-co`);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: /^Recommended/ })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Kiln & Co' })).toBeVisible();
  await expect(page.getByTestId('stories-container')).toBeVisible();
});

for (const [name, slug, text] of [
  ['a deleted store', 'old-lantern', 'This store is no longer available'],
  ['a blocked store', 'too-good-deals', 'Store is blocked'],
  ['a closed store', 'monsoon-mercantile', 'permanently closed by the seller'],
  ['an empty store', 'blank-canvas-studio', 'Opening our shelves next week.'],
] as const) {
  test(`${name} says so and leads home`, async ({ page, open }) => {
    await open(`${STORE}/${slug}`);
    await expect(page.getByText(text)).toBeVisible();
    await page
      .getByRole('button', { name: /^(Go )?Back$|^Retry$/ })
      .first()
      .click();
    await expect(page.getByRole('tab', { name: 'Activity', selected: true })).toBeVisible();
  });
}

test('what covers a store goes with it when a link leads elsewhere, and is back with it', async ({
  page,
  open,
  follow,
  back,
}) => {
  await open(`${STORE}/too-good-deals`);
  const notice = page.getByText('Store is blocked');
  await expect(notice).toBeInViewport();

  await follow('brenzo://doriv/account/followed-stores');
  await page.getByRole('button', { name: 'Unfollow Kiln & Co' }).click();
  await expect(notice).not.toBeInViewport();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await back();
  await expect(notice).toBeInViewport();
});
