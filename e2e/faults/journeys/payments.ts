import type { Page } from 'playwright';
import type { Journey } from '../Journey.ts';
import { press, storefront, text } from './steps.ts';

const ORDER = '720499';
const PAYMENT = `brenzo://doriv/store/kiln-and-co?initialPath=${encodeURIComponent(`/payment?orderId=${ORDER}`)}`;

const app = (page: Page) => page.getByRole('radio', { name: 'Google Pay' });
const payNow = (page: Page) => page.getByTestId('pay_now');
const pay = (page: Page) =>
  page.getByRole('dialog', { name: 'UPI app' }).getByRole('button', { name: 'Pay', exact: true });

export const PAYMENTS: Journey[] = [
  {
    name: 'payment: an order by a UPI app',
    open: storefront(PAYMENT, 'kavita'),
    steps: [
      { sees: app },
      { does: press(app), sees: payNow },
      { does: press(payNow), sees: pay },
      { does: press(pay), sees: text(`Order #${ORDER}`) },
    ],
    async truth({ page, ask }) {
      const { status } = (await ask(`/api/v1/orders/${ORDER}/details?orderKey=key-${ORDER}`)).data as {
        status: string;
      };
      const isCalledFailed = await page.getByText('Payment failed').first().isVisible();
      return isCalledFailed && /PENDING|IN_PROGRESS/.test(status)
        ? `calls it failed, the server ${status}`
        : '';
    },
    sound: { 'POST /gateway/pg/orders/pay': { '*': 'the shop is asked for a while whether it was paid' } },
  },
];
