import AsyncStorage from '@react-native-async-storage/async-storage';
import { LocalChatService } from './LocalChatService';

const talk = (id: string, lastMessageTimestamp?: number) => ({ id, participants: [], lastMessageTimestamp });
const idsOf = async (service: LocalChatService) => (await service.getAllConversations()).map(({ id }) => id);

beforeEach(() => AsyncStorage.clear());

it('keeps the newest ten, each once, also of those that come at the same moment', async () => {
  const service = new LocalChatService('7');
  await Promise.all([
    service.getAllConversations(),
    ...Array.from({ length: 12 }, (_, at) => service.putConversation(talk(`${at}`, at + 1))),
    service.putConversation(talk('timeless')),
  ]);
  await service.updateConversation(talk('3', 100));
  expect(await idsOf(service)).toEqual([
    ...['3', '11', '10', '9', '8', '7', '6', '5', '4', '2', '1', '0'],
    'timeless',
  ]);
  expect(await idsOf(new LocalChatService('7'))).toHaveLength(10);
  expect(await idsOf(new LocalChatService('8'))).toEqual([]);
});

it('remembers how far a conversation was read', async () => {
  const service = new LocalChatService('7');
  await service.saveConversationLastReadTime('a', 1_700_000_000_123);
  expect(await service.getConversationLastReadTime(['a', 'b'])).toEqual({ a: 1_700_000_000_123, b: null });
});
