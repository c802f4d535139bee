import type { Journey, Sight } from '../Journey.ts';
import {
  button,
  byTestId,
  field,
  fill,
  inTurn,
  press,
  pressRead,
  scrollTo,
  storefront,
  text,
  unless,
} from './steps.ts';

const LARDER = 'brenzo://doriv/store/the-open-larder';

const FULL = text('Your cart (1)');
const toPayment = button('Proceed to payment');
const toAddresses: Sight = page =>
  page
    .getByRole('button', { name: /^(Select|Change) address$/ })
    .filter({ visible: true })
    .first();
const sendTo = (address: string) => inTurn(press(toAddresses), pressRead(text(address)));
const confirmCode = inTurn(fill(field('Please enter OTP 1/6'), '123456'), press(button('Proceed')));
const payByApp = inTurn(press(text('Google Pay')), pressRead(byTestId('pay_now')));

/** From the cart to the order's page. */
export const buysCart: Journey['steps'] = [
  { sees: text(/^(Select address|Proceed to payment)$/) },
  {
    does: unless(toPayment, sendTo('Neem House')),
    elsewhere: sendTo('Tower B'),
    sees: toPayment,
  },
  { does: press(toPayment), sees: text(/^(I understand, continue|Google Pay)$/) },
  { does: unless(text('Google Pay'), press(button('I understand, continue'))), sees: text('Google Pay') },
  {
    does: payByApp,
    sees: button('Pay'),
    offers: inTurn(press(text('Retry another payment method')), payByApp),
  },
  { does: press(button('Pay')), sees: text(/^Order #/) },
];

/** The screen says that it goes on, and asks until it knows. */
export const AT_GATEWAY: Journey['sound'] = {
  'POST /gateway/pg/orders/pay': { '*': 'the shop is asked for a while whether it was paid' },
  'POST /consumer/api/v1/payments/confirm-transaction': { '*': 'the shop is asked again' },
};

export const CHECKOUT: Journey[] = [
  {
    name: 'checkout: buy a candle and have it brought home',
    open: storefront('brenzo://doriv/products/100202/dhoop-candles'),
    other: 'brenzo://doriv/products/120602/leaf-and-kettle',
    steps: [
      { sees: text(/^(Add to cart|Your cart \(1\))$/) },
      { does: unless(FULL, press(button('Add to cart'))), sees: FULL },
      { does: press(FULL), sees: text('Bill Details') },
      ...buysCart,
    ],
    sound: AT_GATEWAY,
  },
  {
    name: 'checkout: order what is free',
    open: storefront('brenzo://doriv/products/199002/the-open-larder'),
    other: 'brenzo://doriv/products/191105/carved-to-order',
    steps: [
      { sees: text(/^(Add to cart|Your cart \(1\))$/) },
      { does: unless(FULL, press(button('Add to cart'))), sees: FULL },
      { does: press(text('Your cart (1)')), sees: button('Buy now for free') },
      { does: pressRead(button('Buy now for free')), sees: text(/placed successfully/) },
    ],
  },
  {
    name: 'checkout: sign in over the cart',
    open: storefront(LARDER, 'guest'),
    steps: [
      { sees: text('Lime pickle') },
      {
        does: inTurn(scrollTo(text('Lime pickle')), press(text('Add to cart'))),
        sees: text('Your cart (1)'),
      },
      { does: press(text('Your cart (1)')), sees: button('Checkout') },
      { does: press(button('Checkout')), sees: field('Enter your phone number') },
      {
        does: inTurn(fill(field('Enter your phone number'), '9876543210'), press(button('Proceed'))),
        sees: field('Please enter OTP 1/6'),
      },
      {
        does: confirmCode,
        sees: text('Please verify your details'),
        // The next code takes its time, and empties the boxes.
        offers: inTurn(press(text('Re-send')), page => page.waitForTimeout(2000), confirmCode),
      },
      { does: press(button('Proceed')), sees: button('Select address') },
    ],
  },
];
