import { expect, test } from './journey';

test('a store is found by its name while the network dawdles, and opened', async ({
  page,
  open,
  back,
  services,
}) => {
  await open('brenzo://doriv/search');
  const field = page.getByPlaceholder('Enter the exact brand name here');
  // The answer to the first search arrives after that to the second.
  await services({ path: '/search', kind: 'delay', value: 1500, times: 1 });
  const first = page.waitForRequest(/query=phool&/);
  await field.fill('phool');
  await first;
  await field.fill('phool gali');
  const found = page.getByRole('link', { name: 'Phool Gali' });
  await expect(found).toBeVisible();
  await expect(page.getByText('1 store')).toBeVisible();

  await found.getByText('Visit Site').click();
  await expect(page.getByRole('heading', { name: 'Phool Gali' })).toBeVisible();
  await back();
  await expect(found).toBeInViewport();
});

test('every page of a long result comes, one that failed too', async ({ page, open, services }) => {
  await open('brenzo://doriv/search?q=an');
  await expect(page.getByText('24 stores')).toBeVisible();
  await services({ path: '/search', kind: 'status', value: 500, times: 1 });
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, -200);
    await page.mouse.wheel(0, 900);
    await expect(page.getByRole('link', { name: 'Khilona Works' })).toBeInViewport({ timeout: 300 });
  }).toPass();
});

test('a product is found in its store and put into the cart', async ({ page, open, back }) => {
  await open('brenzo://doriv/store/kiln-and-co');
  await page.getByTestId('search-cta').click();
  await page.getByPlaceholder('Search Kiln & Co').pressSequentially('teapot');
  const teapot = page
    .getByRole('link', { name: 'Open product' })
    .filter({ hasText: 'Long afternoon teapot' });
  await teapot.getByText('Add to cart').click();
  await expect(teapot.getByText('1', { exact: true })).toBeVisible();
  await back();
  await expect(page.getByText('1 item', { exact: true }).first()).toBeVisible();
});

test('a collection opens from its link, and each step back leads where it came from', async ({
  page,
  open,
  follow,
  back,
}) => {
  await open('brenzo://doriv/collection/STORE/festive-table');
  await expect(page.getByText('The festive table')).toBeVisible();
  await follow('brenzo://doriv/collection/STORE/made-by-hand');
  await expect(page.getByText('Not in a hurry')).toBeInViewport();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Sweets, lights and plates')).toBeInViewport();
  await back();
  await expect(page.getByText('Your orders')).toBeVisible();
});

test('the stores that a shopper loves, and those opened lately, open from the home', async ({
  page,
  open,
  back,
}) => {
  await open('brenzo://doriv/store/phool-gali', { user: 'farah' });
  await expect(page.getByRole('heading', { name: 'Phool Gali' })).toBeVisible();
  await back();
  await page.getByText('Show all').click();
  await expect(page.getByText('Your favorites')).toBeVisible();
  await expect(page.getByText('Four generations at the same pit loom')).toBeInViewport();
  await back();

  const lately = page.getByText('Pick up where you left');
  await page.mouse.move(195, 500);
  while (!(await lately.isVisible())) await page.mouse.wheel(0, 600);
  await lately.click();
  await expect(page.getByText('Your recent kivos')).toBeVisible();
  await page.getByRole('button', { name: /^Phool Gali/ }).click();
  await expect(page.getByRole('heading', { name: 'Phool Gali' })).toBeVisible();
});
