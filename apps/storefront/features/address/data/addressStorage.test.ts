import { storage } from '@storefront/shell/storage';
import { getAddressStorageMeta, removeAddressStorageMeta, setAddressStorageMeta } from './addressStorage';
import { completeAddress } from './completeAddress';

const HOME = { id: 7, city: 'Pune', state: 'Maharashtra', postalCode: 411001 };
const DELHI = { city: 'Delhi', state: 'Delhi', postalCode: 110016 };

beforeEach(removeAddressStorageMeta);

it('keeps a completion for each address, the last one of each', async () => {
  await setAddressStorageMeta({ 7: { city: 'Pune' } });
  await setAddressStorageMeta({ 8: DELHI });
  await setAddressStorageMeta({ 7: { state: 'Goa' } });
  expect(await getAddressStorageMeta()).toEqual({ addresses: { 7: { state: 'Goa' }, 8: DELHI } });
});

it('keeps what is stored when that can’t be read', async () => {
  await setAddressStorageMeta({ 8: DELHI });
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('Unreadable'));
  await setAddressStorageMeta({ 7: { city: 'Pune' } });
  expect(await getAddressStorageMeta()).toEqual({ addresses: { 8: DELHI } });
});

describe('completeAddress', () => {
  const cases = [
    { name: 'takes a whole address as it is', address: HOME, gives: HOME },
    { name: 'lacks a city', address: { ...HOME, city: '' }, gives: null },
    {
      name: 'prefers what the shopper has added',
      address: HOME,
      stored: { ...DELHI, postalCode: '110016' },
      gives: { id: 7, ...DELHI },
    },
  ];

  it.each(cases)('$name', async ({ address, stored, gives }) => {
    if (stored) await setAddressStorageMeta({ 7: stored });
    expect(await completeAddress(address)).toEqual(gives);
  });
});
