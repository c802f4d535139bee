import type { Act, Journey, Sight } from '../Journey.ts';
import { AT_GATEWAY, buysCart } from './checkout.ts';
import {
  back,
  button,
  byTestId,
  field,
  fill,
  heading,
  inTurn,
  press,
  scrollTo,
  storefront,
  text,
} from './steps.ts';

const product = (position: string) => storefront(`brenzo://doriv/products/1911${position}/carved-to-order`);

const pickPhoto: Act = async page => {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(button('Gallery'))(page)]);
  await chooser.setFiles('docs/preview.png');
};

/** The cart has a bill once the server has its products; refused ones are gone from both sides. */
const isInCart: Journey['truth'] = async ({ page, ask }) => {
  // A change is sent a moment later, and again until it succeeds.
  for (let tries = 0; tries < 20; tries++) {
    const { data } = (await ask('/api/v1/stores/1911/cart')) as { data: { cartViewData?: object } };
    if (!!data.cartViewData === (await text('Bill Details')(page).isVisible())) return '';
    const retry = button('Retry')(page);
    if (await retry.isVisible()) await retry.click();
    await page.waitForTimeout(1000);
  }
  return 'the server knows another cart than the one on the screen';
};

/** The server has the selected variant. */
const hasVariant =
  (storeId: string, variantId: string): Journey['truth'] =>
  async ({ page, ask }) => {
    for (let tries = 0; tries < 20; tries++) {
      const { data } = (await ask(`/api/v1/stores/${storeId}/cart`)) as {
        data: { cartViewData?: { cartItems: { item: { variantId?: string } }[] } };
      };
      if (data.cartViewData?.cartItems[0]?.item.variantId === variantId) return '';
      await page.waitForTimeout(1000);
    }
    return 'the server holds another variant, or none';
  };

const SOCIETY = 'the-honourable-society-of-slow-breakfasts-and-unreasonably-long-names';
const WITHOUT_OTHERS = { '*': 'the product can be bought, only others are not recommended' };

/** Of either lesson. */
const itsQuestion: Sight = page => page.getByLabel(/held a chisel before|that hurts/);

const typePincode = inTurn(fill(field('Pincode'), '560038'), press(text('Apply')));

export const PRODUCTS: Journey[] = [
  {
    name: 'product: choose another size, look at what is recommended, and come back',
    open: storefront(`brenzo://doriv/products/190503/${SOCIETY}`),
    steps: [
      { sees: heading('Breakfast robe') },
      { does: press(text('Medium')), sees: text('₹ 2978') },
      { does: press(button('Add to cart')), sees: text('Your cart (1)') },
      { does: inTurn(scrollTo(text('Plate')), press(text('Plate'))), sees: heading('Plate') },
      { does: back, sees: heading('Breakfast robe') },
    ],
    truth: hasVariant('1905', '190503-4'),
    sound: {
      [`GET /consumer/api/v1/stores/${SOCIETY}/catalog`]: WITHOUT_OTHERS,
      [`GET /consumer/api/v1/stores/${SOCIETY}/catalog/products/190503`]: WITHOUT_OTHERS,
    },
  },
  {
    name: 'product: find out whether it is delivered',
    open: storefront(product('01').url, 'none'),
    steps: [
      { sees: heading('Soup spoon') },
      {
        does: inTurn(scrollTo(text('Get delivery information')), press(text('Get delivery information'))),
        sees: field('Pincode'),
      },
      {
        does: typePincode,
        sees: text('Estimated delivery in'),
        offers: inTurn(press(text('Deliver to')), typePincode),
      },
    ],
  },
  {
    name: 'product: answer its questions on the way into the cart',
    open: product('02'),
    steps: [
      { sees: heading('Door plate') },
      { does: press(button('Add to cart')), sees: field('What shall it say?') },
      {
        does: inTurn(fill(field('What shall it say?'), 'Neem House'), press(button('Proceed to Cart'))),
        sees: text('Bill Details'),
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
    name: 'product: book a free time of another day, and pay',
    open: product('10'),
    other: 'brenzo://doriv/products/140701/om-with-ananya',
    steps: [
      { sees: button('Book now') },
      { does: press(button('Book now')), sees: text('Tomorrow') },
      { does: press(text('Tomorrow')), sees: text('11:30 AM') },
      { does: inTurn(press(text('11:30 AM')), press(button('Proceed'))), sees: itsQuestion },
      {
        does: inTurn(fill(itsQuestion, 'Once'), press(button('Proceed to Cart'))),
        sees: text('Bill Details'),
      },
      ...buysCart,
    ],
    sound: AT_GATEWAY,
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
