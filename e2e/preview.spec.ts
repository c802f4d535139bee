import { expect, test } from 'playwright/test';

const WIDE = { viewport: { width: 1440, height: 960 } };

test.describe('on a wide window', () => {
  test.use(WIDE);

  test('plays the host of the app in the phone', async ({ page }) => {
    await page.goto(`/?app=fervola&url=dovezuzavozo://home&world=panel-${test.info().testId}`);
    const phone = page.frameLocator('iframe');
    await expect(page.getByText('logScreenViewed').first()).toBeVisible();
    await expect(phone.getByTestId('searchBarTestID').first()).toBeInViewport({ ratio: 1 });

    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await expect(phone.getByText('You left the app')).toBeVisible();
    await phone.getByText('Open the app again').click();
    await expect(phone.getByText('You left the app')).toBeHidden();

    await page.getByLabel('Signed in').selectOption('guest');
    await expect(page).toHaveURL(/user=guest/);
    await page.getByText('Off', { exact: true }).click();
    await page.reload();
    await expect(page.getByLabel('Off')).toBeChecked();
    await expect(page.getByLabel('Signed in')).toHaveValue('guest');
  });

  test('opens the app again after a double-click on the way out', async ({ page }) => {
    await page.goto(`/?world=hurry-${test.info().testId}`);
    const phone = page.frameLocator('iframe');
    await phone.getByText('Brenzo', { exact: true }).dblclick();
    await phone.getByText('Open the app again').click();
    await expect(phone.getByText('Order in transit')).toBeVisible();
  });

  test('has nobody signed in without a host, also after a shopper', async ({ page }) => {
    const session = JSON.stringify({ tid: 'meera', token: 'token-meera', userId: '1001' });
    await page.goto(`/?world=nobody-${test.info().testId}`);
    const phone = page.frameLocator('iframe');
    await expect(phone.getByText('Order in transit')).toBeVisible();
    await page.evaluate(value => localStorage.setItem('@doriv_sessionDetails', value), session);
    await page.getByLabel('Signed in').selectOption('none');
    await expect(phone.getByText('Doriv you love')).toBeVisible();
    await expect(phone.getByText('Order in transit')).toBeHidden();

    await page.getByText('Fervola', { exact: true }).click();
    await expect(page.getByLabel('Signed in')).toHaveValue('guest');
  });

  test('scrolls with a drag of the mouse, which presses nothing', async ({ page }) => {
    await page.goto(`/?world=drag-${test.info().testId}`);
    const phone = page.frameLocator('iframe');
    const drag = async (text: string, x: number, y: number) => {
      await phone.getByText(text).first().hover();
      const box = await phone.getByText(text).first().boundingBox();
      await page.mouse.down();
      await page.mouse.move((box?.x ?? 0) + x, (box?.y ?? 0) + y, { steps: 5 });
      await page.mouse.up();
    };

    await drag('Order in transit', -250, 0);
    await expect(phone.getByText('Meeting scheduled')).toBeInViewport({ ratio: 1 });
    await drag('Meeting scheduled', 0, -350);
    await expect(phone.getByText('Your favourites')).toBeInViewport();
  });
});

test('gives the app the whole of a narrow window', async ({ page }) => {
  await page.goto('/');
  await expect.poll(() => page.evaluate(() => window.preview?.isAppOpen())).toBe(true);
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.setViewportSize(WIDE.viewport);
  await expect(page.locator('iframe')).toHaveCount(1);
});
