import { network } from '@platform/network';
import { paidOrders } from '@storefront/features/orders/data/isAwaitingPayment';
import { rootContainer } from '@storefront/navigation/rootContainer';
import { endSession } from '@storefront/shell/shopperSession';
import { renderScreen } from '@storefront/testing/renderScreen';
import { receiveAnswers, refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { startedPayment } from './logic/startedPayments';

const ORDER = {
  id: '7',
  status: 'TRANSACTION_FAILED',
  orderType: 'DIGITAL',
  bill: { billTotal: 149, finalBillTotal: 149 },
  storeDetails: { id: '42', name: 'Paper Boat' },
};
const METHODS = {
  paymentAmount: 149,
  payments: { active: true },
  paymentMethods: {
    paymentGroup: [
      {
        groupName: 'SAVED_OPTIONS',
        paymentMethods: [
          { paymentMethodType: 'CARD', name: 'XXXX1111', cardId: 'one', cardScheme: 'visa' },
          { paymentMethodType: 'CARD', name: 'XXXX1111', cardId: 'two', cardScheme: 'rupay' },
        ],
      },
      {
        groupName: 'NETBANKING',
        paymentMethods: [
          { bankCode: '1', bankName: 'Canara Bank', popular: true },
          { bankCode: '2', bankName: 'Closed Bank', popular: true, disabled: true },
        ],
      },
    ],
  },
};

/** Opened outside of any store, so that the order names its store. */
async function openPayment() {
  const service = serveConsumer({
    'GET /orders/7/details': ORDER,
    'GET /payments/get-methods': METHODS,
    'GET /payments/validate/upi': true,
  });
  await renderScreen('Payment', { screen: 'PaymentHome', params: { orderId: '7' } });
  await screen.findByText('More Payment Methods');
  return service;
}

const payNow = () => expect(screen.getByTestId('pay_now'));
const radio = (name: string, at = 0) =>
  screen.getAllByRole('radio', { name, includeHiddenElements: true })[at] as ReturnType<
    typeof screen.getByRole
  >;
const field = (label: string) => screen.getByLabelText(label, { includeHiddenElements: true });
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);

it('pays with what the form shows, also after a look at another method', async () => {
  await openPayment();
  await type('Card number', '4111 1111 1111 1111');
  await type('Valid through', '1230');
  await type('CVV', '737');
  payNow().toBeDisabled();
  await type('Name on card', 'Meera');
  payNow().toBeEnabled();

  await fireEvent.press(radio('Canara Bank'));
  await type('CVV', '7377');
  payNow().toBeEnabled();
  await type('Valid through', '12/3');
  payNow().toBeDisabled();
});

it('pays by a UPI id only as it was verified', async () => {
  await openPayment();
  await fireEvent.press(radio('Add new UPI ID'));
  await type('Enter your UPI ID', 'meera@okaxis');
  payNow().toBeDisabled();
  await fireEvent.press(screen.getByText('Verify'));
  await screen.findByText('Verified');
  payNow().toBeEnabled();
  await type('Enter your UPI ID', 'meera@okaxi');
  payNow().toBeDisabled();
});

it('tells a refused UPI id from one that could not be checked', async () => {
  const { answers } = await openPayment();
  await fireEvent.press(radio('Add new UPI ID'));
  await type('Enter your UPI ID', 'meera@okaxis');
  answers['GET /payments/validate/upi'] = new Error('No network');
  await fireEvent.press(screen.getByText('Verify'));
  expect(await screen.findByText('Could not verify UPI ID')).toBeTruthy();
  expect(screen.queryByText('Please enter valid UPI ID')).toBeNull();

  answers['GET /payments/validate/upi'] = refusal(400, 'No such id');
  await fireEvent.press(screen.getByText('Verify'));
  expect(await screen.findByText('Please enter valid UPI ID')).toBeTruthy();
});

