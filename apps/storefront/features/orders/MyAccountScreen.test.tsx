import { pressBack } from '@storefront/design/testing/pressBack';
import { rootContainer } from '@storefront/navigation/rootContainer';
import { endSession } from '@storefront/shell/shopperSession';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen } from '@testing-library/react-native';

const order = (id: string, status: string) => ({
  id,
  status,
  createdAt: 1_750_000_000,
  storeDetails: { id: '42', name: 'Lune', slug: 'lune' },
  items: [{ item: { id: 'a', name: 'Mug' }, quantity: 1 }],
  bill: { billTotal: 1250 },
});
const PROFILE = { customer_id: '1001', name: 'Meera Iyer', mobile: '9876543210' };

it('parts what is under way from what is over, and goes on page by page until the end', async () => {
  const { answers, asked } = serveConsumer({
    'GET /user/profile': PROFILE,
    'GET /orders': { orders: [order('3', 'PENDING'), order('2', 'DELIVERED')], cursor: '2' },
  });
  await renderScreen('DorivMyAccount');
  expect(await screen.findByText('Active orders')).toBeTruthy();
  expect(screen.getByText('Past orders')).toBeTruthy();

  answers['GET /orders'] = { orders: [order('1', 'CANCELLED_USER')], cursor: '' };
  await fireEvent(screen.getByText('Past orders'), 'endReached');
  expect(await screen.findByText('Order cancelled by you')).toBeTruthy();
  await fireEvent(screen.getByText('Past orders'), 'endReached');
  expect(asked.filter(request => request.startsWith('GET /orders'))).toHaveLength(2);
});

it('keeps what it has when a further page can’t be had', async () => {
  const { answers } = serveConsumer({
    'GET /user/profile': PROFILE,
    'GET /orders': { orders: [order('3', 'PENDING')], cursor: '3' },
  });
  await renderScreen('DorivMyAccount');
  await screen.findByText('Active orders');
  answers['GET /orders'] = refusal(500);
  await fireEvent(screen.getByText('Active orders'), 'endReached');
  expect(screen.getByText('Order confirmation pending')).toBeTruthy();
});

it('tells who has never ordered where to begin', async () => {
  serveConsumer({ 'GET /user/profile': PROFILE, 'GET /orders': { orders: [], cursor: '' } });
  await renderScreen('DorivMyAccount');
  expect(await screen.findByText('Nothing here yet')).toBeTruthy();
});

it('leaves the page above open when the session ends, and goes home once it is in front', async () => {
  serveConsumer({ 'GET /user/profile': PROFILE, 'GET /orders': { orders: [], cursor: '' } });
  await renderScreen('DorivMyAccount');
  await fireEvent.press(await screen.findByText('Your saved addresses'));
  await act(async () => endSession());
  expect(screen.getByText('Login or Signup to continue')).toBeTruthy();
  await pressBack();
  expect(rootContainer.getState().routes.map(({ name }) => name)).toEqual(['DorivHome']);
});
