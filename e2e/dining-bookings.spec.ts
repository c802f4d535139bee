import type { Page } from 'playwright/test';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

test.use({ app: 'fervola' });

const BOOKINGS = 'dovezuzavozo://bookings';

/** Scrolls to the button that cancels a booking, far down on its page. */
async function wayToCancel(page: Page) {
  const entry = page.getByTestId('cancelBookingBanner');
  await expect(page.getByText('Booking confirmed')).toBeVisible();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(entry).toBeInViewport({ timeout: 300 });
  }).toPass();
  return entry;
}

test('searches a dish, books a table there, finds the booking and cancels it', async ({ page, open }) => {
  await open('dovezuzavozo://home');
  await page.getByTestId('searchBarTestID').click();
  await page.getByTestId('searchInput').pressSequentially('pizza');
  await page.getByTestId('suggestion').first().click();
  await page.getByTestId('widgetTile').filter({ hasText: 'Nonna on 12th' }).click();

  await page.getByRole('button', { name: 'Book a table' }).click();
  await page.getByText('Add', { exact: true }).click();
  // In the evening there are no slots left for today.
  await page.getByRole('radio', { name: 'Sat' }).first().click();
  await page.getByTestId('time-slot').filter({ hasText: '8:00 PM' }).click();
  await page.getByRole('radio', { name: 'off the whole bill' }).click();
  await page.getByTestId('deal-pay-bar').getByRole('button').click();
  await page.getByRole('button', { name: 'Yes, I understand' }).click();
  await page.getByText('Proceed to pay').click();
  await page.getByRole('dialog', { name: 'Payment page' }).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Booking confirmed')).toBeVisible({ timeout: 20_000 });
  await page.getByText('Done').click();
  await expect(page.getByText('Booking confirmed')).toHaveCount(0);

  await page.getByText(/^View all/).click();
  const card = page.getByTestId('bookingCardDetailId').filter({ hasText: 'Nonna on 12th', visible: true });
  await card.getByText('View details').click();
  await (await wayToCancel(page)).click();
  await pressWhenRead(page.getByText('Yes, cancel'));
  await expect(page.getByText('Booking cancelled')).toBeVisible();
});

test('finds a booking from the home and cancels it, once', async ({ page, open, follow }) => {
  let cancellations = 0;
  page.on('request', request => {
    if (request.postData()?.includes('"operationName":"cancelBooking"')) cancellations += 1;
  });
  await open('dovezuzavozo://home', { user: 'meera' });
  await page.getByTestId('primary-button').filter({ hasText: 'View details' }).first().click();
  const entry = await wayToCancel(page);
  await entry.click();
  await page.getByText('Keep it').click();
  await entry.click();
  await pressWhenRead(page.getByText('Yes, cancel'), 2);
  await expect(page.getByText('Booking cancelled')).toBeVisible();
  await expect(entry).toHaveCount(0);
  expect(cancellations).toBe(1);

  await page.getByText('Done').click();
  await expect(page.getByText('Booking cancelled')).toHaveCount(0);
  await follow(BOOKINGS);
  await expect(page.getByTestId('bookingCardDetailId').filter({ hasText: 'Cancelled' })).toHaveCount(1);
});

test('brings a diner who was signed out back to the booking', async ({ page, open }) => {
  await open(BOOKINGS);
  await page.getByText('View details').first().click();
  const confirmed = page.getByText('Booking confirmed');
  await expect(confirmed).toBeVisible();
  await page.evaluate(async () => {
    window.preview?.background();
    await window.preview?.endSession();
    window.preview?.foreground();
  });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await page.getByRole('dialog', { name: 'Log in' }).getByRole('button', { name: 'Meera Iyer' }).click();
  await expect(confirmed).toBeVisible();
});

test('pays the bill of a booking from its card, and comes back to the same list', async ({
  page,
  open,
  back,
}) => {
  await open(BOOKINGS, { user: 'meera' });
  const card = page.getByTestId('bookingCardDetailId').filter({ hasText: 'Monsoon Table' });
  await card.getByText('Pay bill').click();
  await expect(page.getByText('Paying to', { exact: false })).toBeVisible();
  await back();
  await card.getByText('View details').click();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expect(card).toBeInViewport();
});
