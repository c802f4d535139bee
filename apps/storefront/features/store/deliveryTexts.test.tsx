import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StoreContext } from './data/StoreContext';
import type { DeliveryConfig, StoreRecord } from './data/StoreDetail';
import {
  getDisplayTextAndStyles,
  useGetDeliveryCharges,
  useGetDeliveryChargesText,
  useGetDeliveryInfoEta,
  useShopDispatchTime,
} from './deliveryTexts';

async function read<Text>(useText: () => Text, store: Partial<StoreRecord>) {
  const inView = { store: { name: 'Lune', settings: {}, ...store } as StoreRecord };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreContext value={inView}>{children}</StoreContext>
  );
  return (await renderHook(useText, { wrapper })).result.current;
}

const answer = { storeId: '42', dropPincode: '560038' };
const on = (deliveryFeeType?: DeliveryConfig['deliveryFeeType'], baseAmount?: number) => ({
  enabled: true,
  deliveryFeeType,
  baseAmount,
});
const off = { enabled: false, deliveryFeeType: 'FREE_DELIVERY' } as const;
const address = { city: 'Pune' };

describe('the headline', () => {
  const far = 'UNSERVICEABLE';
  it.each([
    { name: 'nothing known', text: 'Direct delivery by Lune' },
    {
      name: 'a failure, with an estimate',
      hasError: true,
      deliveryEta: '2-4 days',
      text: 'Direct delivery by Lune',
    },
    {
      name: 'an estimate',
      deliveryEta: '2-4 days',
      serviceabilityType: far,
      text: 'Lune delivers in 2-4 days',
    },
    { name: 'no estimate', postalCode: 1, serviceabilityType: 'INTRA', text: 'Order delivered by Lune' },
    { name: 'too far', addressId: '7', serviceabilityType: far, text: 'Lune does not deliver' },
    { name: 'no word on it', postalCode: 1, text: 'Lune does not deliver' },
  ])('$name → $text', ({ name: _, text, ...known }) => {
    expect(getDisplayTextAndStyles({ storeName: 'Lune', ...known }).text).toBe(text);
  });
});

it.each([
  { info: { ...answer, deliveryEta: { min: 2, max: 4, unit: 'days' } }, text: '2-4 days' },
  { info: { ...answer, deliveryEta: { min: 0, max: 0, unit: 'days' } }, text: 'Order delivered by Lune' },
  {
    info: { ...answer, serviceabilityType: 'UNSERVICEABLE', deliveryEta: { min: 2, max: 4, unit: 'days' } },
    text: 'Apologies, we do not deliver to your location (yet!)',
  },
])('estimates $text', async ({ info, text }) => {
  expect((await read(() => useGetDeliveryInfoEta(true, info), {}))?.text).toBe(text);
});

describe('the charge to a known pincode', () => {
  const inter = { interDeliveryConfig: on('FREE_DELIVERY_ABOVE_BASE_AMOUNT', 499) };
  it.each([
    { type: 'INTER_CITY_SERVICEABLE', store: inter, text: 'Free delivery on orders above ₹499' },
    { type: 'INTRA_CITY_SERVICEABLE', store: inter, text: undefined },
    { type: 'UNSERVICEABLE', store: inter, text: 'Delivering pan India' },
    { type: 'UNSERVICEABLE', store: { interDeliveryConfig: off, address }, text: 'Delivery only in Pune' },
    { type: undefined, store: inter, text: undefined },
  ])('$type → $text', async ({ type, store, text }) => {
    const info = { ...answer, serviceabilityType: type };
    expect((await read(() => useGetDeliveryCharges(true, info), store))?.text).toBe(text);
  });
});

describe('the charge in general', () => {
  const free = on('FREE_DELIVERY');
  const fee = on('FREE_DELIVERY_ABOVE_BASE_AMOUNT', 499);
  it.each([
    { name: 'in the city', intra: free, text: 'Free delivery for all orders' },
    { name: 'in the city', intra: fee, inter: off, text: 'Delivery fee will apply' },
    { name: 'in the city, of an unknown kind', intra: on(), text: '' },
    { name: 'everywhere', intra: free, inter: free, text: 'Free delivery on all orders' },
    { name: 'everywhere', intra: fee, inter: fee, text: 'Delivery fee will apply' },
    { name: 'everywhere', intra: free, inter: fee, text: 'Free delivery on all orders within Pune' },
    { name: 'everywhere', intra: fee, inter: free, text: 'Free delivery on all orders outside Pune' },
    { name: 'everywhere, from nowhere', intra: fee, inter: free, from: null, text: '' },
    { name: 'to other cities alone', inter: free, text: '' },
  ])('$name: "$text"', async ({ intra, inter, from = address, text }) => {
    const store = { intraDeliveryConfig: intra, interDeliveryConfig: inter, address: from };
    expect(await read(useGetDeliveryChargesText, store)).toBe(text);
  });
});

it.each([
  { min: 1, max: 1, text: 'Usually dispatches orders on the same day' },
  { min: 2, max: 2, text: 'Usually dispatches orders in 2 days' },
  { min: 1, max: 3, text: 'Usually dispatches orders in 1 - 3 days' },
])('$text', async ({ text, ...dispatchTime }) => {
  expect(await read(useShopDispatchTime, { settings: { dispatchTime } })).toBe(text);
});
