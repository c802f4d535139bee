import type { ChatSdk } from '@chat/client/ChatSdk';
import { LocalChatService } from '@chat/client/LocalChatService';
import { ChatSdkProvider } from '@chat/state/ChatSdkContext';
import { ChatServiceContextProvider } from '@chat/state/ChatServiceContext';
import { ChatStateProvider } from '@chat/state/ChatStateContext';
import { OuterScreenContext } from '@platform/useIsInFront';
import { endSession } from '@storefront/shell/shopperSession';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { useChatUnreadCount } from './useChatUnreadCount';

const Badge = () => <Text>{`${useChatUnreadCount()} unread`}</Text>;

it('counts what was asked for before another screen came to the front, until the session ends', async () => {
  AppState.currentState = 'active';
  let answer = (_counts: Record<string, number>) => {};
  const sdk = {
    listConversations: async () => ({
      conversations: [{ id: 'c', participants: [], lastMessageAt: 100_000 }],
    }),
    getSubscribedConversations: () => [],
    fetchUnreadMessagesCount: () => new Promise(resolve => (answer = resolve)),
    fetchMessages: async () => ({ conversations: {} }),
  } as unknown as ChatSdk;
  const service = new LocalChatService('7');
  const tree = (isInFront: boolean) => (
    <ChatSdkProvider sdk={sdk}>
      <ChatServiceContextProvider value={service}>
        <ChatStateProvider>
          <OuterScreenContext value={{ isInFront: () => isInFront, follow: () => () => {} }}>
            <Badge />
          </OuterScreenContext>
        </ChatStateProvider>
      </ChatServiceContextProvider>
    </ChatSdkProvider>
  );
  await render(tree(true));
  await screen.rerender(tree(false));
  await act(async () => answer({ c: 2 }));
  expect(await screen.findByText('1 unread')).toBeTruthy();
  await act(async () => endSession());
  expect(screen.getByText('0 unread')).toBeTruthy();
});
