import { type APIRequestContext, expect, type Page, test } from 'playwright/test';
import { SERVICES_ORIGIN } from '../scripts/settings.mjs';

const HOME = 'dovezuzavozo://home';
const RESTAURANT = 'dovezuzavozo://details/12/true';

/** The services keep their faults by world, so each journey has its own. */
const worldOf = () => `fervola-shell-${test.info().testId}`;

const open = (page: Page, query = '') => page.goto(`/?app=fervola&world=${worldOf()}&${query}`);
const askGraphQL = (page: Page) =>
  page.waitForRequest(request => request.url().endsWith('/graphql') && request.method() === 'POST');
const breakServices = (request: APIRequestContext, fault: object) =>
  request.post(`${SERVICES_ORIGIN}/preview/faults`, {
    headers: { 'x-preview-world': worldOf() },
    data: { path: '/graphql', ...fault },
  });

test('opens at home, also without a host', async ({ page }) => {
  await open(page, `url=${HOME}`);
  await expect(page.getByText('Restaurants near you')).toBeVisible();
  await open(page, `url=${HOME}&user=none`);
  await expect(page.getByText('Restaurants near you')).toBeVisible();
});

test('opens its link, leads back home, and opens the link again', async ({ page }) => {
  await open(page, `url=${RESTAURANT}`);
  await expect(page.getByText('Restaurant', { exact: true })).toBeVisible();
  await page.evaluate(() => window.preview?.back());
  await expect(page.getByText('Restaurants near you')).toBeVisible();
  const calls = await page.evaluate(() => window.preview?.calls());
  expect(calls?.find(({ name }) => name === 'logClickEvent')?.args).toContain('FV-Details');

  await page.evaluate(() => window.preview?.back());
  await page.getByText('Open the app again').click();
  await expect(page.getByText('Restaurant', { exact: true })).toBeVisible();
});

test('asks anew with the headers of another diner', async ({ page }) => {
  const firstRequest = askGraphQL(page);
  await open(page, `url=${HOME}`);
  expect((await firstRequest).headers()).toMatchObject({ token: 'token-meera' });
  await expect(page.getByText('Restaurants near you')).toBeVisible();

  const nextRequest = askGraphQL(page);
  await page.evaluate(() => window.preview?.foreground({ token: 'token-new', userId: '77' }));
  expect((await nextRequest).headers()).toMatchObject({ token: 'token-new', userid: '77' });
});

for (const fault of [
  { kind: 'status', value: 500 },
  { kind: 'delay', value: 20_000 },
]) {
  test(`opens while the GraphQL service has a fault: ${fault.kind}`, async ({ page, request }) => {
    await breakServices(request, fault);
    const asked = askGraphQL(page);
    await open(page, `url=${RESTAURANT}`);
    await asked;
    await expect(page.getByText('Restaurant', { exact: true })).toBeVisible();
    await page.evaluate(() => window.preview?.back());
    await expect(page.getByText('Restaurants near you')).toBeVisible();
  });
}

test('leads a new diner from the onboarding into the app', async ({ page }) => {
  await open(page, 'url=dovezuzavozo://onboarding');
  await expect(page.getByTestId('video_player')).toBeVisible();
  await page.getByRole('button', { name: 'Explore restaurants' }).click();
  await expect(page.getByText('Restaurants near you')).toBeVisible();
});

test('goes home when the onboarding can’t be fetched', async ({ page, request }) => {
  await breakServices(request, { kind: 'status', value: 500 });
  await open(page, 'url=dovezuzavozo://onboarding');
  await expect(page.getByText('Restaurants near you')).toBeVisible();
});
