import { Session } from '@storefront/shell/Session';
import axios, { type InternalAxiosRequestConfig } from 'axios';
import { fetchFAQApi, fetchHelpApi } from './helpDocuments';

const asked: InternalAxiosRequestConfig[] = [];

function answer(data: string, status = 200) {
  axios.defaults.adapter = async config => {
    asked.push(config);
    const response = { data, status, statusText: '', headers: {}, config };
    if (status >= 400) throw new axios.AxiosError('Refused', undefined, config, null, response);
    return response;
  };
}

it('reads both documents as anybody could, from addresses that last for the run', async () => {
  Object.assign(Session.getInstance(), { tid: 'tid', token: 'token' });
  answer('{"faqs": []}');
  expect(await fetchFAQApi()).toEqual({ faqs: [] });
  await new Promise(resolve => setTimeout(resolve, 2));
  await fetchFAQApi();
  await fetchHelpApi();

  const [first, again, help] = asked.map(({ url }) => url);
  expect(first).toMatch(
    /^https:\/\/media\.doriv\.example\/kivo\/v\d{13}\/static-assets\/consumer_faq\.json$/,
  );
  expect(again).toBe(first);
  expect(help).toBe(first?.replace('faq', 'help'));
  expect(Object.keys(asked[0]?.headers ?? {})).not.toContain('token');
});

it.each([
  { name: 'an error page', data: '<html>', status: 200 },
  { name: 'nothing', data: 'null', status: 200 },
  { name: 'an error status', data: '{}', status: 503 },
])('fails when the host sends $name', async ({ data, status }) => {
  answer(data, status);
  await expect(fetchFAQApi()).rejects.toThrow('Could not fetch FAQ');
  await expect(fetchHelpApi()).rejects.toThrow('Unable to fetch Help');
});
