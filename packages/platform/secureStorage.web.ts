import AsyncStorage from '@react-native-async-storage/async-storage';

/** A browser has no encrypted storage, so the ordinary one is used. */
export const secureStorage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
