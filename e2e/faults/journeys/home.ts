import type { Journey, Sight } from '../Journey.ts';
import { heartIsTrue, press, SESSION_KEY, scrollTo, storedSession, storefront, text } from './steps.ts';

const feed = { sees: text('Your orders') };
const MEERA = {
  tid: 'tid-meera',
  sid: 'sid-meera',
  token: 'token-meera',
  userId: '1001',
  userName: 'Meera Iyer',
};

export const storeCard =
  (name: string): Sight =>
  page =>
    page.getByRole('button', { name: 'Collection' }).filter({ hasText: name }).first();

export const HOME: Journey[] = [
  {
    name: 'home: open and scroll',
    open: storefront(),
    steps: [feed, { does: scrollTo(text('New on Doriv')), sees: text('New on Doriv') }],
  },
  {
    name: 'home: a guest’s first start, without a host session',
    open: { ...storefront('', 'guest'), headers: 'none' },
    steps: [{ sees: text('Stores of the week') }],
  },
  {
    name: 'home: a shopper returns, session from storage',
    open: { ...storefront('', 'guest'), headers: 'none' },
    before: page =>
      page.addInitScript(
        ([key, session]) => localStorage.setItem(key, localStorage.getItem(key) ?? session),
        [SESSION_KEY, JSON.stringify(MEERA)] as const,
      ),
    steps: [feed],
    truth: async ({ page }) =>
      (await storedSession(page)).token ? '' : 'signed out though the server knows the session',
    sound: { 'GET /consumer/api/v1/user/profile': { http401: 'the server has ended the session' } },
  },
  {
    name: 'home: more of a list',
    open: storefront(),
    steps: [
      feed,
      { does: scrollTo(text('See More')), sees: text('See More') },
      { does: press(text('See More')), sees: text('Madras Tote Co') },
    ],
  },
  {
    name: 'home: pull for a new feed',
    open: storefront(),
    steps: [
      feed,
      {
        async does(page) {
          const finger = await page.context().newCDPSession(page);
          const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
            finger.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
          const asked = page.waitForRequest(/\/api\/v1\/home\?/);
          await touch('touchStart', 300);
          for (let y = 320; y <= 460; y += 20) await touch('touchMove', y);
          await touch('touchEnd');
          await asked;
          await page.waitForTimeout(300);
        },
        ...feed,
      },
    ],
  },
  {
    name: 'home: follow a store in the feed',
    open: storefront(),
    steps: [
      feed,
      { does: scrollTo(storeCard('Phool Gali')), sees: storeCard('Phool Gali') },
      {
        does: page => storeCard('Phool Gali')(page).getByRole('switch').click(),
        sees: page => storeCard('Phool Gali')(page).getByRole('switch', { checked: true }),
      },
    ],
    truth: heartIsTrue('1406', page => storeCard('Phool Gali')(page).getByRole('switch', { checked: true })),
  },
  {
    name: 'home: a trending search',
    open: storefront(),
    steps: [
      feed,
      { does: scrollTo(text('Trending searches')), sees: text('Jhumkas') },
      { does: press(text('Jhumkas')), sees: text('Tara Jewels') },
    ],
  },
];
