import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

const STORE = 'brenzo://doriv/store';

/** The delivery line below the store's name; the last one, as several stores may be open. */
const delivery = (page: Page) => page.getByTestId('delivery-info-view').last();

test('a guest finds out whether a store delivers', async ({ page, open, services }) => {
  await open(`${STORE}/bombay-botanics`, { user: 'guest', place: 'bandra' });
  await expect(delivery(page)).toContainText('Bombay Botanics delivers in 1-2 days');

  await page.getByText('to - 400050').click();
  await page.getByLabel('Pincode').fill('056003');
  await expect(page.getByText('Please enter a valid 6 digit pincode')).toBeVisible();
  await page.getByLabel('Pincode').fill('560038');
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(delivery(page)).toContainText('Bombay Botanics does not deliver');

  await services({ path: '/serviceability', kind: 'status', value: 500, times: 1 });
  await page.getByText('to - 560038').click();
  await page.getByLabel('Pincode').fill('400050');
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText("We couldn't fetch the delivery information", { exact: false })).toBeVisible();
});

test('a shopper has it delivered to a saved address, which the next store knows', async ({
  page,
  open,
  follow,
  back,
}) => {
  await open(`${STORE}/kiln-and-co`, { place: 'hauz-khas' });
  await page.getByText('to - 110016').click();
  await pressWhenRead(page.getByRole('button', { name: 'Work' }));
  await expect(page.getByText('to Work - 560103')).toBeVisible();

  await follow(`${STORE}/sugar-lane-bakes`);
  await expect(delivery(page)).toContainText('Sugar Lane Bakes delivers in 1-2 days');
  await back();
  await expect(delivery(page)).toBeInViewport();
  await expect(delivery(page)).toContainText('Kiln & Co delivers in 3-6 days');
});

test('a shopper writes to the seller about a photo', async ({ page, open, back }) => {
  await open(`${STORE}/kiln-and-co?initialPath=about`);
  await page.getByRole('tab', { name: 'Photos (12)' }).click();
  await page.getByRole('button', { name: 'Photo 2', exact: true }).click();
  await page.getByRole('button', { name: 'Make an enquiry' }).click();
  const send = page.getByRole('button', { name: 'Send enquiry' });
  await expect(send).toBeDisabled();

  await page.getByPlaceholder('Please write your enquiry here').fill('Is this one still there?');
  await send.click();
  await expect(page.getByText('Of course. Anything else?')).toBeVisible();
  await back();
  await expect(page.getByText('@kiln_and_co Instagram photos')).toBeInViewport();
});
