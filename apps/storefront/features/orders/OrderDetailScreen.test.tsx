import { refresh } from '@storefront/shell/dataCache/dataCache';
import { storage } from '@storefront/shell/storage';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { OrderDetail } from './data/orders';
import { RETURN_SUBMITTED_STORAGE_KEY } from './data/returnSubmitted';

const ORDER = {
  id: '7',
  status: 'PENDING',
  orderType: 'APPOINTMENT',
  storeDetails: { id: '42', name: 'Lune', slug: 'lune' },
  items: [{ item: { id: 'a', name: 'First talk' }, quantity: 1 }],
};
const DETAILS = 'GET /orders/7/details';
const CANCELLED = { ...ORDER, status: 'CANCELLED_USER' };

async function cancel() {
  await fireEvent.press(await screen.findByText('Cancel order'));
  await fireEvent.press(screen.getAllByText('Cancel order').at(-1) as never);
}

it('knows that an order is cancelled although the answer was lost', async () => {
  const { answers } = serveConsumer({ [DETAILS]: ORDER, 'POST /orders/7/cancel': new Error('lost') });
  await renderScreen('Order', { id: '7' });
  await screen.findByText('Waiting for Confirmation');
  answers[DETAILS] = CANCELLED;
  await cancel();
  expect(await screen.findByText('Order cancelled')).toBeTruthy();
  expect(screen.queryByText('Failed to cancel the order')).toBeNull();
});

it('says that an order can no longer be cancelled, and shows why', async () => {
  const { answers } = serveConsumer({ [DETAILS]: ORDER, 'POST /orders/7/cancel': refusal(409) });
  await renderScreen('Order', { id: '7' });
  await screen.findByText('Waiting for Confirmation');
  answers[DETAILS] = { ...ORDER, status: 'ACCEPTED' };
  await cancel();
  expect(await screen.findByText('Failed to cancel the order')).toBeTruthy();
  expect(await screen.findByText('Order Confirmed')).toBeTruthy();
});

it('tells of a failed payment once', async () => {
  serveConsumer({ [DETAILS]: { ...ORDER, status: 'TRANSACTION_FAILED' } });
  await renderScreen('Order', { id: '7', paymentFailed: true });
  await fireEvent.press(await screen.findByText('Dismiss'));
  expect(screen.queryByText('Retry another payment method')).toBeNull();
});

it('never calls the payment of a paid order failed', async () => {
  serveConsumer({ [DETAILS]: ORDER });
  await renderScreen('Order', { id: '7', paymentFailed: true });
  await screen.findByText('Waiting for Confirmation');
  await act(() => new Promise(resolve => setTimeout(resolve, 150)));
  expect(screen.queryByText('Retry another payment method')).toBeNull();
});

it('hands out a file only once it is paid for', async () => {
  const items = [{ quantity: 1, item: { id: 'a', name: 'Planner', digitalAssetInfo: { type: 'ASSET' } } }];
  const { answers } = serveConsumer({ [DETAILS]: { ...ORDER, items, status: 'TRANSACTION_FAILED' } });
  await renderScreen('Order', { id: '7' });
  await screen.findAllByText(/^Planner/);
  expect(screen.queryByText('Download')).toBeNull();

  answers[DETAILS] = { ...ORDER, items };
  await act(() => refresh(OrderDetail('7')));
  expect(await screen.findByText('Download')).toBeTruthy();
});

it('follows an order that changes while the shopper is out of the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { answers } = serveConsumer({ [DETAILS]: ORDER });
  await renderScreen('Order', { id: '7' });
  await screen.findByText('Waiting for Confirmation');
  answers[DETAILS] = { ...ORDER, status: 'ACCEPTED' };
  await act(async () => {
    for (const [type, hear] of listen.mock.calls) if (type === 'change') hear('active');
  });
  expect(await screen.findByText('Order Confirmed')).toBeTruthy();
});

it('shows an order with a returned line that names no product', async () => {
  const items = [{ quantity: 1 }, { quantity: 2, item: { id: 'b', name: 'Second talk', price: 5 } }];
  const returnDetails = { order: { status: 'PENDING', items } };
  serveConsumer({ [DETAILS]: { ...ORDER, returnDetails } });
  await renderScreen('Order', { id: '7' });
  expect(await screen.findByText('Your request is under review')).toBeTruthy();
  expect(screen.getByText(/^Second talk/)).toBeTruthy();
});

it('asks anew for an order whose return was just asked for', async () => {
  await storage.setItem(RETURN_SUBMITTED_STORAGE_KEY, 'true');
  const { asked } = serveConsumer({ [DETAILS]: ORDER });
  await renderScreen('Order', { id: '7' });
  await screen.findByText('Waiting for Confirmation');
  expect(await storage.getItem(RETURN_SUBMITTED_STORAGE_KEY)).toBe('false');
  expect(asked.filter(request => request === DETAILS)).toHaveLength(2);
});
