import type { MessagePayload, PreparedMessage } from '@chat/state/ChatMessage';
import { randomId } from '@platform/randomId';
import type { ChatConversation } from './ChatConversation';
import {
  type ChatListener,
  type ChatProviderAdapter,
  type History,
  type HistoryRequest,
  type NewMessageAction,
  ProviderStatus,
  type PushDevice,
  type QueuedMessage,
  type Subscription,
} from './ChatProviderAdapter';
import { ChatSdkError } from './ChatSdkError';
import { type ChatCredentials, ChatServer, type ConversationPage, type LaunchMetaData } from './ChatServer';
import { getProvider } from './getProvider';
import { getMessagesFromProviderResponse, isValidMessage, transformConversation } from './history';
import { MessageQueue, PAUSE_AFTER_FAILURE, PAUSE_AFTER_REFUSAL } from './MessageQueue';
import { Outbox } from './Outbox';
import type { PubNubSettings } from './PubNubProvider';

export type ChatConfig = PubNubSettings & {
  /** The address of the chat service. */
  serverUrl: string;
  /** The user's role in the chat: "customer". */
  userMode: string;
};

type Follower = () => void;
type FailureListener = (message: QueuedMessage) => void;

const HEARTBEAT = 60_000;
const MINUTE = 60_000;
/** The name that the launch gives when the chat service takes over a duty of the realtime service. */
const CHAT_SERVICE = 'DURIV_UVOZIDA';

function join<Member>(members: Set<Member>, member: Member): () => void {
  members.add(member);
  return () => void members.delete(member);
}

/**
 * The chat's client, which connects both services. It is launched again when the user's credentials change.
 */
export class ChatSdk {
  static generateUUID = randomId;

  private readonly chatServer: ChatServer;
  private readonly provider: ChatProviderAdapter;
  private launchMetaData: LaunchMetaData = {};

  private readonly queue: MessageQueue;
  /** The results of all blocks and unblocks, the latest last. */
  private readonly blocks: Pick<ChatConversation, 'id' | 'blockedInfo'>[] = [];
  private fetching: Promise<unknown> = Promise.resolve();
  private savingReadTime: Promise<unknown> = Promise.resolve();

  private tokenRefreshTimer?: ReturnType<typeof setTimeout>;
  private onlineStatusTimer?: ReturnType<typeof setTimeout>;
  private token?: string;
  private grantedAt = 0;
  private afterGrant?: () => void;

  private isConnected = true;
  /** Increased whenever the connection is closed or opened, so that earlier requests no longer set timers. */
  private connection = 0;
  private launches = 0;

  private readonly followers = new Set<Follower>();
  private readonly failureListeners = new Set<FailureListener>();

  constructor({ serverUrl, userMode, ...settings }: ChatConfig) {
    this.chatServer = new ChatServer(serverUrl, userMode);
    this.provider = getProvider(settings, 'pubnub');
    this.queue = new MessageQueue(
      {
        send: message => this.provider.sendMessage(message),
        getToken: () => this.token,
        refreshToken: () => this.refreshToken(),
      },
      message => {
        for (const listener of this.failureListeners) listener(message);
      },
    );
    this.provider.addListener({
      status: ({ status }) => {
        if (status === ProviderStatus.AccessDeniedCategory) this.refreshToken();
        if (status === ProviderStatus.ReconnectedCategory) this.queue.flushMessages();
      },
    });
  }

  /** Launches the user's chat. Of several simultaneous launches only the newest counts. */
  async initialize(credentials: ChatCredentials) {
    this.launches += 1;
    const launch = this.launches;
    const { token, ttl, user, metaData } = await this.chatServer.launch(credentials);
    const outbox = new Outbox(user.id);
    const stored = await outbox.load();
    if (launch !== this.launches) throw new ChatSdkError('Another launch has taken over');
    this.takeToken(token);
    this.provider.setUUID(user.id);
    this.launchMetaData = metaData ?? {};
    this.queue.launch(outbox, stored);
    for (const follower of this.followers) follower();
    this.startTokenRefreshTimer(ttl);
    this.startOnlineStatusTimer();
    this.queue.flushMessages();
    return { uuid: user.id };
  }

  disconnect() {
    this.provider.sendUserOnlineStatus({ online: false }).catch(() => {});
    this.takeDown();
    this.provider.disconnect();
  }

