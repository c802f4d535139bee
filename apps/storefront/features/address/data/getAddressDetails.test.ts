import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { getAddressDetails } from './getAddressDetails';

const POINT = { latitude: 12.5, longitude: 77.25, baseUrl: 'https://places.example' };

const part = (long_name: string, ...types: string[]) => ({ long_name, types });

it.each([
  {
    name: 'a house',
    parts: [part('Lake Road', 'sublocality'), part('Neem House', 'premise')],
    title: 'Neem House',
  },
  { name: 'a street', parts: [part('Lake Road', 'sublocality', 'political')], title: 'Lake Road' },
  { name: 'neither', parts: [part('Lake Road', 'route', 'sublocality')], title: 'Set Location' },
])('names $name', async ({ parts, title }) => {
  network.send = async () => answer({ data: [{ address_components: parts }] });
  expect(await getAddressDetails(POINT)).toMatchObject({ locationTitle: title, streetAddress: '', city: '' });
});

it('asks for the point, and fails with one text whatever went wrong', async () => {
  const send = jest
    .fn()
    .mockResolvedValueOnce(answer({ data: [] }))
    .mockRejectedValueOnce(new Error('Offline'));
  network.send = send;
  expect(await getAddressDetails(POINT)).toMatchObject({ locationTitle: 'Set Location', postalCode: '' });
  expect(send.mock.calls[0][0].url).toBe('https://places.example/address/recommend?latlng=12.5%2C77.25');
  await expect(getAddressDetails(POINT)).rejects.toBe(
    'Sorry, unable to fetch the details. Please try again in a few minutes',
  );
});
