import type { ChatMessage } from '@chat/state/ChatMessage';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { ChatConversation } from './ChatConversation';
import { LAST_READ_PREFIX, userRecord } from './userRecord';

const STORED = 10;
const lastReadKey = (conversationId: string) => LAST_READ_PREFIX + conversationId;
const timeOf = ({ lastMessageTimestamp }: ChatConversation) => lastMessageTimestamp ?? 0;

function readList(text: string | null): ChatConversation[] {
  try {
    const list = JSON.parse(text ?? '[]');
    return Array.isArray(list) ? list.filter(one => one?.id && Array.isArray(one.participants)) : [];
  } catch {
    return [];
  }
}

/** The phone's copy of a user's chat: the newest conversations, and when each was last read. */
export class LocalChatService {
  private conversationCache?: Promise<ChatConversation[]>;
  private readonly record;

  constructor(userId: string) {
    this.record = userRecord('conversations', userId);
  }

  getStorageKey() {
    return this.record.key;
  }

  /** Simultaneous callers share the first read, so that none overwrites what another one stores. */
  getAllConversations(): Promise<ChatConversation[]> {
    this.conversationCache ??= this.record.read().then(readList, error => {
      this.conversationCache = undefined;
      throw error;
    });
    return this.conversationCache;
  }

  async findConversationById(id: string): Promise<ChatConversation | null> {
    return (await this.getAllConversations()).find(one => one.id === id) ?? null;
  }

  findConversations(_query?: { storeId?: string; limit?: number }) {
    return this.getAllConversations();
  }

  async updateConversation(conversation: ChatConversation) {
    await this.getAllConversations();
    this.conversationCache = this.conversationCache?.then(held =>
      [conversation, ...held.filter(({ id }) => id !== conversation.id)].sort(
        (one, other) => timeOf(other) - timeOf(one),
      ),
    );
    const all = await this.getAllConversations();
    await this.record.write(JSON.stringify(all.slice(0, STORED)));
  }

  putConversation(conversation: ChatConversation) {
    return this.updateConversation(conversation);
  }

  saveConversationLastReadTime(conversationId: string, time?: number) {
    return AsyncStorage.setItem(lastReadKey(conversationId), String(time || Date.now()));
  }

  async getConversationLastReadTime(ids: string | readonly string[]): Promise<Record<string, number | null>> {
    const wanted = [ids].flat();
    const stored = new Map(await AsyncStorage.multiGet(wanted.map(lastReadKey)));
    return Object.fromEntries(wanted.map(id => [id, Number(stored.get(lastReadKey(id))) || null]));
  }

  // This store keeps no messages, but has the same functions as one that does.
  async findMessages(_query: object): Promise<ChatMessage[]> {
    return [];
  }
  async findMessageById(_id: string): Promise<ChatMessage | null> {
    return null;
  }
  async findMessageByConversationIdAndTimetoken(
    _conversationId: string,
    _timetoken: string,
  ): Promise<ChatMessage | null> {
    return null;
  }
  async putMessage(_message: object) {}
  async updateMessage(_message: object) {}
  async updateMessageAction(_action: object) {}
  async updateMessageReadState(_messageId: string, _isRead: boolean) {}
  async getUnreadConversationCount() {
    return 0;
  }
  async getUnreadMessageCount(_conversationId?: string) {
    return 0;
  }
}
