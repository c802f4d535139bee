import { expect, test } from 'playwright/test';
import { SECTIONS } from '../preview/gallery/sections';

const SCREENS = [
  { width: 320, theme: 'light' },
  { width: 1200, theme: 'dark' },
];

for (const section of Object.keys(SECTIONS)) {
  test(`${section}: all of it is drawn, and nothing sticks out`, async ({ page }) => {
    const failures: string[] = [];
    page.on('pageerror', error => failures.push(String(error)));

    for (const { width, theme } of SCREENS) {
      await page.setViewportSize({ width, height: 800 });
      await page.goto(`/?app=gallery&section=${section}&theme=${theme}`);
      await expect(page.locator('main section').first()).toBeVisible();
      await expect(page.locator('main p[role=alert]')).toHaveCount(0);
      expect(await page.locator('main').evaluate(main => main.scrollWidth - main.clientWidth)).toBe(0);
    }
    expect(failures).toEqual([]);
  });
}

test('controls and overlays are used by the keyboard alone', async ({ page }) => {
  await page.goto('/?app=gallery&section=controls');
  const press = async (role: 'button' | 'checkbox' | 'switch' | 'tab', name: string, key: string) => {
    await page.getByRole(role, { name, exact: true }).focus();
    await page.keyboard.press(key);
  };

  await press('checkbox', 'Send me offers', 'Space');
  await expect(page.getByRole('checkbox', { name: 'Send me offers' })).not.toBeChecked();
  await press('switch', 'Notifications', 'Space');
  await expect(page.getByRole('switch', { name: 'Notifications' })).toBeChecked();
  await press('tab', 'Reviews', 'Enter');
  await expect(page.getByRole('tab', { name: 'Reviews' })).toHaveAttribute('aria-selected', 'true');

  const opener = page.getByRole('button', { name: 'Dialog: center' });
  await press('button', 'Dialog: center', 'Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(opener).toBeFocused();
});
