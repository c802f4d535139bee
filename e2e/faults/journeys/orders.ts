import type { Journey } from '../Journey.ts';
import { button, field, fill, inTurn, press, pressRead, storefront, text } from './steps.ts';

const confirmCancelling = pressRead(page => page.getByRole('button', { name: 'Cancel order' }).last());

type Order = { status: string; returnDetails?: { order?: object } };

export const ORDERS: Journey[] = [
  {
    name: 'orders: cancel one',
    open: storefront('brenzo://doriv/order-track/720496', 'kavita'),
    steps: [
      { does: press(button('Cancel order')), sees: text('Cancel this order?') },
      {
        does: confirmCancelling,
        sees: text('You cancelled this order on'),
        offers: inTurn(press(text('Tracking details')), press(button('Cancel order')), confirmCancelling),
      },
    ],
    async truth({ page, ask }) {
      const { status } = (await ask('/api/v1/orders/720496/details')).data as Order;
      const isShown = await page.getByText('You cancelled this order').first().isVisible();
      return isShown === (status === 'CANCELLED_USER') ? '' : `the server says ${status}`;
    },
  },
  {
    name: 'orders: open one from the list',
    open: storefront('brenzo://doriv/my-account', 'kavita'),
    steps: [
      { sees: text('Order ID: #720492') },
      { does: press(text('Order ID: #720492')), sees: text('Your Order Details') },
      { does: press(text('Tracking details')), sees: text('Last update:') },
    ],
    lies: /Nothing here yet/,
  },
  {
    name: 'orders: rate one',
    open: storefront('brenzo://doriv/rating-and-review/720483/1205', 'kavita'),
    steps: [
      { sees: text('Please provide your feedback') },
      {
        does: async page => {
          await page.getByTestId('rating').getByRole('button').nth(3).click();
          await page.getByTestId('submit-btn').click();
          await page.getByTestId('submit-btn').waitFor({ state: 'hidden' });
        },
        sees: text(/Hilltop Coffee/),
      },
    ],
  },
  {
    name: 'orders: give some of one back',
    open: storefront('brenzo://doriv/order/730301', 'farah'),
    steps: [
      { sees: text('Return or Exchange') },
      { does: press(text('Return or Exchange')), sees: text('Need to make a return?') },
      {
        does: async page => {
          await page.getByRole('checkbox', { name: 'Long afternoon teapot' }).click();
          await button('Continue')(page).click();
        },
        sees: text('Reason for return*'),
      },
      {
        does: async page => {
          const chooser = page.waitForEvent('filechooser');
          await inTurn(press(text('Add a photo')), press(button('Gallery')))(page);
          await (await chooser).setFiles('docs/preview.png');
        },
        sees: button('Upload'),
      },
      { does: press(button('Upload')), sees: button('Remove the photo') },
      {
        does: inTurn(
          fill(field('Comments'), 'It leaks'),
          fill(field('Enter UPI linked phone number'), '9876543210'),
          press(button('Send message')),
        ),
        sees: text('Comments: It leaks'),
      },
    ],
    async truth({ page, ask }) {
      const { returnDetails } = (await ask('/api/v1/orders/730301/details')).data as Order;
      const isTold = await page.getByText('Comments: It leaks').first().isVisible();
      return isTold === Boolean(returnDetails?.order)
        ? ''
        : 'only one of server and seller knows of the return';
    },
  },
];
