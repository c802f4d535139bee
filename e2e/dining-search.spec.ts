import type { Page } from 'playwright/test';
import { expect, test } from './journey';

test.use({ app: 'fervola' });

const SEARCH = 'dovezuzavozo://search/LISTING';
const field = (page: Page) => page.getByTestId('searchInput');
const suggestion = (page: Page, name: string) => page.getByTestId('suggestion').filter({ hasText: name });
const tile = (page: Page, name: string) => page.getByTestId('widgetTile').filter({ hasText: name });

/** Types while there is no network, and tries again when it is back. */
async function typeOffline(page: Page, text: string, found: string) {
  await page.route('**/graphql', route => route.abort());
  await field(page).fill(text);
  const retry = page.getByRole('button', { name: 'Refresh' });
  await expect(retry).toBeVisible();
  await page.unroute('**/graphql');
  await retry.click();
  await expect(suggestion(page, found)).toBeVisible();
}

test('finds a restaurant by its cuisine, leads to it and back, and remembers both', async ({
  page,
  open,
  back,
}) => {
  await open(SEARCH);
  await expect(page.getByText('Popular cuisines')).toBeVisible();
  await field(page).pressSequentially('pizza');
  await suggestion(page, 'Cuisine').click();
  await tile(page, 'Nonna on 12th').click();
  await expect(page.getByTestId('exploration')).toBeHidden();
  await back();
  await expect(tile(page, 'Nonna on 12th')).toBeVisible();
  await expect(field(page)).toHaveValue('Pizza');
  await back();
  await expect(field(page)).toHaveValue('pizza');
  await page.getByTestId('searchInputClear').click();

  const recent = page.getByTestId('recentSerch').getByTestId('buttonChip');
  await expect(recent).toHaveText(['Nonna on 12th', 'Pizza']);
  await recent.first().click();
  await expect(page.getByText('Similar restaurants')).toBeVisible();
});

test('says what it does not find, and finds again when the network is back', async ({ page, open }) => {
  await open(SEARCH);
  await expect(page.getByText('Popular cuisines')).toBeVisible();
  const nothing = page.getByText('Sorry we couldn’t find what you were looking for');
  await field(page).fill('100% 😀');
  await expect(nothing).toBeVisible();
  await field(page).fill('tama');
  await expect(suggestion(page, 'Tamarind Courtyard')).toBeVisible();
  await typeOffline(page, 'nonna', 'Nonna on 12th');
});

test('searches what is typed over results again and again, and names them on the way back', async ({
  page,
  open,
  back,
}) => {
  await open('dovezuzavozo://exploration/cuisine/Pizza');
  await expect(tile(page, 'Nonna on 12th')).toBeVisible();
  await typeOffline(page, 'tama', 'Tamarind Courtyard');
  await expect(field(page)).toHaveValue('tama');
  await back();
  await expect(field(page)).toHaveValue('Pizza');
  await field(page).fill('nonna');
  await expect(suggestion(page, 'Nonna on 12th')).toBeVisible();
});

test('finds the same for another diner who takes over', async ({ page, open, back }) => {
  await open('dovezuzavozo://exploration/cuisine/Pizza');
  await field(page).fill('tama');
  await expect(suggestion(page, 'Tamarind Courtyard')).toBeVisible();
  await back();
  await tile(page, 'Nonna on 12th').click();
  await expect(page.getByTestId('exploration')).toBeHidden();
  await page.evaluate(() => window.preview?.foreground({ token: 'token-arjun', userId: '1002' }));
  await back();
  await expect(tile(page, 'Nonna on 12th')).toBeVisible();
  await expect(field(page)).toHaveValue('Pizza');
});
