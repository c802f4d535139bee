import { pathOf } from '@platform/HttpClient';
import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { pressBack } from '@storefront/design/testing/pressBack';
import { getCachedConfigInfo } from '@storefront/shell/config-info/configInfo';
import { Session } from '@storefront/shell/Session';
import { act, render, screen } from '@testing-library/react-native';
import { App } from './App';

const SHOP = 'Lamp House';
const SESSION_KEY = '@doriv_sessionDetails';
const stored = { tid: 't1', token: 'secret', userId: '42', userName: 'Meera' };
const headers = { tid: 't2', token: 'other', userId: 7, userName: 'Arjun' };

const NO_NETWORK = () => Promise.reject(new Error('Network Error'));
const NO_ANSWER = () => new Promise<never>(() => {});
const status = (code: number) => async () => answer({}, code);
const body = (data: unknown) => async () => answer(data);

type Answer = () => ReturnType<typeof network.send>;
const HOME = body({
  statusCode: 0,
  data: { widgets: [{ id: 'lamps', type: 'STORE_WIDGET', data: { name: SHOP } }] },
});

function serve(answers: { profile?: Answer; config?: Answer; home?: Answer }) {
  const known = { config: body({ statusCode: 0, data: {} }), home: HOME, ...answers };
  return jest.spyOn(network, 'send').mockImplementation(({ url }) => {
    const asked = pathOf(url).split('/').at(-1) as keyof typeof known;
    return (known[asked] ?? NO_NETWORK)();
  });
}

const opened = (props: object = {}) => render(<App {...props} />);
const signedIn = () => Session.getInstance().userName || 'nobody';
const nextTick = () => new Promise(resolve => setTimeout(resolve, 5));

beforeEach(async () => {
  jest.restoreAllMocks();
  Session.getInstance().clear();
  await nextTick();
  await AsyncStorage.clear();
  await AsyncStorage.setItem(SESSION_KEY, JSON.stringify(stored));
});

describe('a start with a stored session', () => {
  it.each([
    ['there is no network', NO_NETWORK, 'Meera', 'secret'],
    ['the server is down', status(503), 'Meera', 'secret'],
    ['the server tells of a fault', body({ statusCode: 500 }), 'Meera', 'secret'],
    ['the answer is a page', body('<html>'), 'Meera', 'secret'],
    ['the session is over', body({ statusCode: 401 }), 'nobody', null],
    ['the session is gone', body({ statusCode: 999 }), 'nobody', null],
    ['it is nobody’s', body({ statusCode: 0, data: { customer_id: '0' } }), 'nobody', null],
    [
      'it is renewed',
      body({ statusCode: 0, data: { customer_id: 42, token: 'fresh', name: 'Meera Iyer' } }),
      'Meera Iyer',
      'fresh',
    ],
  ])('when %s', async (_, profile, name, token) => {
    serve({ profile });
    await opened();
    expect(await screen.findByText(SHOP)).toBeTruthy();
    await nextTick();
    expect(signedIn()).toBe(name);
    expect(JSON.parse((await AsyncStorage.getItem(SESSION_KEY)) ?? '')).toMatchObject({ token });
  });
});

it('asks for the home anew when the session it was asked for in is over', async () => {
  const over = body({ statusCode: 401 });
  const home = jest.fn<ReturnType<Answer>, []>(HOME).mockImplementationOnce(over);
  serve({ profile: over, home });
  await opened();
  expect(await screen.findByText(SHOP)).toBeTruthy();
});

describe('opens whatever', () => {
  it.each([
    ['the host hands over texts', { brenzoHeaders: 'x', brenzoUser: '{', url: 5, deeplinkInfo: 'y' }],
    ['the host hands over lists', { brenzoHeaders: [1], brenzoUser: [], initialState: [null] }],
    ['the host hands over odd fields', { brenzoHeaders: { userId: {}, lat: NaN, configInfo: '{broken' } }],
  ])('%s', async (_, props) => {
    serve({});
    await opened(props);
    expect(await screen.findByText(SHOP)).toBeTruthy();
  });

  it.each(['broken', 'null', '[]', '7'])('the store holds: %s', async text => {
    serve({});
    const keys = [SESSION_KEY, '@doriv_deviceInfo', '@doriv_counters', '@doriv_recentDoriv', '@configInfo'];
    await AsyncStorage.multiSet(keys.map(key => [key, text]));
    await opened();
    expect(await screen.findByText(SHOP)).toBeTruthy();
  });
});

it('takes the host’s word for who is signed in, and asks no profile', async () => {
  const request = serve({});
  await opened({ brenzoHeaders: headers, brenzoUser: { userName: 'Arjun Rao', userId: null } });
  expect(await screen.findByText(SHOP)).toBeTruthy();
  expect(signedIn()).toBe('Arjun Rao');
  expect(Session.getInstance().isGuest()).toBe(false);
  expect(request.mock.calls.map(([{ url }]) => url)).not.toContainEqual(expect.stringContaining('/profile'));
});

