import type { Journey } from '../Journey.ts';
import { button, press, storefront, text } from './steps.ts';

type Order = { status: string };

export const ORDERS: Journey[] = [
  {
    name: 'orders: cancel one',
    open: storefront('brenzo://doriv/order-track/720496', 'kavita'),
    steps: [
      { does: press(button('Cancel order')), sees: text('Cancel this order?') },
      {
        does: page => page.getByRole('button', { name: 'Cancel order' }).last().click(),
        sees: text('You cancelled this order on'),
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
];
