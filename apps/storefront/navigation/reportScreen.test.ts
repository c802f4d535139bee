import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { reportScreen } from './reportScreen';

const events = recordEvents();

it.each([
  { name: 'Explore', params: undefined, screen: 'Explore', context: '""' },
  {
    name: 'Product',
    params: { id: '5', slug: 'a' },
    screen: 'storefront-product-details',
    context: '{"id":"5","slug":"a"}',
  },
  { name: 'Signup', params: { phoneNumber: '98' }, screen: 'Signup', context: '{}' },
  {
    name: 'SelectReturnReason',
    params: { selectedItems: [{}] },
    screen: 'return-order-select-reason',
    context: '{}',
  },
  {
    name: 'PaymentVerify',
    params: { order_id: '77', order_token: 'secret', webUrl: 'https://bank.example/?key=secret' },
    screen: 'PaymentVerify',
    context: '{"order_id":"77"}',
  },
  {
    name: 'RaviRurev',
    params: { slug: 'a', initialPath: '/payment/proceed/verify?order_token=secret' },
    screen: 'RaviRurev',
    context: '{"slug":"a","initialPath":"/payment/proceed/verify"}',
  },
  {
    name: 'Home',
    params: { path: '/update-address/{"line":"12 Rose Lane"}' },
    screen: 'Home',
    context: '{"path":"/update-address/"}',
  },
  { name: 'OfNoTable', params: { id: '5' }, screen: 'OfNoTable', context: '{}' },
])('tells of $name what its line lists: $context', ({ name, params, screen, context }) => {
  reportScreen({ name, params });
  expect(events().at(-1)).toMatchObject({ action: 'screen-view', screen, context });
});
