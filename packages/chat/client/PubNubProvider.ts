import PubNub from 'pubnub';
import {
  type ChatListener,
  type ChatProviderAdapter,
  type History,
  type HistoryRequest,
  type NewMessageAction,
  type OnlineUsers,
  ProviderError,
  ProviderStatus,
  type PushDevice,
  type QueuedMessage,
  type Subscription,
} from './ChatProviderAdapter';
import { toTimetoken } from './toTimetoken';

export type PubNubSettings = {
  publishKey: string;
  subscribeKey: string;
  /** The service's URL, if it isn't the default one. */
  origin?: string;
  logVerbosity?: boolean;
};

const FIRST_RETRY = 1000;
const LONGEST_RETRY = 16_000;

/** There was no answer, or not one of the service's own. */
const NO_CONNECTION = ['NetworkDown', 'Timeout', 'Cancelled', 'ServerError', 'MalformedResponse'];

function statusOf(category: unknown): ProviderStatus {
  const name = String(category).replace(/^PN|Category$/g, '');
  if (NO_CONNECTION.includes(name)) return ProviderStatus.NetworkIssuesCategory;
  if (name === 'ValidationError') return ProviderStatus.BadRequestCategory;
  return ProviderStatus[`${name}Category` as keyof typeof ProviderStatus] ?? ProviderStatus.Unknown;
}

async function settle<Answer>(call: Promise<Answer>): Promise<Answer> {
  try {
    return await call;
  } catch (error) {
    const { message, status } = error as Error & { status?: { category?: string } };
    throw new ProviderError(message, statusOf(status?.category));
  }
}

type Transport = {
  makeSendable: (request: { headers?: Record<string, string>; compressible?: boolean }) => unknown;
};

/**
 * The library always compresses its posts. On Android the header that says so gets lost, so that the service
 * can't read the message: this sends posts uncompressed.
 */
function postUnpacked(pubnub: PubNub) {
  const { transport } = pubnub as unknown as { transport: Transport };
  const makeSendable = transport.makeSendable.bind(transport);
  transport.makeSendable = request => {
    const { 'Content-Encoding': _packed, ...headers } = request.headers ?? {};
    return makeSendable({ ...request, headers, compressible: false });
  };
}

/** Each conversation is a channel with the same id. */
export class PubNubProvider implements ChatProviderAdapter {
  private readonly pubnub: PubNub;
  private readonly listeners = new Set<ChatListener>();
  private readonly subscribed = new Set<string>();
  private uuid?: string;
  private lastContact?: string;
  private isLost = false;
  private isRefused = false;
  /** Counted since the connection last worked. */
  private refusals = 0;
  private retryDelay = FIRST_RETRY;
  private retryTimer?: ReturnType<typeof setTimeout>;

