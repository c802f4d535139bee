import AsyncStorage from '@react-native-async-storage/async-storage';
import { Counter } from './Counter';
import { Device } from './Device';
import { RecentDorivTracker } from './RecentDorivTracker';
import { Session } from './Session';
import { whenSaved } from './saveOnNextTick';

const nextTick = () => new Promise(resolve => setTimeout(resolve, 5));
const KEYS = ['@doriv_sessionDetails', '@doriv_deviceInfo', '@doriv_counters', '@doriv_recentDoriv'];

beforeEach(() => AsyncStorage.clear());

it.each([
  'no JSON',
  'null',
  '5',
  '"text"',
  '[null, 7]',
  '{"userId":{"a":1},"tid":[],"deviceId":null,"seen":"often"}',
])('opens with %s in every place of the store', async stored => {
  await AsyncStorage.multiSet(KEYS.map(key => [key, stored]));
  const session = await new Session().load();
  expect([session.userId, session.tid, session.isGuest()]).toEqual(['0', null, true]);
  expect((await new Device().load()).deviceId).toMatch(/^[\da-f-]{36}$/);

  const counter = new Counter();
  await counter.load();
  expect(counter.get('seen')).toBe(0);
  const recent = new RecentDorivTracker();
  await recent.load();
  expect(recent.get()).toEqual([]);
});

it('writes a burst of session changes once, and reads them back', async () => {
  const write = jest.mocked(AsyncStorage.setItem);
  write.mockClear();
  const session = new Session();
  session.userId = 42;
  session.token = 't';
  session.tid = 'a';
  await nextTick();
  expect(write).toHaveBeenCalledTimes(1);
  const next = await new Session().load();
  expect([next.userId, next.token, next.tid, next.isGuest()]).toEqual(['42', 't', 'a', false]);
});

it('takes the session from the host without storing it', async () => {
  const session = await new Session().loadFromHeaders({ userId: 7, token: 't', tid: '', userName: null });
  await nextTick();
  expect([session.userId, session.token, session.tid]).toEqual(['7', 't', null]);
  expect(await AsyncStorage.getItem('@doriv_sessionDetails')).toBeNull();
  // The app is opened again in the same process, and the host sends no shopper.
  expect((await session.load()).isGuest()).toBe(true);
});

it('writes a count that came during a write after it, and tells when that is done', async () => {
  const counter = new Counter();
  counter.set('__proto__');
  await new Promise(resolve => setTimeout(resolve, 0));
  counter.set('__proto__', 2);
  await whenSaved();
  const next = new Counter();
  await next.load();
  expect(next.get('__proto__')).toBe(3);
});

it('remembers thirty stores, the newest first, each once', () => {
  const recent = new RecentDorivTracker();
  for (let id = 0; id < 40; id++) recent.add(String(id));
  const before = recent.get();
  recent.add('20');
  expect(recent.get().slice(0, 3)).toEqual(['20', '39', '38']);
  expect(recent.get()).toHaveLength(30);
  expect(recent.get()).not.toBe(before);
});
