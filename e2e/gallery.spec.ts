import type { Locator, Page } from 'playwright/test';
import { SECTIONS } from '../preview/gallery/sections';
import { expect, test } from './journey';

test.use({ app: 'gallery' });

const SCREENS = [
  { width: 320, theme: 'light' },
  { width: 1200, theme: 'dark' },
];

/** Lists the controls that are covered, or too small for a finger. Runs in the page. */
function findOutOfReach() {
  const roles = ['button', 'switch', 'checkbox', 'radio', 'tab', 'link', 'menuitem'];
  const controls = document.querySelectorAll(roles.map(role => `main [role=${role}]`).join());
  return [...controls]
    .filter(
      control =>
        control.ariaDisabled !== 'true' &&
        control.checkVisibility() &&
        !control.closest('[aria-hidden=true], [inert]'),
    )
    .filter(control => {
      control.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
      const { x, y, width, height } = control.getBoundingClientRect();
      // A video's play sign covers its centre.
      return [0.5, 0.2].every(
        part => !control.contains(document.elementFromPoint(x + width * part, y + height * part)),
      );
    })
    .map(control => control.ariaLabel || control.textContent);
}

for (const section of Object.keys(SECTIONS)) {
  test(`${section}: all of it is drawn, nothing sticks out, and a finger reaches each control`, async ({
    page,
    open,
  }) => {
    const failures: string[] = [];
    page.on('pageerror', error => failures.push(String(error)));

    for (const { width, theme } of SCREENS) {
      await page.setViewportSize({ width, height: 800 });
      await open('', { section, theme });
      await expect(page.locator('main section').first()).toBeVisible();
      expect(await page.locator('main').evaluate(main => main.scrollWidth - main.clientWidth)).toBe(0);
      await expect.poll(() => page.evaluate(findOutOfReach)).toEqual([]);
      // Checked last, as some entries load data first.
      await expect(page.locator('main p[role=alert]')).toHaveCount(0);
    }
    expect(failures).toEqual([]);
  });
}

/** The control to press in each entry, and the text that shows afterwards. */
const PRESSES: Record<
  string,
  { section: string; entry: string; press: (page: Page) => Locator; shows: string }
> = {
  'a picture': {
    section: 'kit-media',
    entry: 'pressed-tiles',
    press: page => page.getByLabel('IMAGE/gallery'),
    shows: 'Pressed: IMAGE/gallery',
  },
  'a video': {
    section: 'kit-media',
    entry: 'pressed-tiles',
    press: page => page.getByRole('button', { name: 'play' }),
    shows: 'Pressed: VIDEO/gallery/potter',
  },
  'a star': {
    section: 'kit-widgets',
    entry: 'rating',
    press: page => page.getByRole('button', { name: '4 stars' }).first(),
    shows: 'Pressed: 4',
  },
  'an address in a text': {
    section: 'kit-widgets',
    entry: 'parsed-text',
    press: page => page.getByText('meera@pottery.example', { exact: true }),
    shows: 'Pressed: meera@pottery.example',
  },
  'the end of a cut text': {
    section: 'kit-widgets',
    entry: 'more-texts',
    press: page => page.getByText(/more$/i),
    shows: 'show less',
  },
  'one side of a switch': {
    section: 'kit-widgets',
    entry: 'switch',
    press: page => page.getByText('Delivery'),
    shows: 'Selected: Option1',
  },
  'a group that is closed': {
    section: 'kit',
    entry: 'accordion',
    press: page => page.getByText('Credit, debit'),
    shows: 'Card number, expiry and CVV.',
  },
};

for (const [name, { section, entry, press, shows }] of Object.entries(PRESSES)) {
  test(`a finger presses ${name}`, async ({ page, open }) => {
    await open('', { section, entry });
    await press(page).tap();
    await expect(page.getByText(shows)).toBeVisible();
  });
}

test('controls and overlays are used by the keyboard alone', async ({ page, open }) => {
  await open('', { section: 'controls' });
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