it('keeps two saved cards apart that end alike', async () => {
  await openPayment();
  const title = '· · · ·   1111';
  await fireEvent.press(radio(title, 1));
  expect(radio(title, 0).props.accessibilityState?.checked ?? radio(title, 0).props['aria-checked']).toBe(
    false,
  );
  await fireEvent.changeText(screen.getAllByLabelText('CVV')[0] as never, '737');
  payNow().toBeEnabled();
  await fireEvent.changeText(screen.getAllByLabelText('CVV')[0] as never, '73');
  payNow().toBeDisabled();
});

it('does not take a bank that is closed', async () => {
  await openPayment();
  await fireEvent.press(radio('Closed Bank'));
  payNow().toBeDisabled();
});

it.each([
  { name: 'is garbled', text: '{"data":{"ur' },
  { name: 'names no page of the bank', text: '{"cf_payment_id":1,"data":{}}' },
])('asks what became of a payment whose answer from the gateway $name', async ({ text }) => {
  const { answers, asked } = await openPayment();
  answers['POST /orders/7/payment'] = { paymentMethod: 'NETBANKING', transactionId: 'begun' };
  answers['POST /payments/confirm-transaction'] = { transactionStatus: 'PENDING', referenceId: '7' };
  const serve = network.send;
  network.send = async request =>
    request.url.endsWith('/orders/pay') ? { status: 200, text } : serve(request);

  await fireEvent.press(radio('Canara Bank'));
  await fireEvent.press(screen.getByTestId('pay_now'));
  await screen.findByText(/We're verifying your payment status/);
  await waitFor(() => expect(asked).toContain('POST /payments/confirm-transaction?transactionId=begun'));
});

it('goes no further with a payment once a link has led on', async () => {
  const { answers, asked } = await openPayment();
  answers['GET /orders/8/details'] = { ...ORDER, id: '8', status: 'DELIVERED' };
  answers['POST /orders/7/payment'] = () => {
    rootContainer.navigate('Order', { id: '8' });
    return { paymentMethod: 'NETBANKING', transactionId: 'begun' };
  };
  await fireEvent.press(radio('Canara Bank'));
  await fireEvent.press(screen.getByTestId('pay_now'));
  await screen.findByText('Order Completed');
  await receiveAnswers();
  expect(asked).not.toContain('POST /pg/orders/pay');
});

describe('a payment whose outcome is unknown', () => {
  const BEGUN = { paymentMethod: 'NETBANKING', transactionId: 'begun' };

  /** The gateway takes the payment, but its answer gets lost. */
  async function pay() {
    jest.useFakeTimers();
    const service = await openPayment();
    service.answers['POST /orders/7/payment'] = BEGUN;
    service.answers['POST /pg/orders/pay'] = new Error('No network');
    await fireEvent.press(radio('Canara Bank'));
    await fireEvent.press(screen.getByTestId('pay_now'));
    await screen.findByText(/We're verifying your payment status/);
    return service;
  }
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  afterEach(() => {
    jest.useRealTimers();
    paidOrders.clear();
  });

  it('is checked, not called failed, while nobody can be asked; then the order is shown', async () => {
    const { answers } = await pay();
    answers['GET /orders/7/details'] = new Error('No network');
    answers['POST /payments/confirm-transaction'] = new Error('No network');
    await pass(20_000);
    expect(screen.getByText('Awaiting payment status')).toBeTruthy();
    expect(screen.queryByText('Payment failed')).toBeNull();

    await fireEvent.press(screen.getByText('Retry'));
    await pass(1000);
    expect(screen.queryByTestId('pay_now')).toBeNull();

    // The shop only learns of the payment now, as the app asks.
    answers['GET /orders/7/details'] = { ...ORDER, status: 'TRANSACTION_IN_PROGRESS' };
    answers['POST /payments/confirm-transaction'] = { transactionStatus: 'SUCCESS', referenceId: '7' };
    await fireEvent.press(screen.getByText('Retry'));
    await pass(1000);
    expect(screen.getByText('Awaiting payment status')).toBeTruthy();
    expect(screen.queryByTestId('pay_now')).toBeNull();
  });

  it('is told of where the shopper has gone on to, and its order is found on the way back', async () => {
    const { answers } = await pay();
    answers['GET /orders/8/details'] = { ...ORDER, id: '8', status: 'DELIVERED' };
    await act(() => rootContainer.navigate('Order', { id: '8' }));
    answers['POST /payments/confirm-transaction'] = { transactionStatus: 'FAILED', referenceId: '7' };
    await pass(5000);
    expect(screen.getByText('Payment failed')).toBeTruthy();
    expect(screen.getByText('Order Completed')).toBeTruthy();

    await act(() => rootContainer.goBack());
    await pass(1000);
    expect(screen.getByText('Retry another payment method')).toBeTruthy();
  });

  it('goes on at the bank when the session ends, and its outcome is told', async () => {
    const { answers } = await openPayment();
    answers['POST /orders/7/payment'] = BEGUN;
    const serve = network.send;
    network.send = async request =>
      request.url.endsWith('/orders/pay')
        ? { status: 200, text: '{"data":{"url":"https://bank.example"}}' }
        : serve(request);
    await fireEvent.press(radio('Canara Bank'));
    await fireEvent.press(screen.getByTestId('pay_now'));
    await screen.findByText('Make Payment');

    await act(endSession);
    expect(screen.getByText('Make Payment')).toBeTruthy();
    answers['POST /payments/confirm-transaction'] = { transactionStatus: 'SUCCESS', referenceId: '7' };
    await fireEvent.press(screen.getByLabelText('Close'));
    expect(await screen.findByText('Order successfully placed!')).toBeTruthy();
  });

  it('ends with the order as it was confirmed, although that can’t be read again', async () => {
    const { answers } = await pay();
    answers['GET /orders/7/details'] = new Error('No network');
    answers['POST /payments/confirm-transaction'] = { transactionStatus: 'SUCCESS', referenceId: '7' };
    answers['POST /orders/7/confirm'] = { ...ORDER, status: 'PENDING' };
    await pass(10_000);
    expect(screen.getByText('Order confirmation pending')).toBeTruthy();
  });
});

it('offers no order for payment that was paid or has ended while the app was out of sight', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { answers } = await openPayment();
  answers['GET /orders/7/details'] = { ...ORDER, status: 'PENDING' };
  await act(async () => {
    for (const [type, hear] of listen.mock.calls) if (type === 'change') hear('active');
  });
  expect(await screen.findByText('Order confirmation pending')).toBeTruthy();
});

it('opens no countdown for a payment that wasn’t begun here', async () => {
  serveConsumer({ 'GET /orders/7/details': ORDER });
  const params = { txnId: 'somebody’s', orderId: '7' };
  await renderScreen('Payment', { screen: 'PaymentProceed', params: { screen: 'PaymentTimer', params } });
  expect(await screen.findByText('Payment failed')).toBeTruthy();
  expect(screen.queryByText(/Open your UPI app/)).toBeNull();
});

it('says that it goes on asking while the server can’t be reached, until it answers', async () => {
  const { answers } = serveConsumer({
    'GET /orders/7/details': ORDER,
    'GET /payments/get-methods': METHODS,
    'POST /payments/confirm-transaction': new Error('No network'),
  });
  await startedPayment.save({ transactionId: 'paid', orderId: '7' });
  await renderScreen('Payment', {
    screen: 'PaymentProceed',
    params: { screen: 'PaymentTimer', params: { txnId: 'paid', orderId: '7' } },
  });
  await screen.findByText(/We're verifying your payment status/);

  answers['POST /payments/confirm-transaction'] = { transactionStatus: 'PENDING', referenceId: '7' };
  await waitForElementToBeRemoved(() => screen.queryByText(/We're verifying your payment status/));
  expect(screen.getByText('mins remaining')).toBeTruthy();
});
