import { useChatFailure, useChatUserId } from '@chat/state/ChatSdkContext';
import { useChatService } from '@chat/state/ChatServiceContext';
import { useChatDispatch, useChatState } from '@chat/state/ChatStateContext';
import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { AppStateContainer } from '../app-state/AppStateContainer';
import { Session } from '../Session';
import { beginSession, endSession } from '../shopperSession';
import { ChatProvider, startChat } from './ChatProvider';

/** The clients that connected to the realtime service. */
const mockClients: { uuid?: string; isStopped: boolean }[] = [];
/** The users for whom this phone requested push messages. */
const mockPushes: (string | undefined)[] = [];

jest.mock('@chat/client/getProvider', () => ({
  getProvider() {
    const client: (typeof mockClients)[number] = { isStopped: false };
    mockClients.push(client);
    const nothing = async () => {};
    return {
      addListener: () => () => {},
      setAuthToken() {},
      setUUID: (uuid: string) => {
        client.uuid = uuid;
      },
      getUUID: () => client.uuid,
      sendUserOnlineStatus: nothing,
      registerDeviceForPushNotifications: async () => void mockPushes.push(client.uuid),
      unregisterDeviceForPushNotifications: nothing,
      unsubscribeAll() {},
      stop: () => {
        client.isStopped = true;
      },
    };
  },
}));

let asked: string[] = [];
let isWell = true;

beforeEach(() => {
  mockClients.length = 0;
  mockPushes.length = 0;
  stores = [];
  asked = [];
  isWell = true;
  network.send = async ({ headers }) => {
    asked.push(headers.token ?? 'guest');
    if (!isWell) throw new Error('Network Error');
    return answer({ statusCode: 0, data: { token: 't', ttl: 60, user: { id: headers.token ?? 'guest' } } });
  };
});

afterEach(endSession);

/** Delivers an answer that was requested at the start. */
let answerMeera = () => {};

/** Each user of the chat with the key under which the phone stored their conversations. */
let stores: string[] = [];

/** Lists the current user's conversations. */
function Chats() {
  const chatUser = useChatUserId();
  const store = useChatService()?.getStorageKey();
  useEffect(() => void stores.push(`${chatUser} ${store}`), [chatUser, store]);
  const { conversations } = useChatState();
  const dispatch = useChatDispatch();
  useState(() => {
    const conversation = { id: 'a talk of Meera’s', participants: [] };
    answerMeera = () =>
      dispatch({ type: 'ADD_CONVERSATION_ACTION', payload: { conversations: [conversation] } });
  });
  return <Text>{Object.keys(conversations).join() || 'nothing'}</Text>;
}

const Failure = () => {
  const failure = useChatFailure();
  return failure && <Text onPress={failure.retry}>Retry</Text>;
};

const wait = (milliseconds = 50) => act(() => new Promise(resolve => setTimeout(resolve, milliseconds)));

async function open() {
  await render(
    <AppStateContainer>
      <ChatProvider>
        <Chats />
      </ChatProvider>
    </AppStateContainer>,
  );
  await act(async () => startChat());
  await wait();
}

it('shows nobody what another shopper has talked about', async () => {
  Object.assign(Session.getInstance(), { token: 'meera', userId: '1' });
  await open();
  await act(async () => answerMeera());
  expect(screen.getByText('a talk of Meera’s')).toBeTruthy();

  await act(async () => endSession());
  await wait();
  await act(async () => answerMeera());
  expect(screen.getByText('nothing')).toBeTruthy();
  await act(async () => beginSession({ id: '2', token: 'arjun' }));
  await wait();
  // The guest's chat continues as that of the shopper who signs in.
  expect(mockClients).toEqual([
    { uuid: 'meera', isStopped: true },
    { uuid: 'arjun', isStopped: false },
  ]);
  expect(mockPushes.at(-1)).toBe('arjun');
});

it('begins anew for a guest who signs in', async () => {
  await open();
  await act(async () => answerMeera());
  expect(screen.getByText('a talk of Meera’s')).toBeTruthy();
  await act(async () => beginSession({ id: '2', token: 'arjun' }));
  await wait();
  expect(screen.getByText('nothing')).toBeTruthy();
  // What the guest's chat still loads stays out of the shopper's store.
  expect(stores).not.toContain('guest @@doriv/chat_conversations_2');
  expect(stores.at(-1)).toBe('arjun @@doriv/chat_conversations_2');

  await act(async () => endSession());
  await wait();
  expect(stores.at(-1)).toBe('guest undefined');
});

it('tries four times, and again after a rest or when the shopper says so', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask'] });
  isWell = false;
  await render(
    <AppStateContainer>
      <ChatProvider>
        <Failure />
      </ChatProvider>
    </AppStateContainer>,
  );
  await act(async () => startChat());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(asked).toHaveLength(4);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(asked).toHaveLength(8);
  isWell = true;
  await fireEvent.press(screen.getByText('Retry'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(asked).toHaveLength(9);
  expect(screen.queryByText('Retry')).toBeNull();
  jest.useRealTimers();
});
