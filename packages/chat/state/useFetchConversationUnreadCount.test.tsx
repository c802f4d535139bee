import type { ChatSdk } from '@chat/client/ChatSdk';
import { LocalChatService } from '@chat/client/LocalChatService';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { ChatSdkProvider } from './ChatSdkContext';
import { ChatServiceContextProvider } from './ChatServiceContext';
import { ChatStateProvider } from './ChatStateContext';
import { useConversationMessageUnreadCount } from './useChatUnreadCount';
import { useFetchConversationUnreadCount } from './useFetchConversationUnreadCount';

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
});
afterEach(() => jest.useRealTimers());

it('learns of what came right after it had asked, without asking all the time', async () => {
  const served = { c: 0 };
  const fetchUnreadMessagesCount = jest.fn(async () => ({ ...served }));
  const sdk = { fetchUnreadMessagesCount } as unknown as ChatSdk;
  const service = new LocalChatService('me');
  await service.saveConversationLastReadTime('c');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ChatSdkProvider sdk={sdk}>
      <ChatServiceContextProvider value={service}>
        <ChatStateProvider>{children}</ChatStateProvider>
      </ChatServiceContextProvider>
    </ChatSdkProvider>
  );
  const { result, rerender } = await renderHook(
    ({ ids }: { ids: string[] }) => {
      useFetchConversationUnreadCount(ids);
      return useConversationMessageUnreadCount('c');
    },
    { wrapper, initialProps: { ids: ['c'] } },
  );
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(1000 * seconds));
  await pass(1);
  expect(result.current).toBe(0);

  served.c = 2;
  await rerender({ ids: ['c'] });
  await pass(1);
  expect(fetchUnreadMessagesCount).toHaveBeenCalledTimes(1);
  await pass(15);
  expect(result.current).toBe(2);
  await pass(60);
  expect(fetchUnreadMessagesCount).toHaveBeenCalledTimes(2);
});
