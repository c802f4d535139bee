import type { ChatMessage } from './ChatMessage';
import { logError } from './log';

type Values = {
  /** A message from another participant has arrived. */
  newMessage: { message: ChatMessage; conversationId: string; publisher: string };
  /** The shopper has answered outside of the app, as in a notification. */
  reply: { conversationId: string; messageId?: string; messageTimestamp?: number };
  /** A push message has announced a message. */
  messageNotification: {
    conversationId: string;
    message: ChatMessage;
    publisher: { uuid: string };
    timetoken?: string;
  };
};

type Type = keyof Values;

/** A handler that acts on an event sets `handled`; others then ignore the event. */
export type ChatEventOf<Name extends Type> = { type: Name; handled: boolean; value: Values[Name] };

type Registration = { type: Type; handler: (event: never) => void };

let registrations: readonly Registration[] = [];

/** Events between the chat and the rest of the app, in both directions. */
export const ChatEvent = {
  /** Returns the function that removes the handler. */
  listen<Name extends Type>(type: Name, handler: (event: ChatEventOf<Name>) => void): () => void {
    const registration: Registration = { type, handler };
    registrations = [...registrations, registration];
    return () => {
      registrations = registrations.filter(one => one !== registration);
    };
  },

  dispatch<Name extends Type>(event: ChatEventOf<Name>) {
    for (const { type, handler } of registrations) {
      if (type !== event.type) continue;
      try {
        handler(event as never);
      } catch (error) {
        logError(error);
      }
    }
  },
};
