import { ProviderError, ProviderStatus, type QueuedMessage } from './ChatProviderAdapter';
import type { Outbox } from './Outbox';

/** The service to which messages are sent. */
type Service = {
  send: (message: QueuedMessage) => Promise<void>;
  /** The token with which messages are sent. */
  getToken: () => string | undefined;
  refreshToken: () => void;
};

type Outgoing = {
  message: QueuedMessage;
  /** Counts failures of an unknown kind. */
  retryCount: number;
  /** The number of tokens that were refused for this message, and the last of them. */
  refusals: number;
  refusedToken?: string;
};

export const PAUSE_AFTER_FAILURE = 1000;
export const PAUSE_AFTER_REFUSAL = 3000;
const MOST_RETRIES = 3;
const MOST_REFUSALS = 3;

const byTime = (one: QueuedMessage, other: QueuedMessage) => one.message.timestamp - other.message.timestamp;

const toOutgoing = (message: QueuedMessage): Outgoing => ({ message, retryCount: 0, refusals: 0 });

/** Sends one message after another, and retries by itself. Unsent messages are stored. */
export class MessageQueue {
  private readonly messageQueue: Outgoing[] = [];
  /** Messages to retry. They are sent before all others, the last one first. */
  private readonly retryMessageQueue: Outgoing[] = [];
  private sendingMessage?: Outgoing;
  /**
   * Given-up messages stay in their conversations, marked as failed, until the next launch tries them again.
   */
  private readonly givenUp: QueuedMessage[] = [];
  /**
   * When each conversation that refused the user may be tried again; meanwhile messages to others are sent.
   */
  private readonly refusedUntil = new Map<string, number>();
  /** The user's outbox, set at launch. */
  private outbox?: Outbox;
  private isStopped = false;
  private messageFlushTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly service: Service,
    /** Called with each message that is given up. */
    private readonly onFailed: (message: QueuedMessage) => void,
  ) {}

  /** Adds the messages of the user's outbox, `stored`, and those that were given up. */
  launch(outbox: Outbox, stored: readonly QueuedMessage[]) {
    // A guest who signs in keeps the unsent messages, which move to the new outbox.
    if (this.outbox?.uuid !== outbox.uuid) this.outbox?.save([]);
    this.outbox = outbox;
    const queued = new Set(this.getUnsentMessages().map(({ message }) => message.id));
    const waiting = new Map([...stored, ...this.givenUp.splice(0)].map(one => [one.message.id, one]));
    const forgotten = [...waiting.values()].filter(({ message }) => !queued.has(message.id));
    this.messageQueue.unshift(...forgotten.sort(byTime).map(toOutgoing));
    this.saveUnsent();
  }

  add(message: QueuedMessage) {
    this.messageQueue.push(toOutgoing(message));
    this.saveUnsent();
    this.refusedUntil.delete(message.conversationId);
    this.flushMessages();
  }

  /** In the order of writing, with those from earlier runs of the app. */
  getUnsentMessages(): QueuedMessage[] {
    const { sendingMessage, retryMessageQueue, messageQueue } = this;
    const all = [...(sendingMessage ? [sendingMessage] : []), ...retryMessageQueue, ...messageQueue];
    return all.map(({ message }) => message).sort(byTime);
  }

  stop() {
    this.isStopped = true;
    clearTimeout(this.messageFlushTimer);
  }

  /** After `stop`: messages are sent again from the next flush on. */
  restart() {
    this.isStopped = false;
    // The pending call may never end, so its message is sent again. If it had arrived, receivers recognise it
    // by its id.
    if (this.sendingMessage) this.retryMessageQueue.push({ ...this.sendingMessage });
    this.sendingMessage = undefined;
  }

  flushMessages(delay = 0) {
    if (this.sendingMessage || this.isStopped) return;
    clearTimeout(this.messageFlushTimer);
    this.messageFlushTimer = setTimeout(() => this.doFlushMessages(), delay);
  }

  private getNextMessageToSendFromQueue() {
    for (const [id, until] of this.refusedUntil) if (until <= Date.now()) this.refusedUntil.delete(id);
    const mayGo = ({ message }: Outgoing) => !this.refusedUntil.has(message.conversationId);
    for (const [queue, index] of [
      [this.retryMessageQueue, this.retryMessageQueue.findLastIndex(mayGo)],
      [this.messageQueue, this.messageQueue.findIndex(mayGo)],
    ] as const) {
      if (index >= 0) return queue.splice(index, 1)[0];
    }
  }

  private async doFlushMessages() {
    const next = this.getNextMessageToSendFromQueue();
    if (!next) {
      // All remaining messages wait for a conversation that refused the user.
      if (this.refusedUntil.size) this.flushMessages(Math.min(...this.refusedUntil.values()) - Date.now());
      return;
    }
    this.sendingMessage = next;
    const failure = await this.service.send(next.message).then(
      () => undefined,
      (error: unknown) => error,
    );
    // If they differ, the connection was renewed meanwhile, and the message is back in the queue.
    if (this.sendingMessage !== next) return;
    this.sendingMessage = undefined;
    const rest = failure === undefined ? 0 : this.putBack(next, failure);
    this.saveUnsent();
    this.flushMessages(rest);
  }

  /** Decides what happens to a message that wasn't sent. Returns how long the queue pauses. */
  private putBack(outgoing: Outgoing, failure: unknown): number {
    const { message, retryCount } = outgoing;
    const retry = (changes?: Partial<Outgoing>) => this.retryMessageQueue.push({ ...outgoing, ...changes });

    switch (failure instanceof ProviderError ? failure.status : ProviderStatus.Unknown) {
      case ProviderStatus.AccessDeniedCategory: {
        // Only another token counts as a further refusal.
        const token = this.service.getToken();
        const refusals = outgoing.refusals + (token === outgoing.refusedToken ? 0 : 1);
        if (refusals >= MOST_REFUSALS) {
          this.giveUp(message);
          return 0;
        }
        retry({ refusals, refusedToken: token });
        this.refusedUntil.set(message.conversationId, Date.now() + PAUSE_AFTER_REFUSAL);
        this.service.refreshToken();
        return 0;
      }
      case ProviderStatus.NetworkIssuesCategory:
        retry();
        return PAUSE_AFTER_FAILURE;
      case ProviderStatus.BadRequestCategory:
        this.giveUp(message);
        return 100;
      default:
        if (retryCount < MOST_RETRIES) retry({ retryCount: retryCount + 1 });
        else this.giveUp(message);
        return 100 * retryCount;
    }
  }

  private saveUnsent() {
    this.outbox?.save([...this.getUnsentMessages(), ...this.givenUp]);
  }

  private giveUp(message: QueuedMessage) {
    this.givenUp.push(message);
    this.onFailed(message);
  }
}
