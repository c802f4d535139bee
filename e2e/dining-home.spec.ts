import type { Locator, Page, Route } from 'playwright/test';
import { expect, test } from './journey';

test.use({ app: 'fervola' });

const HOME = 'dovezuzavozo://home';
const headline = (page: Page) => page.getByText(/\d+ restaurants? to explore/);
const tile = (page: Page, name: string) =>
  page.getByTestId('homeRestaurantTile').filter({ hasText: name }).first();
const isListing = (data: string | null) => !!data?.includes('"operationName":"homeListing"');

/** Scrolls the feed with the wheel until the element shows. */
async function scrollTo(page: Page, sought: Locator) {
  await expect(page.getByText('What are you in the mood for?')).toBeVisible();
  await page.mouse.move(195, 500);
  for (let turn = 0; turn < 60 && !(await sought.isVisible()); turn++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(80);
  }
  await expect(sought).toBeVisible();
}

test('narrows the restaurants by a filter, and loads more of them on the way down', async ({
  page,
  open,
}) => {
  await open(HOME);
  const filter = page.getByTestId('filterItemsPress').first();
  await scrollTo(page, filter);
  const all = await headline(page).innerText();
  await filter.click();
  await expect(headline(page)).not.toHaveText(all);
  await filter.click();
  await expect(headline(page)).toHaveText(all);

  const nextPage = page.waitForResponse(
    response =>
      isListing(response.request().postData()) &&
      response.request().postData()?.includes('nextOffset') === true,
  );
  await scrollTo(page, tile(page, 'Monsoon Table'));
  expect((await nextPage).ok()).toBe(true);
});

test('keeps the filters at hand while more restaurants load', async ({ page, open }) => {
  let isAsked = false;
  let answer = () => {};
  const held = new Promise<void>(resolve => {
    answer = resolve;
  });
  await page.route('**/graphql', async route => {
    const data = route.request().postData();
    if (isListing(data) && data?.includes('"nextOffset"')) {
      isAsked = true;
      await held;
    }
    await route.continue();
  });
  await open(HOME);
  await scrollTo(page, tile(page, 'Third Lane Burgers'));
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    expect(isAsked).toBe(true);
  }).toPass();
  await expect(page.getByText('Filters', { exact: true }).filter({ visible: true })).toBeInViewport();
  answer();
  await scrollTo(page, tile(page, 'Monsoon Table'));
});

test('narrows them in the filter sheet, from where the filters stick to the top', async ({ page, open }) => {
  await open(HOME);
  await scrollTo(page, tile(page, 'Tamarind Courtyard'));
  await page.getByText('Filters', { exact: true }).filter({ visible: true }).click();
  await page.getByText('Cuisines', { exact: true }).click();
  await page.getByText('Seafood', { exact: true }).click();
  await page.getByText('Apply', { exact: true }).click();
  await expect(headline(page)).toBeInViewport();
  await expect(tile(page, 'Tamarind Courtyard')).toBeVisible();
});

test('shows a heart on every tile of its restaurant', async ({ page, open }) => {
  await open(HOME);
  const nearby = page.getByTestId('nearByRestaurantItemId');
  await scrollTo(page, nearby);
  await nearby.getByTestId('heart_unmarked').first().click();
  await expect(nearby.getByTestId('heart_marked')).toBeVisible();
  await scrollTo(page, tile(page, 'Kasoori Rasoi'));
  await expect(tile(page, 'Kasoori Rasoi').getByTestId('heart_marked')).toBeVisible();
});

test('says that the restaurants did not come, and fetches them again', async ({ page, open }) => {
  const fail = (route: Route) =>
    isListing(route.request().postData()) ? route.fulfill({ status: 500 }) : route.continue();
  await page.route('**/graphql', fail);
  await open(HOME);
  const retry = page.getByRole('button', { name: 'Refresh' });
  await scrollTo(page, retry);
  // The last widgets above may still load and push the button down, away from the finger.
  await retry.scrollIntoViewIfNeeded();
  await expect(async () => {
    const place = await retry.boundingBox();
    await page.waitForTimeout(700);
    expect(await retry.boundingBox()).toEqual(place);
  }).toPass();
  await page.unroute('**/graphql', fail);
  await retry.click();
  await expect(headline(page)).toBeVisible();
});