  reconnect() {
    this.takeDown();
    this.isConnected = true;
    this.fetching = Promise.resolve();
    this.queue.restart();
    this.provider.reconnect();
    this.afterGrant = () => {
      this.provider.reconnect();
      this.queue.flushMessages();
      this.startOnlineStatusTimer();
    };
    this.startTokenRefreshTimer();
  }

  stop() {
    this.launches += 1;
    this.takeDown();
    this.provider.stop();
  }

  /** The user's id in the chat; undefined before the first launch. */
  getUUID() {
    return this.provider.getUUID();
  }

  /** Calls `follower` when a launch may have changed the user. Returns the function that stops it. */
  readonly followUser = (follower: Follower) => join(this.followers, follower);

  getUser(id?: string) {
    return this.chatServer.getUser(id);
  }

  setUserDetails(details: { name: string; avatarUrl?: string }) {
    return this.chatServer.setUserDetails(details);
  }

  getOnlineUsers(users: { uuids: readonly string[] }) {
    return this.provider.getOnlineUsers(users);
  }

  registerDeviceForPushNotifications(device: PushDevice) {
    return this.provider.registerDeviceForPushNotifications(device);
  }

  unregisterDeviceForPushNotifications(device: { token: string }) {
    return this.provider.unregisterDeviceForPushNotifications(device);
  }

  subscribe({ conversationIds, ...rest }: Subscription) {
    const subscribed = new Set(this.getSubscribedConversations());
    const missing = conversationIds.filter(id => !subscribed.has(id));
    if (missing.length) this.provider.subscribe({ ...rest, conversationIds: missing });
  }

  unsubscribe(subscription: Subscription) {
    this.provider.unsubscribe(subscription);
  }

  unsubscribeAll() {
    this.provider.unsubscribeAll();
  }

  getSubscribedConversations() {
    return this.provider.getSubscribedConversations();
  }

  getLastContact() {
    return this.provider.getLastContact();
  }

  /**
   * Passes on the events of other participants, and the user's own messages. Returns the function that
   * removes the listener.
   */
  addListener(listener: ChatListener) {
    const isOwn = (id: string) => id === this.getUUID();
    return this.provider.addListener({
      ...listener,
      signal: event => !isOwn(event.publisher) && listener.signal?.(event),
      message: event => isValidMessage(event.message) && listener.message?.(event),
      presence: event => !isOwn(event.uuid) && listener.presence?.(event),
      messageAction: event => listener.messageAction?.(event),
    });
  }

  /** Called with each message that is given up. Returns the function that removes the listener. */
  onMessageFailed(listener: FailureListener) {
    return join(this.failureListeners, listener);
  }

  prepareMessage<Payload extends object = MessagePayload>({
    type,
    payload,
  }: {
    type: string;
    payload: Payload;
  }): PreparedMessage<Payload> {
    return { type, payload, id: randomId(), timestamp: Date.now() };
  }

  /** Adds a message to the queue, which sends one after another and retries by itself. */
  sendMessage(message: QueuedMessage) {
    this.queue.add(message);
  }

  /** In the order of writing, with those from earlier runs of the app. */
  getUnsentMessages(): QueuedMessage[] {
    return this.queue.getUnsentMessages();
  }

  addMessageAction(action: NewMessageAction) {
    return this.provider.addMessageAction(action);
  }

  sendSignal(signal: { conversationId: string; message: string }) {
    return this.provider.sendSignal(signal);
  }

  /** Runs one request at a time. */
  fetchMessages(request: HistoryRequest) {
    const history = this.fetching.then(async () => {
      try {
        return await this.fetchReadable(request);
      } catch (error) {
        throw new ChatSdkError((error as Error).message);
      }
    });
    this.fetching = history.catch(() => {});
    return history;
  }

  /** Only the page's conversations that have messages. */
  async listConversations(request?: { nextPage?: string; limit?: number }): Promise<ConversationPage> {
    const shape = this.shaper();
    const page = await this.chatServer.fetchAllConversations(request);
    return {
      ...page,
      conversations: page.conversations.filter(({ lastMessageAt }) => lastMessageAt).map(shape),
    };
  }

  async getConversation(id: string) {
    const shape = this.shaper();
    return shape(await this.chatServer.getConversation({ id }));
  }

