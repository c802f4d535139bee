import AsyncStorage from '@react-native-async-storage/async-storage';

/** A browser has no encrypted store, so the ordinary one serves. */
export const secureStorage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