it('signs out a shopper whom the server refuses, and shows a guest’s home', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const over = body({ statusCode: 401 });
  const home = jest.fn<ReturnType<Answer>, []>(HOME).mockImplementationOnce(over);
  serve({ profile: over, home });
  await opened({ brenzoHeaders: headers });
  expect(await screen.findByText(SHOP)).toBeTruthy();
  expect(signedIn()).toBe('nobody');
});

it('keeps a shopper signed in who was refused one thing', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const profile = jest.fn<ReturnType<Answer>, []>(
    body({ statusCode: 0, data: { customer_id: 7, name: 'Arjun' } }),
  );
  serve({ profile, home: body({ statusCode: 401, statusMessage: 'Not for you' }) });
  await opened({ brenzoHeaders: headers });
  expect(await screen.findByText('Not for you')).toBeTruthy();
  await act(nextTick);
  expect(profile).toHaveBeenCalledTimes(1);
  expect(signedIn()).toBe('Arjun');
});

it('forgets which stores a shopper opened when the next start is another’s', async () => {
  await AsyncStorage.multiSet([
    ['@doriv_shopper', '42'],
    ['@doriv_recentDoriv', '["s1"]'],
  ]);
  const request = serve({});
  await opened({ brenzoHeaders: headers });
  expect(await screen.findByText(SHOP)).toBeTruthy();
  const urls = request.mock.calls.map(([{ url }]) => url);
  expect(urls).toContainEqual(expect.stringMatching(/visited=$/));
  await nextTick();
  expect(await AsyncStorage.getItem('@doriv_recentDoriv')).toBe('[]');
});

it('forgets the last shopper when the host opens it for another', async () => {
  serve({ config: body({ statusCode: 0, data: { isNewServicesEnabled: true } }) });
  await opened({ brenzoHeaders: headers });
  await screen.findByText(SHOP);
  expect(getCachedConfigInfo()).not.toBeNull();
  await screen.unmount();

  serve({ config: NO_NETWORK });
  await opened({ brenzoHeaders: { userId: 8, token: 'third' } });
  await screen.findByText(SHOP);
  expect([signedIn(), Session.getInstance().tid, getCachedConfigInfo()]).toEqual(['nobody', null, null]);
});

it('leads home by the back key, also when an older opening ended after this one had begun', async () => {
  serve({});
  const older = await opened();
  await screen.findByText(SHOP);
  await opened({ url: 'brenzo://doriv/account/faq' });
  await screen.findByText('Retry');
  await older.unmount();
  await pressBack();
  expect(await screen.findByText(SHOP)).toBeTruthy();
});

describe('as time goes by', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

  it('reads the phone’s store side by side, then asks for settings, profile and home at once', async () => {
    const request = serve({ profile: NO_ANSWER, config: NO_ANSWER, home: NO_ANSWER });
    const getItem = jest.mocked(AsyncStorage.getItem);
    const read = getItem.getMockImplementation();
    getItem.mockImplementation(async key => {
      await new Promise(resolve => setTimeout(resolve, 100));
      return read?.(key) ?? null;
    });
    await opened();
    await pass(100);
    getItem.mockImplementation(read);
    const asked = request.mock.calls.map(([{ url }]) => pathOf(url).split('/').at(-1));
    expect(asked.sort()).toEqual(['config', 'home', 'profile']);
  });

  it('waits a few seconds for silent services, then opens', async () => {
    serve({ profile: NO_ANSWER, config: NO_ANSWER });
    await opened();
    await pass(1000);
    expect(screen.queryByText(SHOP)).toBeNull();
    await pass(3000);
    expect(signedIn()).toBe('Meera');
    expect(screen.getByText(SHOP)).toBeTruthy();
  });

  it('asks for the profile until the server answers', async () => {
    const profile = jest
      .fn<ReturnType<Answer>, []>(body({ statusCode: 401 }))
      .mockImplementationOnce(NO_NETWORK)
      .mockImplementationOnce(status(502));
    const request = serve({ profile });
    const feeds = () => request.mock.calls.filter(([{ url }]) => pathOf(url).endsWith('/home')).length;
    await opened();
    await pass(20_000);
    expect(signedIn()).toBe('Meera');
    expect(feeds()).toBe(1);
    await pass(60_000);
    expect(signedIn()).toBe('nobody');
    expect(profile).toHaveBeenCalledTimes(3);
    // The feed on the screen was the last shopper's, Meera's, so it is asked for again.
    expect(feeds()).toBe(2);
  });
});
