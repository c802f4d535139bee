import { HttpClient } from '@platform/HttpClient';
import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { AppConfig } from '../AppConfig';
import { AppEvent, AppEventTypes } from '../AppEvent';
import { Session } from '../Session';
import { ApiError } from './ApiError';
import { dataOf } from './dataOf';
import { fillEndpoint } from './fillEndpoint';
import { getApiClient } from './getApiClient';

// All services share one origin here and differ by their first path segment.
Object.assign(AppConfig, {
  CONSUMER_SERVICE_HOST: 'https://one.example/consumer',
  SELLER_SERVICE_HOST: 'https://one.example/seller',
  CHAT_SERVICE_HOST: 'https://one.example/chat',
});

const request = jest.spyOn(network, 'send');

beforeEach(() => {
  request.mockResolvedValue(answer({ statusCode: 0, data: 'fine' }));
  const session = Session.getInstance();
  session.clear();
  session.token = 'secret';
});

it.each([
  ['https://one.example/consumer/api/v1/home', true],
  ['https://one.example/seller/api', true],
  ['https://one.example/media/file.json', false],
  ['https://one.example/consumers/api', false],
  ['https://one.example.evil.example/consumer/api', false],
])('%s gets the session headers: %s', async (endpoint, isOurs) => {
  await getApiClient().get({ endpoint });
  const { headers = {} } = request.mock.lastCall?.[0] ?? {};
  expect(headers.token).toBe(isOurs ? 'secret' : undefined);
  expect('request-id' in headers).toBe(isOurs);
  // A header without a value is left out.
  expect('bzuid' in headers).toBe(false);
});

describe('answers of all clients', () => {
  const logout = jest.fn();
  beforeEach(() => logout.mockClear());
  beforeAll(() => AppEvent.listen(AppEventTypes.LOGOUT, logout));

  it.each([
    { name: 'a success', endpoint: 'https://one.example/chat/a', status: 200, follows: true },
    { name: 'an HTTP error', endpoint: 'https://one.example/consumer/a', status: 401, follows: true },
    { name: 'an outside service', endpoint: 'https://one.example/gateway/a', status: 200, follows: false },
    {
      name: 'one that another shopper asked for',
      endpoint: 'https://one.example/consumer/a',
      status: 200,
      token: 'of another',
      follows: false,
    },
  ])('renew or end the session: $name, $follows', async ({ endpoint, status, token = 'secret', follows }) => {
    getApiClient();
    request.mockResolvedValue(answer({ statusCode: 401, tid: 'new', sid: '' }, status));
    await new HttpClient().get({ endpoint, headers: { token } }).catch(() => {});
    expect(Session.getInstance().tid).toBe(follows ? 'new' : null);
    expect(logout).toHaveBeenCalledTimes(follows ? 1 : 0);
  });
});

it('takes nulls for what they are: nothing', async () => {
  const data = { name: null, tags: null, stores: [null, { id: '1', badges: [null] }], isOpen: false };
  request.mockResolvedValue(answer({ statusCode: 0, data }));
  const response = await getApiClient().get({ endpoint: 'https://one.example/consumer/a' });
  expect(response).toStrictEqual({
    statusCode: 0,
    data: { stores: [{ id: '1', badges: [] }], isOpen: false },
  });
});

it('fails with an error that tells no secret', async () => {
  request.mockResolvedValue(answer('', 500));
  const endpoint = 'https://one.example/consumer/verify-otp?otp=123456';
  const failure = await getApiClient()
    .get({ endpoint, queryParams: { mobile: '999' } })
    .catch(error => error);
  expect({ ...failure }).toEqual({ name: 'HttpClientError', path: '/consumer/verify-otp', status: 500 });
  expect(failure.message).toBe('HTTP status 500');
});

it.each([
  ['a refusal with a text', { statusCode: 404, statusMessage: 'Gone' }, 'Gone', 404],
  ['a refusal without one', { statusCode: 500, statusMessage: '' }, 'Could not fetch', 500],
  ['no data', { statusCode: 0, statusMessage: 'OK' }, 'Could not fetch', 0],
  ['a web page', '<html>', 'Could not fetch', 0],
  ['nothing', null, 'Could not fetch', 0],
])('takes %s for a failure', async (_, data, message, errorCode) => {
  request.mockResolvedValue(answer(data));
  const response = await getApiClient().get({ endpoint: 'https://one.example/consumer/a' });
  expect(() => dataOf(response, 'Could not fetch')).toThrow(
    expect.objectContaining({ name: 'ApiError', message, errorCode }),
  );
});

it.each([
  ['tea shop', 'x/tea%20shop/y'],
  ['../../admin?a#b', 'x/..%2F..%2Fadmin%3Fa%23b/y'],
  ['...', 'x/.../y'],
  ['\ud800', 'x/%EF%BF%BD/y'],
  [undefined, 'x//y'],
])('keeps %j one segment of the path', (id, path) => {
  expect(fillEndpoint('x/{%%id%%}/y', { id })).toBe(path);
});

it.each(['.', '..'])('refuses the id %s, which would lead elsewhere', id => {
  expect(() => fillEndpoint('x/{%%id%%}/y', { id })).toThrow(ApiError);
});