  /** Finds or creates the conversation with another participant. */
  async createConversation({ uuid }: { uuid: string }) {
    const shape = this.shaper();
    return shape(await this.chatServer.startConversation({ uuid }));
  }

  async blockConversation(request: { id: string; blocked: boolean }) {
    const result = await this.chatServer.blockConversation(request);
    this.blocks.push({ id: request.id, blockedInfo: result.blockedInfo });
    return result;
  }

  setConversationLastReadTime(conversationId: string) {
    const saving =
      this.launchMetaData.saveLastReadTimeEndpoint === CHAT_SERVICE
        ? this.chatServer.saveLastReadTime({ conversationId })
        : this.provider.setConversationLastReadTime(conversationId);
    this.savingReadTime = saving.catch(() => {});
    return saving;
  }

  async fetchUnreadMessagesCount(
    conversationIds: readonly string[],
    lastReadTimetokens: Readonly<Record<string, string>>,
  ): Promise<Record<string, number>> {
    // Otherwise messages that were just read would be counted.
    await this.savingReadTime;
    return this.launchMetaData.unreadChatCountEndpoint === CHAT_SERVICE
      ? this.chatServer.getUnreadMessageCount({ channelIds: conversationIds })
      : this.provider.getConversationsUnreadCount(conversationIds, lastReadTimetokens).catch(() => ({}));
  }

  /**
   * A page without readable messages would look like the conversation's beginning, so the page before it is
   * fetched instead.
   */
  private async fetchReadable(request: HistoryRequest): Promise<History> {
    const page = await this.provider.fetchMessages(request);
    const readable = getMessagesFromProviderResponse(page);
    const [id = '', ...others] = request.conversationIds;
    const [oldest] = page.conversations[id] ?? [];
    if (others.length || !request.startTimetoken || !oldest || readable.conversations[id]?.length)
      return readable;
    return this.fetchReadable({ ...request, startTimetoken: oldest.timetoken });
  }

  /**
   * Returns a function that converts the answer to the next request. A block changed during that request is
   * kept, as the answer may not include it.
   */
  private shaper() {
    const asked = this.blocks.length;
    return (conversation: ChatConversation): ChatConversation => ({
      ...transformConversation(conversation, this.getUUID()),
      ...this.blocks.slice(asked).findLast(({ id }) => id === conversation.id),
    });
  }

  private takeDown() {
    this.isConnected = false;
    this.connection += 1;
    clearTimeout(this.tokenRefreshTimer);
    clearTimeout(this.onlineStatusTimer);
    this.queue.stop();
  }

  private takeToken(token: string) {
    this.token = token;
    this.grantedAt = Date.now();
    this.provider.setAuthToken(token);
  }

  /** Requests a token at once; after a pause, if the last one was refused right after it came. */
  private refreshToken() {
    const isFresh = Date.now() - this.grantedAt < PAUSE_AFTER_REFUSAL;
    this.startTokenRefreshTimer(0, isFresh ? PAUSE_AFTER_REFUSAL : 0);
  }

  /** Requests the next token when half the lifetime (in minutes) of the last one is over. */
  private startTokenRefreshTimer(lifetime = 0, delay = (lifetime / 2) * MINUTE) {
    clearTimeout(this.tokenRefreshTimer);
    if (!this.getUUID() || !this.isConnected) return;
    const { connection } = this;
    this.tokenRefreshTimer = setTimeout(async () => {
      const grant = await this.chatServer.grantToken().catch(() => undefined);
      if (connection !== this.connection) return;
      if (!grant) return this.startTokenRefreshTimer(lifetime, PAUSE_AFTER_FAILURE + delay);
      this.takeToken(grant.token);
      this.startTokenRefreshTimer(grant.ttl || 1);
      this.afterGrant?.();
      this.afterGrant = undefined;
    }, delay);
  }

  private startOnlineStatusTimer(delay = 0) {
    clearTimeout(this.onlineStatusTimer);
    if (!this.getUUID() || !this.isConnected) return;
    const { connection } = this;
    this.onlineStatusTimer = setTimeout(async () => {
      const next = await this.provider.sendUserOnlineStatus({ online: true }).then(
        () => HEARTBEAT,
        () => PAUSE_AFTER_FAILURE,
      );
      if (connection === this.connection) this.startOnlineStatusTimer(next);
    }, delay);
  }
}
