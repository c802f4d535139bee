import AsyncStorage from '@react-native-async-storage/async-storage';
import { GUEST } from './ApolloContext';

export const STORAGE_CONSTANTS = {
  RECENT_SEARCH_STORAGE_STRING: 'recentSearchesv2',
  IS_ONBOARDED_USER: 'isOnboardedUser',
  RDP_SHARE_COUNT: 'rdpShareCount',
  RECENT_PAYMENT: 'recentPayment',
} as const;

/** Keys of what a diner stores on the phone, and the key of its owner. */
const PERSONAL = [STORAGE_CONSTANTS.RECENT_SEARCH_STORAGE_STRING, STORAGE_CONSTANTS.RECENT_PAYMENT];
const OWNER = 'storedFor';

let handover = Promise.resolve();

async function handOver(diner: string) {
  const owner = await AsyncStorage.getItem(OWNER);
  if (owner && owner === diner) return;
  // A guest's data goes to whoever is here next, as does that of older versions, which stored no owner.
  if (owner !== null && owner !== GUEST) await AsyncStorage.multiRemove(PERSONAL);
  await AsyncStorage.setItem(OWNER, diner);
}

/**
 * Deletes what another diner has stored before anything is read or written. Without a name, nobody owns it.
 */
export function keepStorageFor(diner = '') {
  handover = handover.then(() => handOver(diner)).catch(() => {});
}

export async function getStorageData(key: string): Promise<string | null> {
  await handover;
  return AsyncStorage.getItem(key);
}

export async function updateStorageData(key: string, value: string): Promise<void> {
  await handover;
  return AsyncStorage.setItem(key, value);
}

/** Empties the whole store, which the package's other app uses, too. */
export function clearStorageData() {
  AsyncStorage.clear().catch(() => {});
}
