import type { Act, Journey } from '../Journey.ts';
import { button, field, fill, inTurn, press, pressRead, scrollTo, storefront, text } from './steps.ts';

const BASKETS = '1930';
const STORE = 'brenzo://doriv/store/the-leaky-basket';

/** The number in the cart's header is the server's. */
const isInStep: Journey['truth'] = async ({ page, ask }) => {
  let told = '';
  // A change is sent a moment later, and again until it succeeds.
  for (let tries = 0; tries < 35; tries++) {
    const { data } = (await ask(`/api/v1/stores/${BASKETS}/cart`)) as {
      data: { cartViewData?: { cartItems: { quantity: number }[] } };
    };
    const count = (data.cartViewData?.cartItems ?? []).reduce((sum, { quantity }) => sum + quantity, 0);
    const shown = count ? text(new RegExp(`^${count} items? `)) : text("It's lonely in here...");
    if (await shown(page).isVisible()) return '';
    told = `the server holds ${count}, the cart shows something else`;
    await page.waitForTimeout(1000);
  }
  return told;
};

const addBasket: Act = inTurn(scrollTo(text('Basket that holds')), press(text('Add to cart')));
const openCart = [
  { sees: text('Basket that holds') },
  { does: addBasket, sees: text('Your cart (1)') },
  { does: press(text('Your cart (1)')), sees: text('Bill Details') },
];

export const CARTS: Journey[] = [
  {
    name: 'cart: fill it from a card, count up and down',
    open: storefront(STORE),
    steps: [
      ...openCart,
      { does: inTurn(press(button('Add')), press(button('Add'))), sees: text(/^3 items/) },
      { does: press(button('Remove')), sees: text(/^2 items/) },
    ],
    truth: isInStep,
  },
  {
    name: 'cart: clear it',
    open: storefront(STORE),
    steps: [
      ...openCart,
      {
        does: inTurn(press(button('More')), press(text('Clear cart')), pressRead(text('Yes, clear'))),
        sees: text("It's lonely in here..."),
      },
    ],
    truth: isInStep,
  },
  {
    name: 'cart: type a coupon',
    open: storefront(STORE),
    steps: [
      ...openCart,
      { does: press(text('View all coupons')), sees: field('Enter Coupon Code') },
      {
        does: inTurn(fill(field('Enter Coupon Code'), 'patched'), press(text('APPLY'))),
        sees: text("Yay! You've saved ₹22.50 with this coupon"),
      },
    ],
    truth: isInStep,
  },
  {
    name: 'cart: take the one that a seller shares',
    open: storefront('https://carved-to-order.doriv.example/cart?key=made-for-you'),
    steps: [{ sees: text('Sparrow, spare') }],
  },
  {
    name: 'carts: clear a saved one, and say why',
    open: storefront('brenzo://doriv/carts', 'nandini'),
    steps: [
      { sees: text('Desert Dusk mug') },
      {
        does: inTurn(
          press(button('More')),
          press(text('Clear cart')),
          press(text('Too expensive')),
          press(button('Send')),
        ),
        sees: text(/Thanks for sharing your feedback/),
      },
    ],
    sound: {
      'GET /media/kivo/v*/static-assets/clear-cart-feedback-options.json': {
        '*': 'the cart is cleared all the same, and nothing is asked',
      },
    },
  },
];
