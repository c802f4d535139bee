import type { Journey } from '../Journey.ts';
import { button, byTestId, field, fill, inTurn, press, scrollTo, storefront, text } from './steps.ts';

const LARDER = 'brenzo://doriv/store/the-open-larder';
const FREE = text('Recipes for too many limes');

/** However the order was asked for, it was made once. */
export const isOrderedOnce: Journey['truth'] = async ({ ask }) => {
  const { data } = await ask('/api/v2/orders?storeId=1990');
  const { orders } = data as { orders: object[] };
  return orders.length > 1 ? `ordered ${orders.length} times` : '';
};

const payByApp = inTurn(press(text('Google Pay')), press(byTestId('pay_now')));

export const CHECKOUT: Journey[] = [
  {
    name: 'checkout: buy a candle and have it brought home',
    open: storefront('brenzo://doriv/products/100202/dhoop-candles'),
    other: 'brenzo://doriv/products/120602/leaf-and-kettle',
    steps: [
      { sees: button('Add to cart') },
      { does: press(button('Add to cart')), sees: text('Your cart (1)') },
      { does: press(text('Your cart (1)')), sees: button('Select address') },
      { does: press(button('Select address')), sees: text(/Neem House/) },
      { does: press(text(/Neem House/)), sees: button('Proceed to payment') },
      { does: press(button('Proceed to payment')), sees: button('I understand, continue') },
      { does: press(button('I understand, continue')), sees: text('Google Pay') },
      { does: payByApp, sees: button('Pay') },
      { does: press(button('Pay')), sees: text(/^Order #/) },
    ],
  },
  {
    name: 'checkout: order what is free',
    open: storefront(LARDER),
    steps: [
      { sees: text('To Read') },
      { does: inTurn(scrollTo(text('To Read')), press(text('To Read'))), sees: FREE },
      {
        does: page =>
          page
            .getByLabel('Open product')
            .filter({ hasText: 'Recipes for too many limes' })
            .getByText('Add to cart')
            .click(),
        sees: text('Your cart (1)'),
      },
      { does: press(text('Your cart (1)')), sees: button('Buy now for free') },
      { does: press(button('Buy now for free')), sees: text(/placed successfully/) },
    ],
    truth: isOrderedOnce,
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
        does: inTurn(fill(field('Please enter OTP 1/6'), '123456'), press(button('Proceed'))),
        sees: text('Please verify your details'),
      },
      { does: press(button('Proceed')), sees: button('Select address') },
    ],
  },
];
