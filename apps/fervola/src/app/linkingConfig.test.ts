import { getStateFromPath } from '@react-navigation/native';
import { getLinkingConfig } from './linkingConfig';

it.each([
  { path: 'details/12', route: { name: 'Details', params: { restaurantID: '12' } } },
  {
    path: 'details/12/true',
    route: { name: 'Details', params: { restaurantID: '12', isExpressPayment: 'true' } },
  },
  {
    path: 'buydeal?restaurantId=5&date=2024-01-02',
    route: { name: 'DealSelection', params: { restaurantId: '5', date: '2024-01-02' } },
  },
  { path: 'deal-detail/orderId=7', route: { name: 'BookedDealDetail', params: { orderId: '7' } } },
])('opens $path', ({ path, route }) => {
  expect(getStateFromPath(path, getLinkingConfig(() => true).config)?.routes.at(-1)).toMatchObject(route);
});
