import type { Journey } from '../Journey.ts';
import { storeCard } from './home.ts';
import {
  back,
  button,
  byTestId,
  field,
  fill,
  heading,
  heartIsTrue,
  inTurn,
  press,
  scrollTo,
  storefront,
  tab,
  text,
} from './steps.ts';

const STORE = 'brenzo://doriv/store';
const catalogue = { sees: text('What I offer') };

export const STORES: Journey[] = [
  {
    name: 'store: open from the feed',
    open: storefront(),
    steps: [
      { sees: text('Your orders') },
      { does: scrollTo(storeCard('Phool Gali')), sees: storeCard('Phool Gali') },
      { does: page => storeCard('Phool Gali')(page).getByText('Phool Gali').click(), ...catalogue },
    ],
  },
  {
    name: 'store: open by a link, browse categories, open a product',
    open: storefront(`${STORE}/kiln-and-co`),
    steps: [
      catalogue,
      {
        does: inTurn(
          page => page.mouse.move(195, 500),
          page => page.mouse.wheel(0, 1200),
          press(button('Categories')),
        ),
        sees: text('Explore Categories'),
      },
      { does: press(button('Recommended')), sees: text('Desert Dusk mug') },
      { does: press(text('Desert Dusk mug')), sees: heading('Desert Dusk mug') },
      { does: back, sees: heading('Kiln & Co') },
    ],
    truth: heartIsTrue('1001', byTestId('followed')),
    sound: {
      'GET /consumer/api/v1/stores/1001/follow-status': {
        '*': 'a heart is blank until known, and its press asks first',
      },
    },
  },
  {
    name: 'store: follow',
    open: storefront(`${STORE}/phool-gali`),
    steps: [
      { sees: byTestId('follow-cta') },
      { does: press(byTestId('follow-cta')), sees: byTestId('followed') },
    ],
    truth: heartIsTrue('1406', byTestId('followed')),
  },
  {
    name: 'store: a guest looks around',
    open: storefront(`${STORE}/kiln-and-co`, 'guest'),
    steps: [catalogue],
  },
  {
    name: 'store: find out whether it delivers',
    open: storefront(`${STORE}/bombay-botanics`, 'guest'),
    steps: [
      { sees: text(/^to - /) },
      {
        does: inTurn(press(text(/^to - /)), fill(field('Pincode'), '400050'), press(button('Apply'))),
        sees: text('Bombay Botanics delivers in 1-2 days'),
      },
    ],
  },
  {
    name: 'store: from a story to its product',
    open: storefront(`${STORE}/kiln-and-co`),
    steps: [
      { sees: button('New in') },
      { does: press(button('New in')), sees: text('See Product') },
      { does: press(text('See Product')), sees: heading('Desert Dusk mug') },
    ],
  },
  {
    name: 'store: put a variant into the cart on its own page',
    open: storefront('brenzo://doriv/products/100101/kiln-and-co'),
    steps: [
      { sees: heading('Desert Dusk mug') },
      { does: inTurn(press(text('Moss')), press(button('Add to cart'))), sees: text('Your cart (1)') },
    ],
  },
  {
    name: 'store: write to the seller about a photo',
    open: storefront(`${STORE}/kiln-and-co?initialPath=about`),
    steps: [
      { sees: tab(/^Photos/) },
      { does: press(tab(/^Photos/)), sees: button('Photo 2') },
      { does: press(button('Photo 2')), sees: button('Make an enquiry') },
      { does: press(button('Make an enquiry')), sees: button('Send enquiry') },
      {
        does: inTurn(
          fill(field('Please write your enquiry here'), 'Is this one still there?'),
          press(button('Send enquiry')),
        ),
        sees: field('Start typing your message'),
      },
    ],
  },
];
