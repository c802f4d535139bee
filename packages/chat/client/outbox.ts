import { logError } from '@chat/state/log';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { QueuedMessage } from './ChatProviderAdapter';
import { isValidMessage } from './history';

const keyOf = (uuid: string) => `@@doriv/chat_outbox_${uuid}`;

/** What a user has written and the service hasn't taken yet; the phone may end the app at any moment. */
export const outbox = {
  async load(uuid: string): Promise<QueuedMessage[]> {
    try {
      const stored = JSON.parse((await AsyncStorage.getItem(keyOf(uuid))) ?? '[]');
      return Array.isArray(stored) ? stored.filter(one => isValidMessage(one?.message)) : [];
    } catch (error) {
      logError(error);
      return [];
    }
  },
  save(uuid: string, messages: readonly QueuedMessage[]) {
    const stored = messages.length
      ? AsyncStorage.setItem(keyOf(uuid), JSON.stringify(messages))
      : AsyncStorage.removeItem(keyOf(uuid));
    stored.catch(logError);
  },
};
