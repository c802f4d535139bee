import { randomUUID } from 'node:crypto';
import { expect, type Page, test } from 'playwright/test';

const FEED = 'Good finds today';
const SESSION_KEY = '@doriv_sessionDetails';

/** Opens the storefront in a world of its own; requests are noted as path and headers. */
async function open(page: Page, query: string) {
  const asked: { path: string; headers: Record<string, string> }[] = [];
  page.on('request', request => {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith('/consumer/') && request.method() !== 'OPTIONS') {
      asked.push({ path: pathname.replace('/consumer', ''), headers: request.headers() });
    }
  });
  await page.goto(`/?app=storefront&panel=none&world=${randomUUID()}&${query}`);
  return asked;
}

const storeSession = (page: Page, session: object) =>
  page.addInitScript(
    ([key, value]) => {
      if (!localStorage.getItem(key)) localStorage.setItem(key, value);
    },
    [SESSION_KEY, JSON.stringify(session)] as const,
  );

const storedSession = (page: Page) =>
  page.evaluate(key => JSON.parse(localStorage.getItem(key) ?? 'null'), SESSION_KEY);

const MEERA = { tid: 'tid-meera', sid: 'sid-meera', token: 'token-meera', userId: '1001', userName: 'Meera' };

test('a guest opens the app for the first time', async ({ page }) => {
  const asked = await open(page, 'user=guest&headers=none');
  await expect(page.getByText(FEED)).toBeVisible();
  expect(asked.map(({ path }) => path)).not.toContain('/api/v1/user/profile');
  expect(asked.every(({ headers }) => headers.deviceid && headers['request-id'])).toBe(true);
});

test('the host hands over the session', async ({ page }) => {
  const asked = await open(page, 'user=meera');
  await expect(page.getByText(FEED)).toBeVisible();
  expect(asked.map(({ path }) => path)).not.toContain('/api/v1/user/profile');
  for (const { headers } of asked)
    expect(headers).toMatchObject({ token: 'token-meera', platform: 'android' });
});

test('a stored session opens the app, and is over when the server says so', async ({ page }) => {
  await storeSession(page, MEERA);
  await open(page, 'user=guest&headers=none');
  await expect(page.getByText(FEED)).toBeVisible();
  expect(await storedSession(page)).toMatchObject({ token: 'token-meera', userName: 'Meera Iyer' });

  await page.evaluate(([key, value]) => localStorage.setItem(key, value), [
    SESSION_KEY,
    JSON.stringify({ ...MEERA, token: 'ended' }),
  ] as const);
  await page.reload();
  await expect(page.getByText(FEED)).toBeVisible();
  expect(await storedSession(page)).toMatchObject({ token: null, userId: '0' });
});

test('the services are out of reach, and come back', async ({ page }) => {
  await storeSession(page, MEERA);
  await open(page, 'user=guest&headers=none');
  await expect(page.getByText(FEED)).toBeVisible();
  await page.evaluate(() => window.preview?.network('off'));

  await page.reload();
  await expect(page.getByText('Connection Error')).toBeVisible();
  expect(await storedSession(page)).toMatchObject({ token: 'token-meera', userId: '1001' });

  await page.evaluate(() => window.preview?.network('normal'));
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText(FEED)).toBeVisible();
});