  constructor({ origin, ...settings }: PubNubSettings) {
    this.pubnub = new PubNub({
      ...settings,
      ...(origin && { origin: origin.replace(/^https?:\/\//, ''), ssl: !origin.startsWith('http:') }),
      // A placeholder, which the launch replaces.
      userId: 'nobody-yet',
      // Off, as this class and the queue have their own rules for retries.
      retryConfiguration: PubNub.NoneRetryPolicy(),
      listenToBrowserNetworkEvents: false,
    });
    postUnpacked(this.pubnub);
    this.pubnub.addListener({
      status: event => this.follow(event as { category: string; error?: unknown; currentTimetoken?: string }),
      message: ({ channel, publisher = '', timetoken, message }) => {
        this.noteContact(timetoken);
        const event = { conversationId: channel, publisher, timetoken, message: message as never };
        this.tell(listener => listener.message?.(event));
      },
      signal: ({ channel, publisher = '', message }) => {
        const event = { conversationId: channel, publisher, message: String(message) };
        this.tell(listener => listener.signal?.(event));
      },
      presence: ({ channel, action, ...event }) => {
        if (action !== 'join' && action !== 'leave' && action !== 'timeout') return;
        const uuid = 'uuid' in event ? event.uuid : '';
        this.tell(listener => listener.presence?.({ conversationId: channel, uuid, action }));
      },
      messageAction: ({ channel, event, data }) => {
        if (event !== 'added') return;
        this.tell(listener => listener.messageAction?.({ conversationId: channel, action: data }));
      },
    });
  }

  setAuthToken(token: string) {
    this.pubnub.setToken(token);
    if (this.isRefused) this.reconnect();
  }

  setUUID(uuid: string) {
    this.uuid = uuid;
    this.pubnub.setUserId(uuid);
  }

  getUUID() {
    return this.uuid;
  }

  subscribe({ conversationIds, timetoken }: Subscription) {
    for (const id of conversationIds) this.subscribed.add(id);
    this.pubnub.subscribe({ channels: [...conversationIds], withPresence: true, timetoken });
  }

  unsubscribe({ conversationIds }: Subscription) {
    for (const id of conversationIds) this.subscribed.delete(id);
    this.pubnub.unsubscribe({ channels: [...conversationIds] });
  }

  unsubscribeAll() {
    // The library's own call forgets no conversation: the next subscription would take up all again.
    this.unsubscribe({ conversationIds: this.getSubscribedConversations() });
    this.pubnub.unsubscribeAll();
  }

  getSubscribedConversations() {
    return [...this.subscribed];
  }

  getLastContact() {
    return this.lastContact;
  }

  addListener(listener: ChatListener) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  async sendMessage({ conversationId: channel, message }: QueuedMessage) {
    // Sent in the body, as a URL has too little room for a long text, and is logged.
    await settle(
      this.pubnub.publish({
        channel,
        message: message as PubNub.Payload,
        storeInHistory: true,
        sendByPost: true,
      }),
    );
  }

  async fetchMessages({
    conversationIds,
    count,
    startTimetoken,
    endTimetoken,
  }: HistoryRequest): Promise<History> {
    const { channels } = await settle(
      this.pubnub.fetchMessages({
        channels: [...conversationIds],
        count,
        start: startTimetoken,
        end: endTimetoken,
        // The service returns actions for a single conversation only.
        includeMessageActions: conversationIds.length === 1,
        stringifiedTimeToken: true,
      }),
    );
    const conversations = Object.entries(channels).map(([id, entries]) => [
      id,
      entries.map(({ message, uuid = '', timetoken, ...entry }) => ({
        message,
        publisher: uuid,
        timetoken: String(timetoken),
        ...('actions' in entry && { actions: entry.actions }),
      })),
    ]);
    return { conversations: Object.fromEntries(conversations) };
  }

  async addMessageAction({ conversationId: channel, messageTimetoken, action }: NewMessageAction) {
    await settle(this.pubnub.addMessageAction({ channel, messageTimetoken, action }));
  }

  async sendSignal({ conversationId: channel, message }: { conversationId: string; message: string }) {
    await settle(this.pubnub.signal({ channel, message }));
  }

  async sendUserOnlineStatus({ online }: { online: boolean }) {
    const custom = { online, lastSeenAt: Date.now() };
    await settle(this.pubnub.objects.setUUIDMetadata({ data: { custom } }));
  }

  async getOnlineUsers({ uuids }: { uuids: readonly string[] }): Promise<OnlineUsers> {
    if (!uuids.length) return {};
    const { data } = await settle(
      this.pubnub.objects.getAllUUIDMetadata({
        filter: uuids.map(id => `id == ${JSON.stringify(id)}`).join(' || '),
        include: { customFields: true },
        limit: uuids.length,
      }),
    );
    return Object.fromEntries(
      data.map(({ id, custom }) => [
        id,
        { online: custom?.online === true, time: Number(custom?.lastSeenAt) || 0 },
      ]),
    );
  }

  async setConversationLastReadTime(conversationId: string) {
    const custom = { lastReadTimetoken: toTimetoken(Date.now()) };
    await settle(this.pubnub.objects.setMemberships({ channels: [{ id: conversationId, custom }] }));
  }

  async getConversationsUnreadCount(
    conversationIds: readonly string[],
    lastReadTimetokens: Readonly<Record<string, string>>,
  ) {
    const { channels } = await settle(
      this.pubnub.messageCounts({
        channels: [...conversationIds],
        channelTimetokens: conversationIds.map(id => lastReadTimetokens[id] ?? toTimetoken(Date.now())),
      }),
    );
    return channels;
  }

  /** The chat service sends a user's push messages to the channel with the user's id. */
  async registerDeviceForPushNotifications({ token }: PushDevice) {
    await settle(
      this.pubnub.push.addChannels({
        device: encodeURIComponent(token),
        pushGateway: 'fcm',
        channels: [this.uuid ?? ''],
      }),
    );
  }

  async unregisterDeviceForPushNotifications({ token }: { token: string }) {
    await settle(this.pubnub.push.deleteDevice({ device: encodeURIComponent(token), pushGateway: 'fcm' }));
  }

  reconnect() {
    clearTimeout(this.retryTimer);
    this.isRefused = false;
    this.pubnub.reconnect();
  }

  disconnect() {
    clearTimeout(this.retryTimer);
    this.isRefused = false;
    this.pubnub.disconnect();
  }

  stop() {
    clearTimeout(this.retryTimer);
    this.listeners.clear();
    this.subscribed.clear();
    this.pubnub.destroy();
  }

  private noteContact(timetoken: string) {
    if (timetoken > (this.lastContact ?? '')) this.lastContact = timetoken;
  }

  private tell(call: (listener: ChatListener) => void) {
    for (const listener of [...this.listeners]) call(listener);
  }

  private report(status: ProviderStatus) {
    this.tell(listener => listener.status?.({ status }));
  }

  /** The library gives up when the connection first fails; this resumes it from the last timetoken. */
  private follow({
    category,
    error,
    currentTimetoken,
  }: Record<'category', string> & Partial<Record<string, unknown>>) {
    if (currentTimetoken) this.noteContact(String(currentTimetoken));
    switch (category) {
      case 'PNConnectedCategory':
        this.retryDelay = FIRST_RETRY;
        this.refusals = 0;
        this.report(this.isLost ? ProviderStatus.ReconnectedCategory : ProviderStatus.ConnectedCategory);
        this.isLost = false;
        break;
      case 'PNConnectionErrorCategory':
      case 'PNDisconnectedUnexpectedlyCategory': {
        this.isLost = true;
        const status = statusOf(error);
        if (status === ProviderStatus.AccessDeniedCategory) {
          this.meetRefusal();
          break;
        }
        this.later(() => this.pubnub.reconnect());
        this.report(status);
      }
    }
  }

  private later(act: () => void) {
    clearTimeout(this.retryTimer);
    this.retryTimer = setTimeout(act, this.retryDelay);
    this.retryDelay = Math.min(2 * this.retryDelay, LONGEST_RETRY);
  }

  /**
   * The service refuses all conversations because of one. If a new token doesn't help, that conversation is
   * unsubscribed.
   */
  private async meetRefusal() {
    // The next token opens the connection again.
    this.isRefused = true;
    this.refusals += 1;
    const tellRefusal = () => this.report(ProviderStatus.AccessDeniedCategory);
    if (this.refusals === 1) return tellRefusal();
    const refused = await this.findRefused();
    if (refused.length) this.pubnub.unsubscribe({ channels: refused });
    else this.later(tellRefusal);
  }

  private async findRefused() {
    const ids = this.getSubscribedConversations();
    const answers = await Promise.all(
      ids.map(id =>
        this.fetchMessages({ conversationIds: [id], count: 1 }).then(
          () => false,
          ({ status }: ProviderError) => status === ProviderStatus.AccessDeniedCategory,
        ),
      ),
    );
    const refused = ids.filter((_, at) => answers[at]);
    // If all are refused, the token is the cause.
    return refused.length < ids.length ? refused : [];
  }
}
