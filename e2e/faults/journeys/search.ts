import type { Journey } from '../Journey.ts';
import { back, button, byTestId, field, fill, heading, inTurn, press, storefront, text } from './steps.ts';

const STORE_SEARCH = field('Enter the exact brand name here');

export const SEARCH: Journey[] = [
  {
    name: 'search: find a store by its name and open it',
    open: storefront('brenzo://doriv/search'),
    steps: [
      { sees: STORE_SEARCH },
      { does: fill(STORE_SEARCH, 'phool'), sees: text('1 store') },
      { does: press(text('Visit Site')), sees: heading('Phool Gali') },
      { does: back, sees: text('1 store') },
    ],
    lies: /is not on Doriv/,
  },
  {
    name: 'search: find a product in its store and put it into the cart',
    open: storefront('brenzo://doriv/store/kiln-and-co'),
    steps: [
      { sees: text('What I offer') },
      { does: press(byTestId('search-cta')), sees: field('Search Kiln & Co') },
      { does: fill(field('Search Kiln & Co'), 'teapot'), sees: text('Long afternoon teapot') },
      { does: press(button('Add to cart')), sees: button('Remove') },
    ],
    lies: /No match found/,
  },
  {
    name: 'search: open a collection by its link and go back',
    open: storefront('brenzo://doriv/collection/STORE/festive-table'),
    steps: [{ sees: text('The festive table') }, { does: press(button('Back')), sees: text('Your orders') }],
  },
  {
    name: 'search: the stores that a shopper loves',
    open: storefront('', 'farah'),
    steps: [
      { sees: text('Show all') },
      {
        does: inTurn(press(text('Show all'))),
        sees: text('Your favorites'),
      },
      { sees: text('Four generations at the same pit loom') },
    ],
  },
];
