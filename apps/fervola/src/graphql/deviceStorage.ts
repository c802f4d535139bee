import AsyncStorage from '@react-native-async-storage/async-storage';

export const STORAGE_CONSTANTS = {
  RECENT_SEARCH_STORAGE_STRING: 'recentSearchesv2',
  IS_ONBOARDED_USER: 'isOnboardedUser',
  RDP_SHARE_COUNT: 'rdpShareCount',
  RECENT_PAYMENT: 'recentPayment',
} as const;

/** What a diner leaves on the phone, and whose it is. */
const PERSONAL = [STORAGE_CONSTANTS.RECENT_SEARCH_STORAGE_STRING, STORAGE_CONSTANTS.RECENT_PAYMENT];
const OWNER = 'storedFor';

let handover = Promise.resolve();

async function handOver(diner: string) {
  const owner = await AsyncStorage.getItem(OWNER);
  if (owner && owner === diner) return;
  // Older versions noted no owner: what they stored stays with whoever is here.
  if (owner !== null) await AsyncStorage.multiRemove(PERSONAL);
  await AsyncStorage.setItem(OWNER, diner);
}

/** What another diner has left goes before anything is read or written again. Without a name, nobody owns it. */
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

/** Empties the whole store, also of what the package's other app keeps there. */
export function clearStorageData() {
  AsyncStorage.clear().catch(() => {});
}
