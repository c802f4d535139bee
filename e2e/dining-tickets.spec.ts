import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

test.use({ app: 'fervola' });

const VOUCHERS = 'dovezuzavozo://dealcatalog/410021';
const EVENT = 'dovezuzavozo://events?restaurantId=410021&ticketId=410021-live';
const proceed = (page: Page) => page.getByTestId('proceedBar');
const payButton = (page: Page) => page.getByRole('button', { name: 'Proceed to pay' });
const ticket = (page: Page, title: string) => page.getByTestId('ticketCategory').filter({ hasText: title });

test('buys two vouchers and redeems them, once', async ({ page, open }) => {
  await open(VOUCHERS);
  await page.getByRole('button', { name: 'Add', exact: true }).first().click();
  await page.getByLabel('One more').click();
  await expect(page.getByTestId('confirmButton')).toHaveText('Confirm | ₹2,018');
  await page.getByTestId('confirmButton').click();
  await expect(page.getByText('Only same slot deals can be combined').first()).toBeVisible();
  await expect(proceed(page)).toContainText('2 Deals | ₹ 2018');
  await proceed(page).click();

  await expect(page.getByText('Lunch for two × 2')).toBeVisible();
  await payButton(page).click();
  await page.getByRole('dialog', { name: 'Payment page' }).getByRole('button', { name: 'Pay' }).click();

  await page.getByRole('button', { name: 'Redeem' }).click({ timeout: 20_000 });
  await pressWhenRead(page.getByRole('button', { name: 'Yes, redeem' }));
  await expect(page.getByText('Booking redeemed')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Redeem' })).toHaveCount(0);
});

test('takes tickets of one kind to the cart, and has them still on the way back', async ({
  page,
  open,
  back,
  services,
}) => {
  await open(EVENT);
  await expect(ticket(page, 'Early bird')).toContainText('Sold out');
  await ticket(page, 'Standing').getByRole('button', { name: 'Add' }).click();
  await ticket(page, 'by the stage').getByRole('button', { name: 'Add' }).click();
  await expect(ticket(page, 'Standing').getByRole('button', { name: 'Add' })).toBeVisible();
  await ticket(page, 'by the stage').getByLabel('One more').click();
  await expect(proceed(page)).toContainText('2 tickets | ₹2998');
  await proceed(page).click();
  await expect(payButton(page)).toBeVisible();
  await expect(page.getByText('₹2,998').first()).toBeVisible();

  await back();
  await expect(proceed(page)).toContainText('2 tickets | ₹2998');

  await proceed(page).click();
  await expect(payButton(page)).toBeVisible();
  await services({ path: '/graphql', kind: 'status', value: 500 });
  await back();
  await expect(page.getByText('Something went wrong').filter({ visible: true })).toBeVisible();
  await services();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(proceed(page)).toContainText('2 tickets | ₹2998');
});
