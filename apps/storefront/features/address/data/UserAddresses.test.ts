import { serveConsumer } from '@storefront/testing/serveConsumer';
import { createAddressApi, type NewAddress } from './UserAddresses';

const ADDRESSES = '/users/addresses';
const LOST = new Error('Connection lost');
const payload = { address: 'Flat 4', annotation: 'Hut', lat: '12.5', lng: '77.25' } as NewAddress;
const SAVED = { id: 9, address: 'Flat 4', annotations: ['Hut'], lat: 12.5, lng: 77.25 };

it('saves an address once though its answer gets lost, and the list can’t be had at first', async () => {
  const { answers, asked } = serveConsumer({ [`POST ${ADDRESSES}`]: LOST, [`GET ${ADDRESSES}`]: LOST });
  await expect(createAddressApi({ payload })).rejects.toThrow(LOST.message);
  answers[`GET ${ADDRESSES}`] = [{ ...SAVED, id: 8, annotations: ['Home'] }, SAVED];
  expect(await createAddressApi({ payload })).toMatchObject({ id: 9 });
  expect(asked.filter(request => request.startsWith('POST'))).toHaveLength(1);
});

it('saves an address once whose form was left, and filled in again, before the answer came', async () => {
  const other = { ...payload, address: 'Flat 5' };
  const saved = { ...SAVED, address: 'Flat 5' };
  const { asked } = serveConsumer({ [`POST ${ADDRESSES}`]: saved, [`GET ${ADDRESSES}`]: [saved] });
  const both = await Promise.all([
    createAddressApi({ payload: other }),
    createAddressApi({ payload: other }),
  ]);
  expect([...both, await createAddressApi({ payload: other })]).toMatchObject([saved, saved, saved]);
  expect(asked.filter(request => request.startsWith('POST'))).toHaveLength(1);
});
