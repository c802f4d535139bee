import type { Page } from 'playwright/test';
import { expect, test } from './journey';

test.use({ app: 'fervola' });

const HOME = 'dovezuzavozo://home';
const RESTAURANT = 'dovezuzavozo://details/410021';
const restaurant = (page: Page) => page.getByText('Tamarind Courtyard').first();

/** Part of the home that shows whatever the services answer. */
const home = (page: Page) => page.getByTestId('searchBarTestID');
const askGraphQL = (page: Page) =>
  page.waitForRequest(request => request.url().endsWith('/graphql') && request.method() === 'POST');

test('opens at home, also without a host', async ({ page, open }) => {
  await open(HOME);
  await expect(home(page)).toBeVisible();
  await open(HOME, { user: 'none' });
  await expect(home(page)).toBeVisible();
});

test('opens its link, leads back home, and opens the link again', async ({ page, open, back }) => {
  await open(RESTAURANT);
  await expect(restaurant(page)).toBeVisible();
  await back();
  await expect(home(page)).toBeVisible();
  const calls = await page.evaluate(() => window.preview?.calls());
  expect(calls?.find(({ name }) => name === 'logClickEvent')?.args).toContain('FV-Details');

  await back();
  await page.getByText('Open the app again').click();
  await expect(restaurant(page)).toBeVisible();
});

test('asks anew with the headers of another diner', async ({ page, open }) => {
  const firstRequest = askGraphQL(page);
  await open(HOME);
  expect((await firstRequest).headers()).toMatchObject({ token: 'token-meera' });
  await expect(home(page)).toBeVisible();

  // Waits for the new diner's request, as the home may still be making the last one's.
  const nextRequest = page.waitForRequest(request => request.headers().token === 'token-new');
  await page.evaluate(() => window.preview?.foreground({ token: 'token-new', userId: '77' }));
  expect((await nextRequest).headers()).toMatchObject({ userid: '77' });
});

for (const fault of [
  { kind: 'status', value: 500 },
  { kind: 'delay', value: 20_000 },
] as const) {
  test(`opens while the GraphQL service has a fault: ${fault.kind}`, async ({
    page,
    open,
    back,
    services,
  }) => {
    await services({ path: '/graphql', ...fault });
    const asked = askGraphQL(page);
    await open(RESTAURANT);
    await asked;
    await expect(
      page.getByText('Something went wrong').or(page.getByTestId('restaurantDetailShimmer')).first(),
    ).toBeVisible();
    await back();
    await expect(home(page)).toBeVisible();
  });
}

test('leads a new diner from the onboarding into the app', async ({ page, open }) => {
  await open('dovezuzavozo://onboarding');
  await expect(page.getByTestId('video_player')).toBeVisible();
  await page.getByRole('button', { name: 'Explore restaurants' }).click();
  await expect(home(page)).toBeVisible();
});

test('goes home when the onboarding can’t be fetched', async ({ page, open, services }) => {
  await services({ path: '/graphql', kind: 'status', value: 500 });
  await open('dovezuzavozo://onboarding');
  await expect(home(page)).toBeVisible();
});
