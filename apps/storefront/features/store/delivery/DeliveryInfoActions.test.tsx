import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { GUEST, renderScreen } from '@storefront/testing/renderScreen';
import { receiveAnswers, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, within } from '@testing-library/react-native';

const store = (storeId: string, slug: string, name: string) => ({
  storeId,
  slug,
  name,
  enabled: true,
  settings: { online: true },
  address: { city: 'Pune', postalCode: '411001' },
  deliveryInfoViewEnabled: true,
  intraDeliveryConfig: { enabled: true, deliveryFeeType: 'FREE_DELIVERY' },
});
const catalogue = { products: [{ id: 'p', storeId: '42', name: 'Cup', productType: 'PHYSICAL' }] };
const days = (min: number, max: number) => ({
  serviceabilityType: 'INTRA_CITY_SERVICEABLE',
  deliveryEta: { min, max, unit: 'days' },
});

const estimateTo = (storeId: string, pincode: string) =>
  `GET /stores/${storeId}/serviceability?dropPincode=${pincode}&pickupPincode=411001`;

async function open(answers: Record<string, unknown>) {
  const service = serveConsumer({
    'GET /stores/lune': store('42', 'lune', 'Lune'),
    'GET /stores/lune/catalog': catalogue,
    ...answers,
  });
  await renderScreen('RaviRurev', { slug: 'lune' }, { shopper: GUEST });
  await screen.findByText('Direct delivery by Lune');
  return service;
}

async function enter(pincode: string) {
  await fireEvent.press(screen.getByText(/^to - |^Get delivery information$/));
  await fireEvent.changeText(await screen.findByLabelText('Pincode'), pincode);
  await fireEvent.press(screen.getByText('Apply'));
}

it('tells a guest when the store delivers to a pincode, and asks once for it', async () => {
  const events = recordEvents();
  const { asked } = await open({ [estimateTo('42', '560038')]: days(2, 4) });
  await enter('560038');
  expect(await screen.findByText('to - 560038')).toBeTruthy();
  const line = within(screen.getByTestId('delivery-info-view'));
  expect(line.getByText('Lune delivers in 2-4 days')).toBeTruthy();
  expect(asked.filter(request => request.includes('serviceability'))).toHaveLength(1);
  await receiveAnswers();
  expect(
    events()
      .filter(({ category, action }) => category === 'delivery-info' && action === 'impression')
      .map(({ context }) => JSON.parse(String(context)).deliveryText),
  ).toEqual(['Direct delivery by Lune', 'Lune delivers in 2-4 days']);
});

it('says that nobody knows, and takes the same pincode again', async () => {
  const { answers } = await open({ [estimateTo('42', '560038')]: new Error('No network') });
  await enter('560038');
  expect(await screen.findByText(/^Oops! We couldn't fetch/)).toBeTruthy();

  answers[estimateTo('42', '560038')] = { serviceabilityType: 'UNSERVICEABLE' };
  await enter('560038');
  expect(await screen.findByText('Lune does not deliver')).toBeTruthy();
});

it.each(['1a2b3c', '56.001', '056003', '5600'])('refuses the pincode "%s"', async pincode => {
  const { asked } = await open({});
  await enter(pincode);
  expect(screen.getByText('Please enter a valid 6 digit pincode')).toBeTruthy();
  expect(asked.filter(request => request.includes('serviceability'))).toEqual([]);
});
