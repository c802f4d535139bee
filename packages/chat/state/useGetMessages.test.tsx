import { type ChatListener, type HistoryRequest, ProviderStatus } from '@chat/client/ChatProviderAdapter';
import type { ChatSdk } from '@chat/client/ChatSdk';
import { toTimetoken } from '@chat/client/toTimetoken';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ChatSdkProvider } from './ChatSdkContext';
import { ChatStateProvider } from './ChatStateContext';
import { useGetMessages } from './useGetMessages';

const NOON = new Date('2024-03-05T12:00').getTime();

/** A conversation to which the seller adds a message every second. */
function serve() {
  const said: number[] = [];
  const listeners: ChatListener[] = [];
  const requests: HistoryRequest[] = [];
  const receipts: string[] = [];
  const network = { failsAt: 0 };
  const sdk = {
    getUUID: () => 'me',
    followUser: () => () => {},
    addListener(listener: ChatListener) {
      listeners.push(listener);
      return () => listeners.splice(listeners.indexOf(listener), 1);
    },
    async addMessageAction({ messageTimetoken }: { messageTimetoken: string }) {
      receipts.push(messageTimetoken);
    },
    async fetchMessages(request: HistoryRequest) {
      requests.push(request);
      if (requests.length === network.failsAt) throw new Error('Network Error');
      const { startTimetoken = '', count } = request;
      const page = said.filter(at => toTimetoken(at) < startTimetoken).slice(-count);
      const entries = page.map(at => ({
        message: { id: String(at), type: 'text', payload: {}, timestamp: at },
        publisher: 'seller',
        timetoken: toTimetoken(at),
      }));
      return { conversations: { c: entries } };
    },
  } as unknown as ChatSdk;
  const say = (count: number) => {
    for (let more = 0; more < count; more += 1) said.push(NOON + 1000 * said.length);
  };
  return { sdk, say, listeners, requests, receipts, network };
}

const open = (sdk: ChatSdk) =>
  renderHook(() => useGetMessages('c'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ChatSdkProvider sdk={sdk}>
        <ChatStateProvider>{children}</ChatStateProvider>
      </ChatSdkProvider>
    ),
  });

it('reads back page by page, and after an absence up to where it had been', async () => {
  const { sdk, say, listeners, requests, receipts, network } = serve();
  say(100);
  const { result } = await open(sdk);
  const shown = () =>
    result.current[0].flatMap(({ messages }) => messages).map(id => (Number(id) - NOON) / 1000);
  const range = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, at) => from - at);
  await act(async () => {});
  expect(shown()).toEqual(range(99, 85));
  await act(() => result.current[1].fetch(true));
  expect(shown()).toEqual(range(99, 70));

  for (let page = 0; page < 9; page += 1) await act(() => result.current[1].fetch(true));
  expect(shown()).toEqual(range(99, 0));
  // Two requests for the pages above, five for the rest, and one that finds nothing more.
  expect(requests).toHaveLength(8);

  say(40);
  requests.length = 0;
  network.failsAt = 2;
  const comeBack = () =>
    act(async () => listeners[0]?.status?.({ status: ProviderStatus.ConnectedCategory }));
  await comeBack();
  expect(shown()).toEqual([...range(139, 125), ...range(99, 0)]);
  // The newest messages are there by now, but there is a gap before them.
  await comeBack();
  expect(shown()).toEqual(range(139, 0));
  expect(requests).toHaveLength(5);
  expect(new Set(receipts).size).toBe(140);

  say(1);
  requests.length = 0;
  await comeBack();
  expect(shown()).toEqual(range(140, 0));
  expect(requests).toHaveLength(1);
});

it('fills by itself once there is a network', async () => {
  jest.useFakeTimers();
  const { sdk, say, network } = serve();
  say(20);
  network.failsAt = 1;
  const { result } = await open(sdk);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current[1].error).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current[0][0]?.messages).toHaveLength(15);
  expect(result.current[1].error).toBeNull();
  jest.useRealTimers();
});

it('shows the newest messages on a phone whose clock is a day behind', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(NOON - 86_400_000);
  const { sdk, say } = serve();
  say(3);
  const { result } = await open(sdk);
  await act(async () => {});
  expect(result.current[0].flatMap(({ messages }) => messages)).toHaveLength(3);
  clock.mockRestore();
});
