import type { ChatMessage } from './ChatMessage';
import { logError } from './log';

type Values = {
  /** Another's message has arrived. */
  newMessage: { message: ChatMessage; conversationId: string; publisher: string };
  /** The shopper has answered from outside the app, for instance in a notification. */
  reply: { conversationId: string; messageId?: string; messageTimestamp?: number };
  /** A push message told of a message. */
  messageNotification: {
    conversationId: string;
    message: ChatMessage;
    publisher: { uuid: string };
    timetoken?: string;
  };
};

type Type = keyof Values;

/** Whoever acts on an event sets `handled`; whoever finds it set leaves the event alone. */
export type ChatEventOf<Name extends Type> = { type: Name; handled: boolean; value: Values[Name] };

type Registration = { type: Type; handler: (event: never) => void };

let registrations: readonly Registration[] = [];

/** What the chat tells the rest of the app, and the other way round. */
export const ChatEvent = {
  /** Returns the function that takes the handler away. */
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
