import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

test.use({ app: 'fervola' });

const DEAL = 'dovezuzavozo://buydeal?restaurantId=410021&ticketId=410021-cover&dealCategory=Pre-Book';

test('takes a deal for four on Saturday to the cart', async ({ page, open, back }) => {
  await open(DEAL);
  const bar = page.getByTestId('deal-pay-bar');
  await page.getByText('Add', { exact: true }).click();

  // Sundays are booked out, so the chosen date stays.
  await page.getByRole('radio', { name: 'Sun' }).first().click();
  await expect(page.getByText('No seats available for the selected day')).toBeVisible();

  await page.getByRole('radio', { name: 'Sat' }).first().click();
  for (const guests of [2, 3, 4]) {
    await page.getByTestId('add-button-right-container').click();
    await expect(bar).toContainText(`${guests} guests`);
  }

  await page.getByTestId('time-slot').filter({ hasText: '9:00 PM' }).click();
  await expect(bar.getByRole('button')).toBeDisabled();
  await page.getByRole('radio', { name: 'off the whole bill' }).click();
  await expect(bar).toContainText('₹196');

  await bar.getByRole('button').click();
  await page.getByRole('button', { name: 'Yes, I understand' }).click();
  await expect(page.getByText('Proceed to pay')).toBeVisible();
  await expect(page.getByText('for 4')).toBeVisible();

  // Seats may have been sold meanwhile: the number of guests stays, but the time must be chosen again.
  await back();
  await expect(page.getByText('When are you coming?')).toBeVisible();
  await expect(bar).toContainText('4 guests');
  await expect(bar.getByRole('button')).toBeDisabled();
});

test('books the table on the page, though a link has led to the cart of another', async ({
  page,
  open,
  follow,
  back,
}) => {
  const table = (restaurant: number) =>
    `dovezuzavozo://buydealreview/?restaurantId=${restaurant}&dealCategory=RESERVATION&itemId=${restaurant}-table&dealPrice=0&count=2`;
  const confirm = page.getByText('Confirm booking').filter({ visible: true });
  await open(table(410058));
  await expect(confirm).toBeVisible();
  await follow(table(410095));
  await expect(page.getByText('Kasoori Rasoi').filter({ visible: true }).first()).toBeVisible();
  await back();
  await expect(page.getByText('The Salted Lime').filter({ visible: true }).first()).toBeVisible();
  await pressWhenRead(confirm);
  await expect(page.getByText('Booking confirmed', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('The Salted Lime').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('Kasoori Rasoi')).toBeHidden();
});

test('books the table on the page, though the diner’s other phone has opened another', async ({
  page,
  open,
}) => {
  const priced = page.waitForRequest(
    request => !!request.postData()?.includes('"operationName":"dealCartScreen"'),
  );
  await open(
    'dovezuzavozo://buydealreview/?restaurantId=410058&dealCategory=RESERVATION&itemId=410058-table&count=2',
  );
  const confirm = page.getByText('Confirm booking');
  await expect(confirm).toBeVisible();
  const request = await priced;
  const { variables, ...query } = request.postDataJSON();
  const elsewhere = { ...variables, restaurantId: '410095', tolqSlot: { itemId: '410095-table', count: 3 } };
  await page.request.post(request.url(), {
    headers: await request.allHeaders(),
    data: { ...query, variables: elsewhere },
  });
  await pressWhenRead(confirm);
  await expect(page.getByText('Booking confirmed', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('The Salted Lime').filter({ visible: true }).first()).toBeVisible();
});
