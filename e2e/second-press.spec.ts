import type { Locator } from 'playwright/test';
import { expect, test } from './journey';

/** Presses twice in the same place, sooner than anyone reads what has appeared there. */
async function pressImpatiently(button: Locator, pause: number) {
  const page = button.page();
  // Waits until it stands still.
  await button.hover();
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await button.click();
  await page.waitForTimeout(pause);
  await page.mouse.click(x + width / 2, y + height / 2);
}

for (const pause of [500, 800, 1100]) {
  test(`orders nothing from a cart unread, ${pause} ms after it was opened`, async ({ page, open, sent }) => {
    await open('brenzo://doriv/store/the-open-larder', { user: 'meera' });
    await page.getByText('To Read').click();
    const guide = page.getByLabel('Open product').filter({ hasText: 'Recipes for too many limes' });
    await guide.getByText('Add to cart').click();
    await pressImpatiently(page.getByText('Your cart (1)'), pause);
    const buy = page.getByText('Buy now for free');
    await expect(buy).toBeVisible();
    expect(sent.filter(({ path }) => path.includes('/orders/stores'))).toEqual([]);
    await buy.click();
    await expect(page.getByText(/placed successfully/)).toBeVisible();
  });
}

test('chooses no address unread', async ({ page, open }) => {
  await open('brenzo://doriv/store/the-open-larder', { user: 'meera' });
  await page.getByLabel('Open product').filter({ hasText: 'Lime pickle' }).getByText('Add to cart').click();
  await page.getByText('Your cart (1)').click();
  await pressImpatiently(page.getByText('Select address', { exact: true }), 800);
  await expect(page.getByText('Choose a delivery address')).toBeVisible();
  await page.getByText(/Gulmohar/).click();
  await expect(page.getByText('Proceed to payment')).toBeVisible();
});

test.describe('dining out', () => {
  test.use({ app: 'fervola' });

  test('pays for no table unread', async ({ page, open }) => {
    await open('dovezuzavozo://buydeal?restaurantId=410021&ticketId=410021-cover&dealCategory=Pre-Book');
    await page.getByText('Add', { exact: true }).click();
    await page.getByRole('radio', { name: 'Sat' }).first().click();
    await page.getByTestId('time-slot').filter({ hasText: '9:00 PM' }).click();
    await page.getByRole('radio', { name: 'off the whole bill' }).click();
    await page.getByTestId('deal-pay-bar').getByRole('button').click();
    await pressImpatiently(page.getByText('Yes, I understand'), 800);
    await expect(page.getByText('Proceed to pay')).toBeVisible();
    await expect(page.getByRole('dialog', { name: 'Payment page' })).toBeHidden();
  });
});
