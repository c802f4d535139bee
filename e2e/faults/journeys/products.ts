import type { Act, Journey } from '../Journey.ts';
import { button, byTestId, field, fill, heading, inTurn, press, storefront, text } from './steps.ts';

const product = (position: string) => storefront(`brenzo://doriv/products/1911${position}/carved-to-order`);

const pickPhoto: Act = async page => {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(button('Gallery'))(page)]);
  await chooser.setFiles('docs/preview.png');
};

/** The cart is billed when the server holds it, too; what it has refused is gone from both. */
const isInCart: Journey['truth'] = async ({ page, ask }) => {
  // A change is told a moment later, and again until it is heard.
  for (let tries = 0; tries < 20; tries++) {
    const { data } = (await ask('/api/v1/stores/1911/cart')) as { data: { cartViewData?: object } };
    if (!!data.cartViewData === (await text('Bill Details')(page).isVisible())) return '';
    await page.waitForTimeout(1000);
  }
  return 'the server knows another cart than the one on the screen';
};

export const PRODUCTS: Journey[] = [
  {
    name: 'product: answer its questions on the way into the cart',
    open: product('02'),
    steps: [
      { sees: heading('Door plate') },
      { does: press(button('Add to cart')), sees: field('What shall it say?') },
      {
        does: inTurn(fill(field('What shall it say?'), 'Neem House'), press(button('Proceed to Cart'))),
        sees: text(/Your cart/),
      },
    ],
    truth: isInCart,
  },
  {
    name: 'product: answer with a photo, and look at it',
    open: product('03'),
    steps: [
      { sees: heading('Portrait in relief') },
      { does: press(button('Add to cart')), sees: button('Upload File') },
      { does: press(button('Upload File')), sees: button('Gallery') },
      { does: pickPhoto, sees: button('Upload') },
      { does: press(button('Upload')), sees: button('View') },
      { does: press(button('View')), sees: text('View Media') },
    ],
  },
  {
    name: 'product: book a free time of another day',
    open: product('10'),
    steps: [
      { sees: heading('First cut') },
      { does: press(button('Book now')), sees: text('Tomorrow') },
      { does: press(text('Tomorrow')), sees: text('11:30 AM') },
      {
        does: inTurn(press(text('11:30 AM')), press(button('Proceed'))),
        sees: field('Have you held a chisel before?'),
      },
      {
        does: inTurn(fill(field('Have you held a chisel before?'), 'Once'), press(button('Proceed to Cart'))),
        sees: text(/Your cart/),
      },
    ],
    truth: isInCart,
  },
  {
    name: 'product: propose a time',
    open: product('09'),
    steps: [
      { sees: heading('Look around the workshop') },
      { does: press(button('Book now')), sees: byTestId('appointment-date') },
    ],
  },
  {
    name: 'product: ask the seller',
    open: product('04'),
    steps: [
      { sees: heading('Dining table') },
      { does: press(button('Enquire')), sees: field('What is your enquiry?') },
      { does: fill(field('What is your enquiry?'), 'For twelve?'), sees: button('Submit query') },
    ],
  },
];
