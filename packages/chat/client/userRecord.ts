import AsyncStorage from '@react-native-async-storage/async-storage';

const PREFIX = '@@doriv/chat_';
/** Before the id of a conversation, which contains those of its members. */
export const LAST_READ_PREFIX = 'cx_last_read_';

/** Replaced by each `forgetUsers`, so that records created before no longer write. */
let era = {};

/** A text that the phone stores for one user of the chat, until that user leaves the app. */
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

/** Deletes everything that was stored for any user: their conversations, what they have read, and unsent messages. */
export async function forgetUsers() {
  era = {};
  const keys = await AsyncStorage.getAllKeys();
  const isUsers = (key: string) => key.startsWith(PREFIX) || key.startsWith(LAST_READ_PREFIX);
  await AsyncStorage.multiRemove(keys.filter(isUsers));
}
