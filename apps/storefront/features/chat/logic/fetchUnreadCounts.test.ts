import type { ChatSdk } from '@chat/client/ChatSdk';
import type { LocalChatService } from '@chat/client/LocalChatService';
import { fetchUnreadCounts } from './fetchUnreadCounts';

const conversation = (id: string) => ({ id, participants: [], lastMessageAt: 100_000 });
const message = (publisher: string, actions: object = {}) => ({
  publisher,
  actions,
  timetoken: `${publisher}-1`,
});

it('asks about what may be new, leaves out what is read, and confirms the rest', async () => {
  const confirmed: string[] = [];
  const asked: Record<string, string>[] = [];
  const history: Record<string, object[]> = {
    new: [message('me'), message('seller'), message('seller', { ack: {}, read: {} })],
    // This conversation's history can't be loaded.
    long: [],
  };
  const sdk = {
    getUUID: () => 'me',
    listConversations: async () => ({ conversations: ['new', 'long', 'read', 'live'].map(conversation) }),
    getSubscribedConversations: () => ['live'],
    fetchUnreadMessagesCount: async (_ids: string[], timetokens: Record<string, string>) => {
      asked.push(timetokens);
      return { new: 3, long: 2 };
    },
    fetchMessages: async ({ conversationIds: [id = ''] }: { conversationIds: string[] }) => ({
      conversations: { [id]: history[id] },
    }),
    addMessageAction: async ({ messageTimetoken }: { messageTimetoken: string }) => {
      confirmed.push(messageTimetoken);
    },
  } as unknown as ChatSdk;
  const service = {
    getConversationLastReadTime: async () => ({ new: 40_000, long: null, read: 100_000 }),
    putConversation: async () => {},
  } as unknown as LocalChatService;

  expect(await fetchUnreadCounts(sdk, service)).toEqual({ new: 1, long: 2 });
  // In units of 100 ns. A conversation that was never read counts from shortly before its last message.
  expect(asked).toEqual([{ new: '400000000', long: '900000000' }]);
  expect(confirmed).toEqual(['seller-1']);
});
