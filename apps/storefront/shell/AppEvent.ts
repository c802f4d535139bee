import { Logger } from './Logger';

export const AppEventTypes = { NEW_CHAT_MESSAGE: 0, SESSION_EXPIRED: 1, LOGOUT: 2 } as const;
type AppEventType = (typeof AppEventTypes)[keyof typeof AppEventTypes];

type AppEventRecord<Value = unknown> = {
  type: AppEventType;
  value: Value;
  /** Set by a listener to tell the other listeners, and the sender, that the event has been handled. */
  handled: boolean;
};

type Handler = (event: AppEventRecord) => void;

const listeners: { type: AppEventType; handler: Handler }[] = [];

export const AppEvent = {
  /** Returns the function that stops listening. */
  listen<Value = unknown>(type: AppEventType, handler: (event: AppEventRecord<Value>) => void): () => void {
    const listener = { type, handler: handler as Handler };
    listeners.push(listener);
    return () => {
      const place = listeners.indexOf(listener);
      if (place >= 0) listeners.splice(place, 1);
    };
  },

  dispatch<Value>(type: AppEventType, value?: Value): AppEventRecord<Value | undefined> {
    const event = { type, value, handled: false };
    // Iterates over a copy, as a handler may remove itself.
    for (const listener of listeners.filter(each => each.type === type)) {
      try {
        listener.handler(event);
      } catch (error) {
        Logger.recordError(error);
      }
    }
    return event;
  },
};
