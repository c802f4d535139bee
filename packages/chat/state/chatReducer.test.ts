import type { ChatMessage } from './ChatMessage';
import { type ChatAction, type ChatState, chatReducer, EMPTY_CHAT } from './chatReducer';

const at = (time: string) => new Date(time).getTime();
const message = (id: string, time: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  type: 'text',
  payload: { text: id },
  timestamp: at(time),
  ...more,
});
const add = (...messages: ChatMessage[]): ChatAction => ({
  type: 'ADD_CONVERSATION_MESSAGE_ACTION',
  payload: { conversationId: 'c', messages },
});
const count = (messageId: string): ChatAction => ({
  type: 'INCREMENT_UNREAD_COUNT_ACTION',
  payload: { conversationId: 'c', messageId },
});
const after = (...payload: ChatAction[]) => chatReducer(EMPTY_CHAT, { type: 'MULTI_DISPATCH', payload });

/** The days of a conversation with their messages, as they are shown. */
const shown = ({ messageBlocks }: ChatState) =>
  messageBlocks.c?.messageSectionSortedList.map(key => messageBlocks.c?.messageSections[key]?.messages);

it('keeps the newest day and message first, in whatever order they come', () => {
  const state = after(
    add(message('new year', '2024-01-01T08:00'), message('late', '2023-12-31T23:30')),
    add(message('early', '2023-12-31T07:00'), message('before', '2023-12-30T12:00')),
  );
  expect(shown(state)).toEqual([['new year'], ['late', 'early'], ['before']]);
  expect(state.messageBlocks.c?.messageSectionSortedList).toEqual(['0/1/2024', '11/31/2023', '11/30/2023']);
});

it('keeps the order in which the service took what was written at once', () => {
  const written = (id: string, timetoken: string) => message(id, '2024-01-01T08:00', { timetoken });
  expect(shown(after(add(written('first', '17000001')), add(written('second', '17000002'))))).toEqual([
    ['second', 'first'],
  ]);
});

it('makes one message of the copy on the phone and that of the service', () => {
  const sent = message('1', '2024-01-01T08:00', { timetoken: 'local', publisher: 'me' });
  const state = after(
    add(sent),
    { type: 'SET_MESSAGE_FAILED_ACTION', payload: { conversationId: 'c', messageId: '1' } },
    add({ ...sent, timetoken: 'theirs' }),
    {
      type: 'ADD_MESSAGE_ACTION',
      payload: {
        conversationId: 'c',
        messageTimeToken: 'theirs',
        type: 'ack',
        value: '5',
        uuid: 'seller',
        actionTimetoken: '6',
      },
    },
    add({ ...sent, timetoken: 'theirs', actions: undefined }),
  );
  expect(shown(state)).toEqual([['1']]);
  expect(state.messages.c?.get('1')).toEqual({
    ...sent,
    timetoken: 'theirs',
    actions: { ack: { 5: [{ uuid: 'seller', actionTimetoken: '6' }] } },
  });
});

it('takes no receipt back for an answer that was on its way', () => {
  const receipts = (...types: string[]) =>
    Object.fromEntries(types.map(type => [type, { 5: [{ uuid: 'seller', actionTimetoken: '6' }] }]));
  const copy = (...types: string[]) => add(message('1', '2024-01-01T08:00', { actions: receipts(...types) }));
  expect(after(copy('ack', 'read'), copy('ack')).messages.c?.get('1')?.actions).toEqual(
    receipts('ack', 'read'),
  );
});

it('leaves a conversation read that was opened while its count was on its way', () => {
  const unread = (askedAt: number): ChatAction => ({
    type: 'SET_UNREAD_COUNT_ACTION',
    payload: { conversationId: 'c', count: 3, askedAt },
  });
  const read: ChatAction = {
    type: 'SET_CONVERSATION_LAST_READ_ACTION',
    payload: { conversationId: 'c', timestamp: 20 },
  };
  expect(after(read, unread(10)).conversationsMeta.c?.unreadCount).toBe(0);
  expect(after(read, unread(30)).conversationsMeta.c?.unreadCount).toBe(3);
});

it('counts a message once, however often it arrives', () => {
  const arrival = [count('1'), add(message('1', '2024-01-01T08:00'))];
  expect(after(...arrival, ...arrival).conversationsMeta.c?.unreadCount).toBe(1);
});

it('takes the phone’s copy of a conversation only while there is none', () => {
  const copy = (title: string, areStored: boolean): ChatAction => ({
    type: 'ADD_CONVERSATION_ACTION',
    payload: { conversations: [{ id: 'c', participants: [], title }], areStored },
  });
  expect(after(copy('Kiln', true)).conversations.c?.title).toBe('Kiln');
  expect(after(copy('Kiln & Co', false), copy('Kiln', true)).conversations.c?.title).toBe('Kiln & Co');
});

it('stays the very same when nothing changes', () => {
  const conversation = { id: 'c', participants: [{ id: 'me' }, { id: 'seller', name: 'Kiln' }] };
  const state = after(
    { type: 'ADD_CONVERSATION_ACTION', payload: { conversations: [conversation] } },
    { type: 'ADD_USER_ACTION', payload: { users: conversation.participants } },
    { type: 'SET_INDICATOR_ACTION', payload: { conversationId: 'c', indicators: { typing: true } } },
    { type: 'SET_CONVERSATION_LAST_READ_ACTION', payload: { conversationId: 'c', timestamp: 5 } },
  );
  const again: ChatAction[] = [
    { type: 'ADD_CONVERSATION_ACTION', payload: { conversations: [structuredClone(conversation)] } },
    { type: 'ADD_USER_ACTION', payload: { users: structuredClone(conversation.participants) } },
    { type: 'SET_INDICATOR_ACTION', payload: { conversationId: 'c', indicators: { typing: true } } },
    { type: 'SET_CONVERSATION_LAST_READ_ACTION', payload: { conversationId: 'c', timestamp: 4 } },
    { type: 'SET_UNREAD_COUNT_ACTION', payload: { conversationId: 'other', count: 0 } },
    { type: 'SET_USER_ONLINE_ACTION', payload: { userId: 'nobody', online: true, lastSeenAt: 1 } },
    { type: 'BLOCK_CONVERSATION', payload: { conversationId: 'unknown', blockedInfo: {} } },
  ];
  expect(chatReducer(state, { type: 'MULTI_DISPATCH', payload: again })).toBe(state);
});
