import type { Page } from 'playwright/test';
import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import type { Fault } from '../services/preview/faults';
import { expect, test } from './journey';

test.use({ app: 'fervola' });

const RESTAURANT = 'dovezuzavozo://details/410021';
const host = (page: Page, title: string) => page.getByRole('dialog', { name: title });
const payButton = (page: Page) => page.getByRole('button', { name: /^Proceed to pay/ });

async function openCart(page: Page, amount: string) {
  await page.getByText('Pay bill', { exact: true }).filter({ visible: true }).last().click();
  await page.getByTestId('AMOUNT_FIELD_SET_INPUT').fill(amount);
  await page.getByText('Next', { exact: true }).click();
  await expect(payButton(page)).toBeVisible();
}

const toPay = async (page: Page) =>
  (await payButton(page).textContent())?.match(/₹[\d,.]+/)?.[0] ?? 'no price';

test('pays a bill with a coupon and a tip, refused at first', async ({ page, open, services }) => {
  await open(RESTAURANT);
  await openCart(page, '2000');
  const full = await toPay(page);

  await page.getByTestId('APPLY_COUPON_BUTTON').click();
  await host(page, 'Coupons').getByRole('button', { name: 'FERVOLA150' }).click();
  await page.getByTestId('closeModal').click();
  await expect(page.getByTestId('APPLIED_COUPON_CODE')).toBeVisible();
  await expect(payButton(page)).not.toContainText(full);
  const reduced = await toPay(page);

  await page.getByTestId('addTipPress').click();
  await page.getByTestId('tipSelected').first().click();
  await expect(payButton(page)).not.toContainText(reduced);
  const withTip = await toPay(page);

  await services({ path: '/graphql/payments', kind: 'status', value: 500 });
  await payButton(page).click();
  await host(page, 'Payment page').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('This cart could not be paid.')).toBeVisible();
  await host(page, 'Payment page').getByRole('button', { name: 'Close' }).click();
  await services();
  expect(await toPay(page)).toBe(withTip);

  await payButton(page).click();
  await host(page, 'Payment page').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText(withTip).filter({ visible: true }).first()).toBeVisible({ timeout: 20_000 });
  await expect(page.getByText('Tamarind Courtyard').filter({ visible: true }).first()).toBeVisible();
});

test('opens one payment for two quick presses, and none after the way back', async ({
  page,
  open,
  back,
  sent,
}) => {
  await open(RESTAURANT);
  await openCart(page, '500');
  const button = await payButton(page).boundingBox();
  const { x, y } = { x: (button?.x ?? 0) + 50, y: (button?.y ?? 0) + 20 };
  sent.length = 0;
  await page.mouse.dblclick(x, y);
  await expect(host(page, 'Payment page')).toHaveCount(1);
  await back();
  await expect(host(page, 'Payment page')).toHaveCount(0);
  await expect(payButton(page)).toBeVisible();
  expect(sent.filter(({ path }) => path === '/graphql')).toHaveLength(1);
});

const OUTCOMES: Record<string, Fault['kind'] | undefined> = {
  'was refused': 'refuse',
  'went through without an answer': 'drop',
  'was left': undefined,
};
for (const [outcome, fault] of Object.entries(OUTCOMES)) {
  test(`takes the money once, and what the cart said, when the first try ${outcome}`, async ({
    page,
    open,
    back,
    services,
    request,
    world,
  }) => {
    await open('dovezuzavozo://pay/410021/500');
    const price = await toPay(page);
    await payButton(page).click();
    if (fault) {
      await services({ path: '/graphql/payments', kind: fault });
      await host(page, 'Payment page').getByRole('button', { name: 'Pay' }).click();
      await expect(page.getByText('This cart could not be paid.')).toBeVisible();
    }
    await back();
    await expect(host(page, 'Payment page')).toHaveCount(0);
    await services();

    await payButton(page).click();
    await host(page, 'Payment page').getByRole('button', { name: 'Pay' }).click();
    await expect(page.getByText('VIEW HELP')).toBeVisible({ timeout: 20_000 });
    const headers = { 'x-preview-world': world };
    const charges = await request.get(`${SERVICES_ORIGIN}/preview/charges`, { headers });
    expect(await charges.json()).toMatchObject([{ amount: Number(price.replace(/[₹,]/g, '')) }]);
  });
}

