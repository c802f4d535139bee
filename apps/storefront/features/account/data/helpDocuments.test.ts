import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { Session } from '@storefront/shell/Session';
import { fetchFAQApi, fetchHelpApi } from './helpDocuments';

const request = jest.spyOn(network, 'send');

it('reads both documents as anybody could, from addresses that last for the run', async () => {
  Object.assign(Session.getInstance(), { tid: 'tid', token: 'token' });
  request.mockResolvedValue(answer({ faqs: [null], orders: { topic: 'Orders', details: null } }));
  expect(await fetchFAQApi()).toEqual({ faqs: [] });
  await new Promise(resolve => setTimeout(resolve, 2));
  await fetchFAQApi();
  expect(await fetchHelpApi()).toEqual({ orders: { topic: 'Orders', details: [] } });

  const [first, again, help] = request.mock.calls.map(([{ url }]) => url);
  expect(first).toMatch(
    /^https:\/\/media\.doriv\.example\/kivo\/v\d{13}\/static-assets\/consumer_faq\.json$/,
  );
  expect(again).toBe(first);
  expect(help).toBe(first?.replace('faq', 'help'));
  expect(Object.keys(request.mock.calls[0]?.[0].headers ?? {})).not.toContain('token');
});

it.each([
  { name: 'an error page', data: '<html>', status: 200 },
  { name: 'nothing', data: 'null', status: 200 },
  { name: 'another document', data: '{"faqs":{},"orders":[]}', status: 200 },
  { name: 'an error status', data: '{}', status: 503 },
])('fails when the host sends $name', async ({ data, status }) => {
  request.mockResolvedValue(answer(data, status));
  await expect(fetchFAQApi()).rejects.toThrow('Could not fetch FAQ');
  await expect(fetchHelpApi()).rejects.toThrow('Unable to fetch Help');
});
