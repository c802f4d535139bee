import { SERVICES_ORIGIN } from '../scripts/settings.mjs';
import { expect, test } from './journey';
import { pressWhenRead } from './pressWhenRead';

test('an order is followed until it is there', async ({ page, open, request, world }) => {
  const orderMoves = (data: object) =>
    request.post(`${SERVICES_ORIGIN}/preview/orders/720492`, {
      headers: { 'x-preview-world': world },
      data,
    });
  await open('brenzo://doriv/order/720492', { user: 'kavita' });
  await page.getByText('Tracking details').click();
  await expect(page.getByText('Last update:')).toBeVisible();
  await expect(page.getByText('Order packed')).toBeHidden();

  await orderMoves({
    status: 'IN_TRANSIT',
    shippingDetails: { partner: 'TORVA', trackInfo: 'kite.example/7' },
  });
  await open('brenzo://doriv/order-track/720492', { user: 'kavita' });
  await expect(page.getByText('https://kite.example/7')).toBeVisible();

  await orderMoves({ status: 'DELIVERED' });
  await open('brenzo://doriv/order/720492', { user: 'kavita' });
  await expect(page.getByText('Order delivered')).toBeVisible();
});

test('an order that the seller has not confirmed is cancelled', async ({ page, open, back }) => {
  await open('brenzo://doriv/my-account', { user: 'kavita' });
  await page.getByText('Order ID: #720496').click();
  await page.getByText('Tracking details').click();
  await page.getByRole('button', { name: 'Cancel order' }).click();
  await pressWhenRead(page.getByRole('button', { name: 'Cancel order' }).last());
  await expect(page.getByText('You cancelled this order on')).toBeVisible();
  await expect(page.getByText('Refund initiated to source account')).toBeVisible();

  await back();
  await expect(page.getByText('Order ID: #720496')).toBeVisible();
  // The second match is an order that was cancelled long ago.
  await expect(page.getByText('Order cancelled by you')).toHaveCount(2);
});

test('what was good is ordered again', async ({ page, open, sent }) => {
  await open('brenzo://doriv/order/720482', { user: 'kavita' });
  await page.getByRole('button', { name: 'Reorder' }).click();
  await expect
    .poll(() => sent.some(({ method, path }) => method === 'PUT' && path.endsWith('/stores/1405/cart')))
    .toBe(true);
});

test('a guest opens an order by its link, and nobody else’s without the key', async ({ page, open }) => {
  await open('brenzo://doriv/order/710001?orderKey=key-710001', { user: 'guest' });
  await expect(page.getByText('Order confirmation pending')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Share the order' })).toBeVisible();

  await open('brenzo://doriv/order/710001', { user: 'guest' });
  await expect(page.getByText('We could not find this order')).toBeVisible();
});

test('the list of orders goes on to the very first one', async ({ page, open }) => {
  await open('brenzo://doriv/my-account', { user: 'kavita' });
  await expect(page.getByText('Active orders')).toBeVisible();
  const first = page.getByText('Order ID: #720431');
  await expect(async () => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 4000);
    await expect(first).toBeVisible({ timeout: 300 });
  }).toPass();
});
