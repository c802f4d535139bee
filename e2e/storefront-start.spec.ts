import type { Page } from 'playwright/test';
import { expect, test } from './journey';

const FEED = 'Good finds today';
const SESSION_KEY = '@doriv_sessionDetails';
/** The host sends nothing, so the app uses its stored session. */
const SILENT_HOST = { user: 'guest', headers: 'none' };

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

test('a guest opens the app for the first time', async ({ page, open, sent }) => {
  await open('', SILENT_HOST);
  await expect(page.getByText(FEED)).toBeVisible();
  expect(sent.map(({ path }) => path)).not.toContain('/consumer/api/v1/user/profile');
  const asked = sent.filter(({ path }) => path.startsWith('/consumer/'));
  expect(asked.every(({ headers }) => headers.deviceid && headers['request-id'])).toBe(true);
});

test('the host hands over the session', async ({ page, open, sent }) => {
  await open();
  await expect(page.getByText(FEED)).toBeVisible();
  expect(sent.map(({ path }) => path)).not.toContain('/consumer/api/v1/user/profile');
  for (const { headers } of sent.filter(({ path }) => path.startsWith('/consumer/')))
    expect(headers).toMatchObject({ token: 'token-meera', platform: 'android' });
});

test('a stored session opens the app, and is over when the server says so', async ({ page, open }) => {
  await storeSession(page, MEERA);
  await open('', SILENT_HOST);
  await expect(page.getByText(FEED)).toBeVisible();
  await expect
    .poll(() => storedSession(page))
    .toMatchObject({ token: 'token-meera', userName: 'Meera Iyer' });

  await page.evaluate(([key, value]) => localStorage.setItem(key, value), [
    SESSION_KEY,
    JSON.stringify({ ...MEERA, token: 'ended' }),
  ] as const);
  await page.reload();
  await expect(page.getByText(FEED)).toBeVisible();
  await expect.poll(() => storedSession(page)).toMatchObject({ token: null, userId: '0' });
});

test('the services are out of reach, and come back', async ({ page, open, services }) => {
  await storeSession(page, MEERA);
  await open('', SILENT_HOST);
  await expect(page.getByText(FEED)).toBeVisible();
  await services({ path: '*', kind: 'refuse' });

  await page.reload();
  await expect(page.getByText('Connection Error')).toBeVisible();
  await expect.poll(() => storedSession(page)).toMatchObject({ token: 'token-meera', userId: '1001' });

  await services();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText(FEED)).toBeVisible();
});
