import { HttpClient, type HttpMethod, type QueryParams } from '@platform/HttpClient';
import type { BlockedInfo, ChatConversation, ChatParticipant } from './ChatConversation';
import { ChatSdkError } from './ChatSdkError';

/** Header name → text. */
export type ChatCredentials = Readonly<Record<string, string>>;

type Grant = {
  token: string;
  /** In minutes. */
  ttl: number;
};

type Launch = Grant & {
  user: ChatParticipant;
  /** The duties of the realtime service that the chat service takes over. */
  metaData?: { saveLastReadTimeEndpoint?: string; unreadChatCountEndpoint?: string };
};

export type LaunchMetaData = NonNullable<Launch['metaData']>;
export type ConversationPage = { conversations: ChatConversation[]; nextPage?: string };
type BlockResult = { blockedInfo?: BlockedInfo; vendorChannelId: string };

type Call = { query?: QueryParams; body?: object };

/** Encodes an id as one segment of a path. */
function step(id: string) {
  if (!id || id === '.' || id === '..') throw new ChatSdkError('Unusable id');
  return encodeURIComponent(id);
}

/**
 * The chat's REST service for conversations and participants. The messages go through the realtime service.
 */
export class ChatServer {
  private readonly httpClient = new HttpClient();

  constructor(
    private readonly serverUrl: string,
    private readonly userMode: string,
    private authCreds: ChatCredentials = {},
  ) {}

  setAuthCreds(authCreds: ChatCredentials) {
    this.authCreds = authCreds;
  }

  async launch(authCreds = this.authCreds) {
    this.setAuthCreds(authCreds);
    return this.call<Launch>('GET', 'launch');
  }

  async grantToken(authCreds = this.authCreds) {
    this.setAuthCreds(authCreds);
    return this.call<Grant>('POST', 'grant-token', { body: {} });
  }

  async getUser(id?: string) {
    return this.call<ChatParticipant>('GET', 'get-user', { query: { id } });
  }

  async setUserDetails(details: { name: string; avatarUrl?: string }) {
    await this.call('POST', 'update-user', { body: details });
  }

  async startConversation({ uuid }: { uuid: string }) {
    return this.call<ChatConversation>('POST', 'conversations', { body: { uuid } });
  }

  async fetchAllConversations({ nextPage, limit = 20 }: { nextPage?: string; limit?: number } = {}) {
    return this.call<ConversationPage>('GET', 'conversations', { query: { limit, nextPage } });
  }

  async getConversation({ id }: { id: string }) {
    return this.call<ChatConversation>('GET', `conversations/${step(id)}`);
  }

  async blockConversation({ id, blocked }: { id: string; blocked: boolean }) {
    const query = { userMode: this.userMode.toUpperCase() };
    return this.call<BlockResult>('PATCH', `conversations/${step(id)}`, { query, body: { blocked } });
  }

  async saveLastReadTime({ conversationId }: { conversationId: string }) {
    const path = `conversations/${step(conversationId)}/users/save-last-read`;
    await this.call('PATCH', path, { body: { lastReadAt: Date.now() } });
  }

  async getUnreadMessageCount({ channelIds }: { channelIds: readonly string[] }) {
    return this.call<Record<string, number>>('POST', 'users/unread-count', { body: { channelIds } });
  }

  private async call<Data>(method: HttpMethod, path: string, { query, body }: Call = {}) {
    try {
      const answer = await this.httpClient.request<{
        statusCode?: number;
        statusMessage?: string;
        data: Data;
      }>(method, {
        endpoint: `${this.serverUrl}/api/v1/chat/${path}`,
        queryParams: { ...query, mode: this.userMode.toUpperCase() },
        headers: this.authCreds,
        body,
      });
      if (answer?.statusCode !== 0) throw new Error(answer?.statusMessage ?? 'something went wrong!!');
      return answer.data;
    } catch (error) {
      throw new ChatSdkError((error as Error).message);
    }
  }
}
