import { logError } from '@chat/state/log';
import type { QueuedMessage } from './ChatProviderAdapter';
import { isValidMessage } from './history';
import { userRecord } from './userRecord';

/**
 * The messages that a user has written but the service hasn't accepted. Stored, as the phone may end the app
 * at any moment.
 */
export class Outbox {
  private readonly record;

  constructor(readonly uuid: string) {
    this.record = userRecord('outbox', uuid);
  }

  async load(): Promise<QueuedMessage[]> {
    try {
      const stored = JSON.parse((await this.record.read()) ?? '[]');
      return Array.isArray(stored) ? stored.filter(one => isValidMessage(one?.message)) : [];
    } catch (error) {
      logError(error);
      return [];
    }
  }

  save(messages: readonly QueuedMessage[]) {
    this.record.write(messages.length ? JSON.stringify(messages) : null).catch(logError);
  }
}
