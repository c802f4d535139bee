import type { Journey } from '../Journey.ts';
import { button, byTestId, field, fill, inTurn, press, storedSession, storefront, tab } from './steps.ts';

const account = tab('My Account');
const code = byTestId('input-otp');
const confirm = press(button('Confirm and Proceed'));

const asksForNumber = [{ sees: account }, { does: press(account), sees: field('Phone Number') }];
const sendNumber = (number: string) => inTurn(fill(field('Phone Number'), number), press(button('Continue')));
const usesCode = {
  does: inTurn(fill(code, '123456'), confirm),
  sees: account,
  offers: inTurn(
    page => page.getByRole('link', { name: 'Re-send' }).click({ timeout: 40_000 }),
    page => page.waitForTimeout(1000),
    fill(code, '123456'),
    confirm,
  ),
};

export const LOGIN: Journey[] = [
  {
    name: 'login: by phone, known number',
    open: storefront('https://tara-jewels.doriv.example/about', 'none'),
    steps: [...asksForNumber, { does: sendNumber('9876543210'), sees: code }, usesCode],
    truth: async ({ page }) =>
      (await storedSession(page)).token ? '' : 'back in the store, but not signed in',
  },
  {
    name: 'login: by phone, new number',
    open: storefront('https://tara-jewels.doriv.example/about', 'none'),
    steps: [
      ...asksForNumber,
      { does: sendNumber('9000000001'), sees: field('Email address') },
      {
        does: inTurn(
          fill(field('Name'), 'Asha Rao'),
          fill(field('Email address'), 'asha@mail.example'),
          press(button('Verify details')),
        ),
        sees: code,
      },
      usesCode,
    ],
  },
  {
    name: 'login: by the host',
    open: storefront('brenzo://doriv/store/tara-jewels?initialPath=about', 'guest'),
    steps: [
      { sees: account },
      { does: press(account), sees: button('Meera Iyer') },
      { does: press(button('Meera Iyer')), sees: account },
    ],
  },
];
