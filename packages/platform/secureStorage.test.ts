import AsyncStorage from '@react-native-async-storage/async-storage';

const mockEntries = new Map<string, string>();
let mockWritesLeft = Number.POSITIVE_INFINITY;

/** The phone's encrypted storage, which refuses invalid keys and long values. */
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockEntries.get(key) ?? null,
  deleteItemAsync: async (key: string) => void mockEntries.delete(key),
  setItemAsync: async (key: string, value: string) => {
    if (!/^[\w.-]+$/.test(key) || Buffer.byteLength(value) > 2048) throw new Error('refused');
    if (mockWritesLeft-- <= 0) throw new Error('cut short');
    mockEntries.set(key, value);
  },
}));

const { secureStorage } = jest.requireActual<typeof import('./secureStorage')>('./secureStorage');
const KEY = '@doriv_sessionDetails';

beforeEach(async () => {
  mockEntries.clear();
  mockWritesLeft = Number.POSITIVE_INFINITY;
  await AsyncStorage.clear();
});

it.each([
  ['a short value', '{"token":"t"}'],
  ['nothing', ''],
  ['a long one', 'x'.repeat(5000)],
  ['signs of four bytes', 'a😀'.repeat(900)],
])('keeps %s', async (_, value) => {
  await secureStorage.setItem(KEY, 'y'.repeat(3000));
  await secureStorage.setItem(KEY, value);
  expect(await secureStorage.getItem(KEY)).toBe(value);
  await secureStorage.removeItem(KEY);
  expect(await secureStorage.getItem(KEY)).toBeNull();
  expect(mockEntries.size).toBe(0);
});

it('keeps the old value when a write is cut short', async () => {
  await secureStorage.setItem(KEY, 'old'.repeat(1000));
  mockWritesLeft = 2;
  await expect(secureStorage.setItem(KEY, 'new'.repeat(1000))).rejects.toThrow('cut short');
  expect(await secureStorage.getItem(KEY)).toBe('old'.repeat(1000));
});

it('takes over a clear record of an older build', async () => {
  await AsyncStorage.setItem(KEY, '{"token":"t"}');
  expect(await secureStorage.getItem(KEY)).toBe('{"token":"t"}');
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
  expect(await secureStorage.getItem(KEY)).toBe('{"token":"t"}');
});
