import type { Journey } from '../Journey.ts';
import { back, storefront, text } from './steps.ts';

const feed = text('Your orders');

export const LINKS: Journey[] = [
  {
    name: 'links: one into a store while the app runs',
    open: storefront(),
    steps: [
      { sees: feed },
      {
        does: page => page.evaluate(() => window.preview?.openLink('https://tara-jewels.doriv.example/')),
        sees: text('What I offer'),
      },
      { does: back, sees: feed },
    ],
  },
  {
    name: 'links: to a page that doesn’t exist',
    open: storefront('brenzo://doriv/no/such/page'),
    steps: [{ sees: text('We can’t seem to find what you are looking for') }, { does: back, sees: feed }],
  },
];
