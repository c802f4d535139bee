import type { Journey } from '../Journey.ts';
import { button, field, fill, heartIsTrue, inTurn, press, storefront, text } from './steps.ts';

const ACCOUNT = 'brenzo://doriv/account';
const unfollowKiln = button('Unfollow Kiln & Co');

export const ACCOUNT_PAGES: Journey[] = [
  {
    name: 'account: change the name',
    open: storefront(`${ACCOUNT}/settings`),
    steps: [
      { sees: page => page.locator('input[value="Meera Iyer"]') },
      {
        // The name is sent once the shopper pauses.
        does: inTurn(fill(field('Name'), 'Meera Krishnan'), page => page.waitForTimeout(1800)),
        sees: page => page.locator('input[value="Meera Krishnan"]'),
      },
    ],
    async truth({ page, ask, said }) {
      // A refused name stays in its field for another try, with a message.
      if (said.includes('Failed to update the name')) return '';
      const { name } = (await ask('/api/v1/user/profile')).data as { name: string };
      const shown = await field('Name')(page)
        .inputValue({ timeout: 1000 })
        .catch(() => name);
      return shown === name ? '' : `shows “${shown}”, the server has “${name}”`;
    },
    sound: { 'GET /consumer/api/v1/user/profile': { http401: 'the server has ended the session' } },
  },
  {
    name: 'account: followed stores, unfollow one',
    open: storefront(`${ACCOUNT}/followed-stores`),
    steps: [
      { sees: text('Indigo Thread') },
      { does: press(unfollowKiln), sees: button('Cancel') },
      {
        does: inTurn(press(button('Unfollow')), page => unfollowKiln(page).waitFor({ state: 'hidden' })),
        sees: text('Indigo Thread'),
      },
    ],
    lies: /haven.t|no favou?rite|nothing here yet/i,
    truth: heartIsTrue('1001', unfollowKiln),
    sound: { 'DELETE /consumer/api/v2/stores/1001/follow': { '*': 'the store stays in the list' } },
  },
  {
    name: 'account: from followed stores into one',
    open: storefront(`${ACCOUNT}/followed-stores`),
    steps: [
      { sees: text('Indigo Thread') },
      { does: press(text('Indigo Thread')), sees: text('What I offer') },
    ],
  },
  {
    name: 'account: saved addresses',
    open: storefront(`${ACCOUNT}/saved-address`),
    steps: [{ sees: text('Neem House') }],
    lies: /No saved addresses/,
  },
  {
    name: 'help: to an answer',
    open: storefront(`${ACCOUNT}/help`),
    steps: [
      { sees: text('Payments and refunds') },
      { does: press(text('Payments and refunds')), sees: text('A payment failed') },
      { does: press(text('A payment failed')), sees: button('Write to support') },
    ],
  },
  {
    name: 'help: questions',
    open: storefront(`${ACCOUNT}/faq`),
    steps: [
      { sees: text('What is Doriv?') },
      { does: press(text('What is Doriv?')), sees: text('Doriv brings together small online shops') },
    ],
  },
  {
    name: 'help: terms',
    open: storefront(`${ACCOUNT}/terms-and-conditions`),
    steps: [{ sees: page => page.frameLocator('iframe[src*="/site/"]').getByText('Who sells to you') }],
  },
];
