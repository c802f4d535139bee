import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const STORE = 'brenzo://doriv/store/kiln-and-co';
const SEARCH = 'Search for your delivery address';

async function addAddress(page: Page) {
  await page.getByText('to - 560038').click();
  await page.getByText('Add New Address').click();
}

async function moveMap(page: Page, x: number, y: number) {
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195 + x / 2, 300 + y / 2);
  await page.mouse.move(195 + x, 300 + y);
  await page.mouse.up();
}

async function saveAs(page: Page, name: string) {
  await page.getByLabel('Complete address').fill('Flat 4');
  await page.getByLabel('Name your address').fill(name);
  await page.getByRole('button', { name: 'Save Address' }).click();
}

test('finds an address by its name, saves it once and delivers there', async ({
  page,
  open,
  follow,
  sent,
}) => {
  await open(STORE);
  await addAddress(page);
  await page.getByPlaceholder(SEARCH).click();
  await expect(page.getByPlaceholder(SEARCH)).toBeFocused();
  await page.getByPlaceholder(SEARCH).fill('no such street');
  await expect(page.getByText('We could not find what you are looking for')).toBeVisible();
  await page.getByPlaceholder(SEARCH).fill('lakeside');
  await page.getByText('Lakeside Towers').click();
  await page.getByRole('button', { name: 'Select & Proceed' }).click();

  await expect(page.getByLabel('Pincode')).toHaveValue('560103');
  await page.getByLabel('Complete address').fill('Flat 4');
  await page.getByLabel('Name your address').fill('Summer flat');
  await page.getByRole('button', { name: 'Save Address' }).dblclick();
  await expect(page.getByText('to Summer flat - 560103')).toBeVisible();
  const saved = sent.filter(({ method, path }) => method === 'POST' && path.endsWith('/users/addresses'));
  expect(saved).toHaveLength(1);

  await follow('brenzo://doriv/account/saved-address');
  await expect(page.getByText('Summer flat', { exact: true })).toBeVisible();
});

test('moves the map to another door, and takes that one’s address', async ({ page, open, services }) => {
  await open(STORE);
  await addAddress(page);
  await page.getByPlaceholder(SEARCH).fill('12th main');
  await page.getByText('12th Main Road').click();
  await expect(page.getByText(/^85, 12th Main Road/)).toBeVisible();

  // The answer for the first place arrives last.
  await services({ path: '/address/recommend', kind: 'delay', value: 2500, times: 1 });
  await moveMap(page, 0, 60);
  await page.waitForTimeout(500);
  await moveMap(page, -150, 40);
  await page.getByRole('button', { name: 'Select & Proceed' }).click();
  const street = page.getByText(/^\d+, .*Bengaluru/).last();
  await expect(page.getByLabel('Complete address')).toBeVisible();
  await expect(street).not.toContainText('12th Main Road');

  await page.getByLabel('Landmark').fill('Blue gate');
  await page.getByText('Edit', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Select & Proceed' })).toBeEnabled();
  await page.getByRole('button', { name: 'Select & Proceed' }).click();
  await expect(page.getByLabel('Landmark')).toHaveValue('Blue gate');
  await saveAs(page, 'Workshop');
  await expect(page.getByText('to Workshop - 560038')).toBeVisible();
});

test('finds the phone, once it is allowed to', async ({ page, open, back }) => {
  await open(STORE, { place: 'bandra' });
  await page.getByText('to - 400050').click();
  await page.getByText('Add New Address').click();
  const locate = page.getByText('Use my current location via GPS');
  await locate.click();
  await page.getByRole('button', { name: 'Don’t allow' }).click();
  await expect(page.getByRole('heading', { name: 'Enable Location Services' })).toBeVisible();
  await page.getByText('Cancel', { exact: true }).click();

  await locate.click();
  await page.getByRole('button', { name: 'Allow, but nothing is found' }).click();
  await expect(page.getByText('Location is not available')).toBeVisible();

  await locate.click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await expect(page.getByText(/Bandra West, Mumbai/)).toBeVisible();
  await back();
  await expect(page.getByPlaceholder(SEARCH)).toBeVisible();
  await back();
  await expect(page.getByText('to - 400050')).toBeVisible();
});

test('keeps what was typed when the address can’t be saved', async ({ page, open, services }) => {
  await open(STORE);
  await addAddress(page);
  await page.getByPlaceholder(SEARCH).fill('forest rest');
  await page.getByText('Forest Rest House').click();
  await page.getByRole('button', { name: 'Select & Proceed' }).click();
  // The post office has no code for this place.
  await expect(page.getByText('* pincode should be six digits')).toBeVisible();
  await page.getByLabel('Pincode').fill('577142');

  await services({ path: '/users/addresses', kind: 'refuse', times: 1 });
  await saveAs(page, 'Hut');
  await expect(page.getByText('Sorry, unable to save the details')).toBeVisible();
  await page.getByRole('button', { name: 'Save Address' }).click();
  await expect(page.getByText('to Hut - 577142')).toBeVisible();
});

test('asks once for what a saved address lacks', async ({ page, open }) => {
  await open(STORE, { user: 'kabir' });
  await page.getByText('to - 560038').click();
  await pressWhenRead(page.getByText('Studio Of The Second Floor'));
  const done = page.getByRole('button', { name: 'Continue' });
  await page.getByPlaceholder('Confirm pincode').fill('11 016');
  await page.getByPlaceholder('Confirm city').fill('Delhi');
  await page.getByPlaceholder('Confirm state').fill('Delhi');
  await expect(done).toBeDisabled();
  await page.getByPlaceholder('Confirm pincode').fill('110016');
  await done.click();
  await expect(page.getByText('to - 110016')).toBeVisible();

  await page.getByText('to - 110016').click();
  await page.getByText('Grandmother').click();
  await expect(page.getByText(/695001/)).toBeVisible();
  await page.getByText(/695001/).click();
  await page.getByText('Studio Of The Second Floor').click();
  await expect(page.getByText('to - 110016')).toBeVisible();
});

test('sends a cart to a completed address, then to a new one', async ({ page, open }) => {
  await open('brenzo://doriv/store/paper-boat-press', { user: 'kabir' });
  const cards = page.getByLabel('Open product').filter({ hasText: 'Flower cards' }).first();
  await cards.scrollIntoViewIfNeeded();
  await cards.getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
  await page.getByRole('button', { name: 'Change address' }).click();
  await pressWhenRead(page.getByText('7, Green Glen Road'));
  await page.getByPlaceholder('Confirm pincode').fill('560103');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('7, Green Glen Road')).toBeVisible();

  await page.getByRole('button', { name: 'Change address' }).click();
  await page.getByText('Add New Address').click();
  await page.getByPlaceholder(SEARCH).fill('neem');
  await page.getByText('Neem House').click();
  await page.getByRole('button', { name: 'Select & Proceed' }).click();
  await saveAs(page, 'Summer flat');
  await expect(page.getByText(/^Flat 4, Neem House/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Proceed to payment' })).toBeEnabled();
});
