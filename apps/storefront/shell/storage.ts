import AsyncStorage from '@react-native-async-storage/async-storage';
import { Logger } from './Logger';

export function parseJson(text: string | null): unknown {
  try {
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
}

/** The phone's key-value store, which isn't encrypted: never put secrets here. */
export const storage = {
  getItem: (key: string) => AsyncStorage.getItem(key),
  setItem: (key: string, value: string) => AsyncStorage.setItem(key, value),
  removeItem: (key: string) => AsyncStorage.removeItem(key),

  /** The stored value, whose type isn't checked; null when there is none or it can't be read. */
  async getJson(key: string): Promise<unknown> {
    try {
      return parseJson(await AsyncStorage.getItem(key));
    } catch (error) {
      Logger.recordError(error);
      return null;
    }
  },
  setJson: (key: string, value: unknown) => AsyncStorage.setItem(key, JSON.stringify(value)),
};
