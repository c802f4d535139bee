import { GUEST, renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen } from '@testing-library/react-native';

const store = {
  storeId: '42',
  slug: 'lune',
  name: 'Lune',
  enabled: true,
  settings: {},
  address: { city: 'Pune', postalCode: '411001' },
  deliveryInfoViewEnabled: true,
  interDeliveryConfig: {
    enabled: true,
    deliveryFeeType: 'FREE_DELIVERY_ABOVE_BASE_AMOUNT',
    baseAmount: 999,
  },
  intraDeliveryConfig: { enabled: true, deliveryFeeType: 'FREE_DELIVERY' },
};
const cup = { id: '1', storeId: '42', name: 'Cup', price: 100, inStock: true };

const cases = [
  {
    name: 'when, and for how much',
    answer: { serviceabilityType: 'INTER_CITY_SERVICEABLE', deliveryEta: { min: 2, max: 4, unit: 'days' } },
    lines: [
      'Estimated delivery in 2-4 days',
      'Free delivery on orders above ₹999',
      'Direct Delivery by Lune',
    ],
  },
  {
    name: 'that nobody knows when',
    answer: { serviceabilityType: 'INTRA_CITY_SERVICEABLE' },
    lines: ['Order delivered by Lune', 'Free delivery on all orders!'],
  },
  {
    name: 'that the place is out of reach',
    answer: { serviceabilityType: 'UNSERVICEABLE' },
    lines: ['Apologies, we do not deliver to your location (yet!)', 'Delivering pan India'],
  },
  { name: 'that it could not find out', answer: new Error('Offline'), lines: [] },
];

it.each(cases)('tells a guest $name', async ({ answer, lines }) => {
  serveConsumer({
    'GET /stores/lune': store,
    'GET /stores/lune/catalog': { products: [cup] },
    'GET /stores/lune/catalog/products/1': { product: cup },
    'GET /stores/42/serviceability': answer,
  });
  await renderScreen('Product', { id: '1', slug: 'lune' }, { shopper: GUEST });
  await fireEvent.press(await screen.findByText('to Get delivery information'));
  await fireEvent.changeText(await screen.findByLabelText('Pincode'), '560038');
  await fireEvent.press(screen.getByText('Apply'));

  expect(await screen.findByText('560038')).toBeTruthy();
  if (!lines.length) return expect(await screen.findByText(/^Oops! We couldn't fetch/)).toBeTruthy();
  for (const line of lines) expect(await screen.findByText(line)).toBeTruthy();
  const shown = ['delivery-eta', 'delivery-charges', 'delivery-by'].filter(id => screen.queryByTestId(id));
  expect(shown).toHaveLength(lines.length);
});

const home = {
  id: '7',
  displayName: 'Home',
  address: 'Neem House',
  city: 'Bengaluru',
  state: 'Karnataka',
  postalCode: '560038',
  lat: '12.9',
  lng: '77.6',
};

it('asks again for an address that is chosen again after a failure', async () => {
  const service = serveConsumer({
    'GET /stores/lune': store,
    'GET /stores/lune/catalog': { products: [cup] },
    'GET /stores/lune/catalog/products/1': { product: cup },
    'GET /stores/42/user-addresses': [home],
    'GET /stores/42/serviceability': new Error('Offline'),
  });
  await renderScreen('Product', { id: '1', slug: 'lune' });
  await fireEvent.press(await screen.findByText('to Get delivery information'));
  await fireEvent.press(await screen.findByText('Home'));
  expect(await screen.findByText(/^Oops! We couldn't fetch/)).toBeTruthy();

  service.answers['GET /stores/42/serviceability'] = { serviceabilityType: 'INTRA_CITY_SERVICEABLE' };
  await fireEvent.press(screen.getByText(/^Deliver to/));
  await fireEvent.press(await screen.findByText('Home'));
  expect(await screen.findByText('Order delivered by Lune')).toBeTruthy();
});

it('waits for no answer about an address once another one is chosen', async () => {
  const office = { ...home, id: '8', displayName: 'Office', postalCode: '411004' };
  serveConsumer({
    'GET /stores/lune': store,
    'GET /stores/lune/catalog': { products: [cup] },
    'GET /stores/lune/catalog/products/1': { product: cup },
    'GET /stores/42/user-addresses': [home, office],
    'GET /stores/42/serviceability': new Promise(() => {}),
    'GET /stores/42/serviceability?dropPincode=411004&pickupPincode=411001&lat2=12.9&lng2=77.6': {
      serviceabilityType: 'INTRA_CITY_SERVICEABLE',
    },
  });
  await renderScreen('Product', { id: '1', slug: 'lune' });
  for (const name of ['Home', 'Office']) {
    await fireEvent.press(await screen.findByText(/^Deliver to|^to Get delivery/));
    await fireEvent.press(await screen.findByText(name));
  }
  expect(await screen.findByText('Order delivered by Lune')).toBeTruthy();
});
