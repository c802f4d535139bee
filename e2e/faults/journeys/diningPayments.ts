import type { Journey, Sight } from '../Journey.ts';
import { button, byTestId, fill, inTurn, press, pressRead, text, unless } from './steps.ts';

const fervola = (url: string) => ({ app: 'fervola', url: `dovezuzavozo://${url}` });
const payButton = text(/^Proceed to pay/);
/** The bill's own button, as the bookings above have one each. */
const payBill: Sight = page => page.getByText('Pay bill', { exact: true }).filter({ visible: true }).last();
const confirm = text('Confirm booking');
const redeem = button('Redeem');
const wholeBill: Sight = page => page.getByRole('radio', { name: 'off the whole bill' });
/** Has no role while it waits under the screen's edge for a choice. */
const proceed: Sight = page => page.getByRole('button').and(page.getByTestId('proceedBar'));
const aTable: Sight = page => page.getByRole('radio', { name: 'Table reservation' });
const freeTime: Sight = page =>
  page.getByTestId('time-slot').filter({ hasNotText: 'Sold out', visible: true }).first();
const dealBar: Sight = page => page.getByTestId('deal-pay-bar').getByRole('button');

/** A button on a page of the host. */
const onHostPage =
  (title: string, name: string): Sight =>
  page =>
    page.getByRole('dialog', { name: title }).getByRole('button', { name });
const payNow = onHostPage('Payment page', 'Pay');
const pays = (done: Sight) => [
  { does: press(payButton), sees: payNow },
  {
    does: press(payNow),
    sees: done,
    // A host's page that couldn't pay is closed, and the cart is paid again.
    offers: inTurn(press(onHostPage('Payment page', 'Close')), press(payButton), press(payNow)),
  },
];

export const DINING_PAYMENTS: Journey[] = [
  {
    name: 'dining payment: a bill, from the restaurant',
    open: fervola('details/410021'),
    other: fervola('details/410058').url,
    steps: [
      { sees: byTestId('viewGallery') },
      { does: press(payBill), sees: byTestId('AMOUNT_FIELD_SET_INPUT') },
      {
        does: inTurn(fill(byTestId('AMOUNT_FIELD_SET_INPUT'), '500'), press(text('Next'))),
        sees: payButton,
      },
      ...pays(text('VIEW HELP')),
    ],
  },
  {
    name: 'dining payment: a coupon and a tip',
    open: fervola('pay/410021/2000'),
    other: fervola('pay/410095/2500').url,
    steps: [
      { sees: byTestId('APPLY_COUPON_BUTTON') },
      { does: press(byTestId('APPLY_COUPON_BUTTON')), sees: onHostPage('Coupons', 'FERVOLA150') },
      { does: press(onHostPage('Coupons', 'FERVOLA150')), sees: byTestId('closeModal') },
      {
        does: inTurn(
          press(byTestId('closeModal')),
          press(byTestId('addTipPress')),
          press(byTestId('tipSelected')),
        ),
        sees: byTestId('clearTipClick'),
      },
      ...pays(text('VIEW HELP')),
    ],
  },
  {
    name: 'dining payment: a bill that the cover charge pays',
    open: fervola(
      'cart?restaurantID=410280&totalBillAmount=120&cartType=DEAL_TICKET_PAYMENT&dealCategory=Pre-Book',
    ),
    other: fervola(
      'cart?restaurantID=410280&totalBillAmount=80&cartType=DEAL_TICKET_PAYMENT&dealCategory=Pre-Book',
    ).url,
    steps: [
      { sees: button('Settle my bill') },
      // In one step, as another try begins with the first press.
      {
        does: inTurn(press(button('Settle my bill')), pressRead(button('Yes, go ahead'))),
        sees: text('VIEW HELP'),
      },
    ],
  },
  {
    name: 'dining deal: a table for two',
    open: fervola('buydeal?restaurantId=410021&ticketId=410021-cover&dealCategory=Pre-Book'),
    other: fervola('buydeal?restaurantId=410058&ticketId=410058-cover&dealCategory=Pre-Book').url,
    steps: [
      { sees: button('Add') },
      { does: press(button('Add')), sees: byTestId('time-slot') },
      {
        does: inTurn(press(freeTime), press(wholeBill), press(dealBar)),
        sees: button('Yes, I understand'),
      },
      { does: press(button('Yes, I understand')), sees: payButton },
      ...pays(text('Booking confirmed')),
    ],
  },
  {
    name: 'dining deal: a table that costs nothing',
    open: fervola('buydeal?restaurantId=410058&ticketId=410058-table&dealCategory=RESERVATION'),
    other: fervola('buydeal?restaurantId=410095&ticketId=410095-table&dealCategory=RESERVATION').url,
    steps: [
      { sees: button('Add') },
      { does: press(button('Add')), sees: byTestId('time-slot') },
      { does: inTurn(press(freeTime), press(aTable), press(dealBar)), sees: confirm },
      { does: pressRead(confirm), sees: text('Booking confirmed') },
    ],
  },
  {
    name: 'dining deal: vouchers, bought and redeemed',
    open: fervola('dealcatalog/410021'),
    other: fervola('dealcatalog/410058').url,
    steps: [
      { sees: button('Add') },
      {
        does: inTurn(
          unless(proceed, inTurn(press(button('Add')), press(byTestId('confirmButton')))),
          press(proceed),
        ),
        sees: payButton,
      },
      ...pays(redeem),
      { does: press(redeem), sees: button('Yes, redeem') },
      { does: pressRead(button('Yes, redeem')), sees: text('Booking redeemed') },
    ],
  },
  {
    name: 'dining deal: tickets',
    open: fervola('events?restaurantId=410021&ticketId=410021-live'),
    other: fervola('events?restaurantId=410058&ticketId=410058-live').url,
    steps: [
      { sees: button('Add') },
      {
        does: inTurn(unless(proceed, press(button('Add'))), press(proceed)),
        sees: payButton,
      },
      ...pays(text('Booking confirmed')),
    ],
  },
  {
    name: 'dining payment: where the diner sits',
    open: fervola('paybilllanding'),
    steps: [
      { sees: button('Pay Bill') },
      { does: press(button('Pay Bill')), sees: byTestId('AMOUNT_FIELD_SET_INPUT') },
    ],
  },
];
