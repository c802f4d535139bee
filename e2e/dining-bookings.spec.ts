import { expect, test } from './journey';

test.use({ app: 'fervola' });

const BOOKINGS = 'dovezuzavozo://bookings';

test('finds a booking from the home and cancels it, once', async ({ page, open, follow }) => {
  let cancellations = 0;
  page.on('request', request => {
    if (request.postData()?.includes('"operationName":"cancelBooking"')) cancellations += 1;
  });
  await open('dovezuzavozo://home', { user: 'meera' });
  await page.getByTestId('primary-button').filter({ hasText: 'View details' }).first().click();
  const entry = page.getByTestId('cancelBookingBanner');
  await expect(page.getByText('Booking confirmed')).toBeVisible();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(entry).toBeInViewport({ timeout: 300 });
  }).toPass();
  await entry.click();
  await page.getByText('Keep it').click();
  await entry.click();
  await page.getByText('Yes, cancel').dblclick();
  await expect(page.getByText('Booking cancelled')).toBeVisible();
  await expect(entry).toHaveCount(0);
  expect(cancellations).toBe(1);

  await page.getByText('Done').click();
  await expect(page.getByText('Booking cancelled')).toHaveCount(0);
  await follow(BOOKINGS);
  await expect(page.getByTestId('bookingCardDetailId').filter({ hasText: 'Cancelled' })).toHaveCount(1);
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
