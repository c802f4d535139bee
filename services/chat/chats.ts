import { perWorld } from '../worlds.ts';

export type Message = { id: string; type: string; payload: Record<string, unknown>; timestamp: number };
type Actions = Record<string, Record<string, { uuid: string; actionTimetoken: string }[]>>;
export type Entry = { timetoken: string; publisher: string; message: Message; actions: Actions };

/** The realtime service's numbers for events; messages and presence have none. */
export const EVENT_TYPES = { message: null, signal: 1, action: 3, presence: null } as const;

export type Event = {
  type: keyof typeof EVENT_TYPES;
  channel: string;
  timetoken: string;
  publisher: string;
  data: unknown;
};

const MOST_EVENTS = 1000;

/** The data of the realtime service, in which each conversation is a channel. */
export class Chats {
  readonly history = new Map<string, Entry[]>();
  /** The service's details about each user. */
  readonly users = new Map<string, Record<string, unknown>>();
  readonly devices = new Map<string, string[]>();
  /** Tokens issued before this time are refused. */
  tokensValidFrom = 0;
  private events: Event[] = [];
  private readonly waiting = new Set<() => void>();
  private latest = 0n;

  /** A unique timetoken. Computed as a BigInt, as a number would lose the last digit. */
  timetoken(at = Date.now()) {
    const now = BigInt(at) * 10_000n;
    this.latest = now > this.latest ? now : this.latest + 1n;
    return String(this.latest);
  }

  entries(channel: string) {
    const entries = this.history.get(channel) ?? [];
    this.history.set(channel, entries);
    return entries;
  }

  publish(channel: string, publisher: string, message: Message) {
    const timetoken = this.tell('message', channel, publisher, message);
    this.entries(channel).push({ timetoken, publisher, message, actions: {} });
    return timetoken;
  }

  act(channel: string, uuid: string, messageTimetoken: string, type: string, value: string) {
    const entry = this.entries(channel).find(({ timetoken }) => timetoken === messageTimetoken);
    const data = { type, value, messageTimetoken, actionTimetoken: this.timetoken() };
    this.tell('action', channel, uuid, { source: 'actions', version: '1.0', event: 'added', data });
    if (entry) {
      entry.actions[type] ??= {};
      entry.actions[type][value] ??= [];
      entry.actions[type][value].push({ uuid, actionTimetoken: data.actionTimetoken });
    }
    return { ...data, uuid };
  }

  tell(type: Event['type'], channel: string, publisher: string, data: unknown) {
    const timetoken = this.timetoken();
    this.events = [...this.events, { type, channel, timetoken, publisher, data }].slice(-MOST_EVENTS);
    for (const wake of [...this.waiting]) wake();
    return timetoken;
  }

  /** The events since then, at once or as soon as there is one. */
  async next(
    channels: readonly string[],
    since: string,
    longest: number,
    signal: AbortSignal,
  ): Promise<Event[]> {
    const find = () =>
      this.events.filter(({ channel, timetoken }) => timetoken > since && channels.includes(channel));
    const found = find();
    if (found.length || signal.aborted) return found;
    return new Promise(resolve => {
      const end = () => {
        clearTimeout(timer);
        this.waiting.delete(wake);
        resolve(find());
      };
      const wake = () => find().length && end();
      const timer = setTimeout(end, longest);
      signal.addEventListener('abort', end);
      this.waiting.add(wake);
    });
  }
}

export const chatsOf = perWorld(() => new Chats());
