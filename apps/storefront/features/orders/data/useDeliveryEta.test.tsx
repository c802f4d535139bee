import {
  SelectedAddressInfoContext,
  SelectedAddressInfoProvider,
} from '@storefront/shell/address/SelectedAddressInfoContext';
import { endSession } from '@storefront/shell/shopperSession';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { act, renderHook } from '@testing-library/react-native';
import { type ReactNode, use } from 'react';
import { useDeliveryETAContextStatus } from './useDeliveryETAContextStatus';
import { useDeliveryEta } from './useDeliveryEta';

const params = {
  storeId: '42',
  dropPincode: '560038',
  pickupPincode: '411001',
  dropLat: 12.5,
  dropLng: Number.NaN,
};
const days = { serviceabilityType: 'INTRA_CITY_SERVICEABLE', deliveryEta: { min: 2, max: 4, unit: 'days' } };

async function select(postalCode: string) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SelectedAddressInfoProvider headers={{ postalCode }}>{children}</SelectedAddressInfoProvider>
  );
  const { result } = await renderHook(
    () => ({
      delivery: useDeliveryEta(),
      address: use(SelectedAddressInfoContext),
      atStore: useDeliveryETAContextStatus('42'),
      atOther: useDeliveryETAContextStatus('7'),
    }),
    { wrapper },
  );
  return result;
}

it('tells every screen of the estimate, but of that store alone', async () => {
  const { asked } = serveConsumer({ 'GET /stores/42/serviceability': days });
  const now = await select('560038');
  await act(() => now.current.delivery.fetchDeliveryEta(params));
  expect(asked).toEqual(['GET /stores/42/serviceability?dropPincode=560038&pickupPincode=411001&lat2=12.5']);
  expect(now.current.atStore.selectedAddress.deliveryEta).toBe('2-4 days');
  expect(now.current.atOther.isDeliveryETAAvailable).toBe(false);
});

it('leaves a pincode alone that was chosen while the answer was on its way', async () => {
  let arrive = (_: unknown) => {};
  serveConsumer({ 'GET /stores/42/serviceability': new Promise(resolve => (arrive = resolve)) });
  const now = await select('560038');
  await act(async () => void now.current.delivery.fetchDeliveryEta(params));
  await act(async () => now.current.address?.updateSelectedAddressInfo({ postalCode: 110016 }));
  await act(async () => arrive(days));
  expect(now.current.delivery.isLoading).toBe(false);
  expect(now.current.address?.selectedAddressInfo).toEqual({ postalCode: 110016 });
});

it('forgets the place that a former shopper chose, also one whose answer is on its way', async () => {
  let arrive = (_: unknown) => {};
  serveConsumer({ 'GET /stores/42/serviceability': new Promise(resolve => (arrive = resolve)) });
  const now = await select('560038');
  const former = { postalCode: '560038', addressId: '5', lat: '18.5', lng: '73.8' };
  await act(async () => now.current.address?.updateSelectedAddressInfo(former));
  await act(async () => void now.current.delivery.fetchDeliveryEta(params));
  await act(async () => endSession());
  await act(async () => arrive(days));
  expect(now.current.address?.selectedAddressInfo).toEqual({
    postalCode: '560038',
    lat: '',
    lng: '',
    deliveryEta: null,
  });
});
