import type { Page } from 'playwright/test';
import { PREVIEW_PORT } from '../scripts/settings.mjs';
import { expect, type Journey, test } from './journey';

const KNOWN = '9876543210';
const NEW = '9000000001';
const RIGHT_CODE = '123456';
const NO_NETWORK = { path: '*', kind: 'refuse' } as const;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const number = (page: Page) => page.getByPlaceholder('Phone Number');
const code = (page: Page) => page.getByTestId('input-otp');

/** As a guest, presses "My Account" in a store. */
async function askToLogIn({ page, open }: Pick<Journey, 'page' | 'open'>, user: 'guest' | 'none') {
  await open('https://tara-jewels.doriv.example/about', { user });
  await page.getByRole('tab', { name: 'My Account' }).click();
}

const isBackInStore = (page: Page) => expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();

test('the host logs the shopper in', async ({ page, open, sent }) => {
  await askToLogIn({ page, open }, 'guest');
  const host = page.getByRole('dialog', { name: 'Log in' });
  await host.getByRole('button', { name: 'Close' }).click();
  expect(sent.some(({ headers }) => headers.token)).toBe(false);

  await page.getByRole('tab', { name: 'My Account' }).click();
  await host.getByRole('button', { name: 'Meera Iyer' }).click();
  await expect.poll(() => sent.some(({ headers }) => headers.token === 'token-meera')).toBe(true);
});

test('a known number and the code log in, once, whatever the finger does', async ({ page, open, sent }) => {
  await askToLogIn({ page, open }, 'none');
  await number(page).fill('98765 4321');
  await expect(button(page, 'Continue')).toBeDisabled();
  await number(page).press('x');
  await expect(number(page)).toHaveValue('987654321');
  await number(page).press('0');
  await button(page, 'Continue').dblclick();

  await code(page).fill('999999');
  await button(page, 'Confirm and Proceed').click();
  await expect(page.getByText('That code is not right. Please try again')).toBeVisible();
  await expect(code(page)).toHaveValue('999999');

  await code(page).fill(RIGHT_CODE);
  await button(page, 'Confirm and Proceed').dblclick();
  await isBackInStore(page);
  await expect(code(page)).toBeHidden();
  const count = (path: string) => sent.filter(request => request.path.endsWith(path)).length;
  expect(['/login-check', '/sms-otp', '/verify-otp'].map(count)).toEqual([1, 1, 2]);

  await page.getByRole('tab', { name: 'My Account' }).click();
  await expect(number(page)).toBeHidden();
});

test('a login on a store’s own page counts in its other tabs, too', async ({ page, world, context }) => {
  const store = `http://kiln-and-co.${world}.localhost:${PREVIEW_PORT}`;
  const other = await context.newPage();
  const account = (tab: Page) => tab.getByTestId('my-account-cta');
  for (const tab of [page, other]) {
    await tab.goto(store);
    await expect(account(tab)).toBeVisible();
  }
  const hasLogin = other.waitForRequest(request => !!request.headers().token);

  await account(page).click();
  await number(page).fill(KNOWN);
  await button(page, 'Continue').click();
  await code(page).fill(RIGHT_CODE);
  await button(page, 'Confirm and Proceed').click();
  await hasLogin;
});

test('a new number signs up', async ({ page, open, back }) => {
  await askToLogIn({ page, open }, 'none');
  await number(page).fill(NEW);
  await button(page, 'Continue').click();

  await page.getByLabel('Name').fill('Asha Rao');
  await page.getByLabel('Email address').fill('asha@mail');
  await button(page, 'Verify details').click();
  await expect(page.getByText('This email is invalid')).toBeVisible();
  await page.getByLabel('Email address').fill('asha@mail.example');
  await expect(page.getByText('This email is invalid')).toBeHidden();
  await button(page, 'Verify details').click();

  // The shopper goes back to correct the name, and nothing typed is lost.
  await expect(code(page)).toBeVisible();
  await back();
  await expect(page.getByLabel('Email address')).toHaveValue('asha@mail.example');
  await page.getByLabel('Name').fill('Asha Rao Iyer');
  await button(page, 'Verify details').click();

  await code(page).fill(RIGHT_CODE);
  await button(page, 'Confirm and Proceed').click();
  await isBackInStore(page);
  const session = await page.evaluate(() => localStorage.getItem('@doriv_sessionDetails'));
  expect(JSON.parse(session ?? '{}')).toMatchObject({ userName: 'Asha Rao Iyer', token: /./ });
});

test('the connection goes and comes; another code is sent', async ({ page, open, services }) => {
  const noConnection = page.getByText('Please try checking both wifi/4G');
  await page.clock.install();
  await askToLogIn({ page, open }, 'none');
  await number(page).fill(KNOWN);
  await services(NO_NETWORK);
  await button(page, 'Continue').click();
  await expect(noConnection).toBeVisible();
  await expect(number(page)).toHaveValue(KNOWN);

  await services();
  await button(page, 'Continue').click();
  await expect(page.getByText('Re-send in 00:')).toBeVisible();
  await code(page).fill(RIGHT_CODE);
  await services(NO_NETWORK);
  await button(page, 'Confirm and Proceed').click();
  await expect(noConnection).toBeVisible();

  await page.clock.runFor(30_000);
  await page.getByRole('link', { name: 'Re-send' }).click();
  await expect(noConnection).toBeVisible();
  await expect(code(page)).toHaveValue(RIGHT_CODE);

  await services();
  await page.getByRole('link', { name: 'Re-send' }).click();
  await expect(page.getByText('Re-send in 00:')).toBeVisible();
  await expect(code(page)).toHaveValue('');
  await expect(noConnection).toBeHidden();
  await code(page).fill(RIGHT_CODE);
  await button(page, 'Confirm and Proceed').click();
  await isBackInStore(page);
});

test.describe('on a large screen', () => {
  test.use({ viewport: { width: 1200, height: 800 } });

  test('a card logs in over the page; the shopper logs out again', async ({ page, open }) => {
    await open('', { app: 'gallery', section: 'login', entry: 'login-card' });
    await button(page, 'Log in').click();
    await number(page).fill(KNOWN);
    await button(page, 'Continue').click();
    await code(page).fill(RIGHT_CODE);
    await button(page, 'Confirm and Proceed').click();

    await button(page, 'Log out Meera Iyer').click();
    await expect(button(page, 'Log in')).toBeVisible();
    const session = await page.evaluate(() => localStorage.getItem('@doriv_sessionDetails'));
    expect(JSON.parse(session ?? '{}')).toMatchObject({ token: null, userId: '0' });
  });
});
