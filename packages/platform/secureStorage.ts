import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

// The phone's encrypted storage allows 2048 bytes for each value, and a character may take 4.
const PIECE_LENGTH = 500;

/**
 * The entry under the key itself: a short value, or the number of pieces of a long one. There are two sets of
 * pieces: a new value is written to the unused one, so that an interrupted write keeps the old value.
 */
type Head = { value: string } | { pieces: number; set: 0 | 1 };

const storeKey = (key: string) => key.replace(/[^\w-]/g, sign => `.${sign.charCodeAt(0).toString(16)}.`);
const pieceKey = (key: string, set: number, index: number) => `${storeKey(key)}.${set}.${index}`;

async function readHead(key: string): Promise<Head | null> {
  const text = await SecureStore.getItemAsync(storeKey(key));
  return text ? (JSON.parse(text) as Head) : null;
}

async function read(key: string): Promise<string | null> {
  const head = await readHead(key);
  if (!head) return null;
  if ('value' in head) return head.value;
  const pieces = await Promise.all(
    Array.from({ length: head.pieces }, (_, index) =>
      SecureStore.getItemAsync(pieceKey(key, head.set, index)),
    ),
  );
  return pieces.includes(null) ? null : pieces.join('');
}

async function removePieces(key: string, head: Head | null) {
  if (!head || 'value' in head) return;
  for (let index = 0; index < head.pieces; index++) {
    await SecureStore.deleteItemAsync(pieceKey(key, head.set, index));
  }
}

async function write(key: string, value: string) {
  const old = await readHead(key).catch(() => null);
  const signs = Array.from(value);
  let head: Head = { value };
  if (signs.length > PIECE_LENGTH) {
    const set = old && 'set' in old && old.set === 0 ? 1 : 0;
    head = { pieces: Math.ceil(signs.length / PIECE_LENGTH), set };
    for (let index = 0; index < head.pieces; index++) {
      const piece = signs.slice(index * PIECE_LENGTH, (index + 1) * PIECE_LENGTH).join('');
      await SecureStore.setItemAsync(pieceKey(key, set, index), piece);
    }
  }
  await SecureStore.setItemAsync(storeKey(key), JSON.stringify(head));
  await removePieces(key, old);
}

let last: Promise<unknown> = Promise.resolve();

/** Runs one job at a time, as a value can consist of several entries. */
function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const result = last.then(job);
  last = result.catch(() => {});
  return result;
}

/**
 * The phone's encrypted storage. A value that an older version left in the ordinary storage is moved here
 * when it is read.
 */
export const secureStorage = {
  getItem: (key: string) =>
    inTurn(async () => {
      const [kept, clear] = await Promise.all([read(key).catch(() => null), AsyncStorage.getItem(key)]);
      if (clear === null) return kept;
      if (kept === null) await write(key, clear);
      await AsyncStorage.removeItem(key);
      return kept ?? clear;
    }),
  setItem: (key: string, value: string) =>
    inTurn(async () => {
      await write(key, value);
      await AsyncStorage.removeItem(key);
    }),
  removeItem: (key: string) =>
    inTurn(async () => {
      const old = await readHead(key).catch(() => null);
      await SecureStore.deleteItemAsync(storeKey(key));
      await removePieces(key, old);
      await AsyncStorage.removeItem(key);
    }),
};
