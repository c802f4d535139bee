import type { ChatSdk } from '@chat/client/ChatSdk';
import { ChatSdkProvider } from '@chat/state/ChatSdkContext';
import { ChatStateProvider } from '@chat/state/ChatStateContext';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { useIsDialogOpen } from '@storefront/ui-kit/overlays/createDialog';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { chatBlockedNotice } from './data/chatBlockedNotice';
import { queueMessage, waitingMessages } from './data/waitingMessages';
import { WaitingMessages } from './WaitingMessages';

let me = 'me';
let isReachable = true;
let blockedBy: string[] = [];
let sent: string[] = [];
const said = jest.fn();

const sdk = {
  getUUID: () => me,
  followUser: () => () => {},
  addListener: () => () => {},
  subscribe() {},
  createConversation: async ({ uuid }: { uuid: string }) => {
    if (!isReachable) throw new Error('No network');
    return {
      id: `${me} with ${uuid}`,
      participants: [{ id: me }, { id: uuid }],
      meta: { storeId: uuid },
      chatBlockFeatureEnabled: true,
      blockedInfo: { blockedBy },
    };
  },
  sendMessage: ({
    conversationId,
    message,
  }: {
    conversationId: string;
    message: { payload: { text: string } };
  }) => {
    sent.push(`${conversationId}: ${message.payload.text}`);
  },
} as unknown as ChatSdk;

const Notice = () => <Text>{useIsDialogOpen(chatBlockedNotice) ? 'Blocked' : 'Open'}</Text>;

const start = () =>
  render(
    <ToastContext value={[said, jest.fn()]}>
      <ChatSdkProvider sdk={sdk}>
        <ChatStateProvider>
          <WaitingMessages />
          <Notice />
        </ChatStateProvider>
      </ChatSdkProvider>
    </ToastContext>,
  );

const ask = (storeId: string, text: string, onSent?: () => void) =>
  act(async () =>
    queueMessage(storeId, { type: 'imageEnquire', payload: { text, imageUrl: '', storeId } }, onSent),
  );
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  me = 'me';
  isReachable = true;
  blockedBy = [];
  sent = [];
  said.mockClear();
  waitingMessages.splice(0);
});
afterEach(() => jest.useRealTimers());

it('brings each question to its own store, in the order of writing', async () => {
  await start();
  await ask('lune', 'One');
  await ask('sol', 'Two');
  await ask('lune', 'Three');
  await pass(0);
  expect(sent).toEqual(['me with lune: One', 'me with sol: Two', 'me with lune: Three']);
});

it('tells a late question from a sent one, and sends it as soon as the store can be reached', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  isReachable = false;
  const onSent = jest.fn();
  await start();
  await ask('lune', 'One', onSent);
  await pass(7000);
  expect(said).toHaveBeenCalledWith(expect.stringMatching(/can’t be reached/), 5000);
  expect(onSent).not.toHaveBeenCalled();

  isReachable = true;
  await pass(10_000);
  expect(sent).toEqual(['me with lune: One']);
  expect(onSent).toHaveBeenCalledTimes(1);
});

it('keeps a question out of a blocked conversation, but not a return', async () => {
  blockedBy = ['STORE'];
  await start();
  await ask('lune', 'One');
  await pass(0);
  expect(screen.getByText('Blocked')).toBeTruthy();
  const returned = {
    issue: '',
    orderId: '1',
    storeId: 'lune',
    itemsTitle: '',
    comments: '',
    phoneNumber: '',
  };
  await act(async () =>
    queueMessage('lune', { type: 'returnOrder', payload: { ...returned, text: 'Too small' } }),
  );
  await pass(0);
  expect(sent).toEqual(['me with lune: Too small']);
});

it('leaves a guest’s conversation to the guest', async () => {
  me = 'guest';
  await start();
  await ask('lune', 'One');
  await pass(0);
  me = 'meera';
  await ask('lune', 'Two');
  await pass(0);
  expect(sent).toEqual(['guest with lune: One', 'meera with lune: Two']);
});
