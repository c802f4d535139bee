import type { Locator, Page } from 'playwright';
import type { Journey } from '../Journey.ts';
import { AT_GATEWAY } from './checkout.ts';
import { byTestId, press, pressRead, radio, storefront, text } from './steps.ts';

const ORDER = '720499';
const paymentOf = (order: string) =>
  `brenzo://doriv/store/kiln-and-co?initialPath=${encodeURIComponent(`/payment?orderId=${order}`)}`;

const payNow = byTestId('pay_now');
const payInApp = (page: Page) =>
  page.getByRole('dialog', { name: 'UPI app' }).getByRole('button', { name: 'Pay', exact: true });
const payOnPage = (page: Page) =>
  page.frameLocator('iframe[src*="/gateway/page/"]').getByRole('button', { name: 'Pay', exact: true });

/** Pays an order with the method that `picks` selects; the shopper approves the payment at `pay`. */
const payment = (name: string, picks: Journey['steps'], pay: (page: Page) => Locator): Journey => ({
  name: `payment: an order ${name}`,
  open: storefront(paymentOf(ORDER), 'kavita'),
  other: paymentOf('720498'),
  steps: [...picks, { does: pressRead(payNow), sees: pay }, { does: press(pay), sees: text(/^Order #/) }],
  async truth({ page, ask }) {
    const { status } = (await ask(`/api/v1/orders/${ORDER}/details?orderKey=key-${ORDER}`)).data as {
      status: string;
    };
    const isCalledFailed = await page.getByText('Payment failed').first().isVisible();
    return isCalledFailed && /PENDING|IN_PROGRESS/.test(status)
      ? `calls it failed, the server ${status}`
      : '';
  },
  sound: {
    ...AT_GATEWAY,
    [`POST /consumer/api/v1/orders/${ORDER}/confirm`]: {
      unanswered: 'the screen says that it goes on asking, a few times for half a minute each',
    },
  },
});

export const PAYMENTS: Journey[] = [
  payment(
    'by a UPI app',
    [{ sees: radio('Google Pay') }, { does: press(radio('Google Pay')), sees: payNow }],
    payInApp,
  ),
  payment(
    'on the bank’s page',
    [
      { sees: text('Net Banking') },
      { does: press(text('Net Banking')), sees: radio('HDFC Bank') },
      { does: press(radio('HDFC Bank')), sees: payNow },
    ],
    payOnPage,
  ),
];
