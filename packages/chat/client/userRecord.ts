import AsyncStorage from '@react-native-async-storage/async-storage';

const PREFIX = '@@doriv/chat_';

/** Another one after each `forgetUsers`: who began before writes nothing any more. */
let era = {};

/** A text that the phone keeps for one user of the chat, until the user has left the app. */
export function userRecord(name: 'conversations' | 'outbox', userId: string) {
  const key = `${PREFIX}${name}_${userId}`;
  const begun = era;
  return {
    key,
    read: () => AsyncStorage.getItem(key),
    async write(text: string | null) {
      if (begun !== era) return;
      await (text === null ? AsyncStorage.removeItem(key) : AsyncStorage.setItem(key, text));
    },
  };
}

export type UserRecord = ReturnType<typeof userRecord>;

/** Takes all that was kept for any user off the phone: whom they talk with, and what they haven't sent. */
export async function forgetUsers() {
  era = {};
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter(key => key.startsWith(PREFIX)));
}