test('stops asking for the amount at a press of the back key', async ({ page, open, services, back }) => {
  await open(RESTAURANT);
  const payBill = page.getByText('Pay bill', { exact: true }).filter({ visible: true }).last();
  await expect(payBill).toBeVisible();
  await services({ path: '/graphql', kind: 'delay', value: 1500 });
  const answer = page.waitForResponse(response => !!response.request().postData()?.includes('cartScreen'));
  await payBill.click();
  await expect(page.getByTestId('modalActivity')).toBeVisible();
  await back();
  await expect(page.getByTestId('modalActivity')).toBeHidden();
  await answer;
  await expect(payBill).toBeVisible();
  await expect(page.getByTestId('AMOUNT_FIELD_SET_INPUT')).toBeHidden();
});

test('has a guest log in, who then pays the same cart', async ({ page, open }) => {
  await open('dovezuzavozo://pay/410021/500', { user: 'guest' });
  await payButton(page).click();
  await host(page, 'Log in').getByRole('button', { name: 'Arjun Rao' }).click();
  await expect(host(page, 'Log in')).toHaveCount(0);
  await payButton(page).click();
  await host(page, 'Payment page').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('VIEW HELP')).toBeVisible({ timeout: 20_000 });
});

test('writes and deletes in the midst of an amount where the caret is', async ({ page, open }) => {
  await open(RESTAURANT);
  await page.getByText('Pay bill', { exact: true }).filter({ visible: true }).last().click();
  const amount = page.getByTestId('AMOUNT_FIELD_SET_INPUT');
  await amount.pressSequentially('34567');
  await amount.press('Home');
  await amount.pressSequentially('12');
  await expect(amount).toHaveValue('12,34,567');
  await amount.press('Backspace');
  await amount.press('Backspace');
  await expect(amount).toHaveValue('34,567');
  await amount.press('ArrowRight');
  await amount.press('Delete');
  await amount.pressSequentially('89');
  await expect(amount).toHaveValue('3,89,567');
  await amount.press('End');
  await amount.pressSequentially('1');
  await expect(amount).toHaveValue('38,95,671');
});

test('drops a tip that could not be priced', async ({ page, open, services }) => {
  await open(RESTAURANT);
  await openCart(page, '500');
  const before = await toPay(page);
  await services({ path: '/graphql', kind: 'status', value: 500 });
  await page.getByTestId('addTipPress').click();
  await page.getByTestId('tipSelected').first().click();
  await expect(page.getByText('Something went wrong').filter({ visible: true }).first()).toBeVisible();
  await services();
  await page.getByRole('button', { name: /refresh|try again/i }).click();
  await expect(payButton(page)).toContainText(before);
});

test('pays a booked deal at once, as the deal that it is', async ({ page, open }) => {
  const offers = page.waitForRequest(
    request => !!request.postData()?.includes('"operationName":"cartScreen"'),
  );
  await open(`${RESTAURANT}/true?cartType=DEAL_TICKET_PAYMENT&dealCategory=Pre-Book`);
  expect((await offers).postDataJSON().variables).toMatchObject({
    cartType: 'DEAL_TICKET_PAYMENT',
    dealCategory: 'Pre-Book',
  });
  await expect(page.getByTestId('AMOUNT_FIELD_SET_INPUT')).toBeVisible();
});

test('keeps the button of a tall sheet in sight on the smallest phone', async ({ page, open }) => {
  test.slow();
  const whole = { ratio: 0.95 };
  await page.setViewportSize({ width: 320, height: 568 });
  await open('dovezuzavozo://pay/410021/2000');
  await page.getByText('See benefits').click();
  await expect(page.getByTestId('changePlanCta')).toBeInViewport(whole);

  await open('dovezuzavozo://dealcatalog/410021');
  await page.getByRole('button', { name: 'Add', exact: true }).first().click();
  await expect(page.getByTestId('confirmButton')).toBeInViewport(whole);

  // The phone's keyboard is open.
  await open('dovezuzavozo://paybilllanding');
  await page.getByRole('button', { name: 'Pay Bill' }).first().click();
  await expect(page.getByTestId('AMOUNT_FIELD_SET_INPUT')).toBeVisible();
  await page.setViewportSize({ width: 320, height: 320 });
  await expect(page.getByTestId('AMOUNT_FIELD_SET_SUBMIT_LABEL')).toBeInViewport(whole);
});
