import AsyncStorage from '@react-native-async-storage/async-storage';

export const STORAGE_CONSTANTS = {
  RECENT_SEARCH_STORAGE_STRING: 'recentSearchesv2',
  IS_ONBOARDED_USER: 'isOnboardedUser',
  RDP_SHARE_COUNT: 'rdpShareCount',
  RECENT_PAYMENT: 'recentPayment',
} as const;

export function getStorageData(key: string): Promise<string | null> {
  return AsyncStorage.getItem(key);
}

export function updateStorageData(key: string, value: string): Promise<void> {
  return AsyncStorage.setItem(key, value);
}

/** Empties the whole store, also of what the package's other app keeps there. */
export function clearStorageData() {
  AsyncStorage.clear().catch(() => {});
}
