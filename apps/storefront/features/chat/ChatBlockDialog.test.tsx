import type { ChatSdk } from '@chat/client/ChatSdk';
import { ChatSdkProvider } from '@chat/state/ChatSdkContext';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { DialogOutlet, useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ChatBlockDialog } from './ChatBlockDialog';
import { type ChatBlockRequest, chatBlockDialog } from './data/chatBlockDialog';

/** The requests to block a conversation, each with the function that answers it. */
const asked: { id: string; answer: () => void }[] = [];

const sdk = {
  getUUID: () => 'me',
  followUser: () => () => {},
  blockConversation: ({ id }: { id: string }) =>
    new Promise(resolve => {
      const answer = () => resolve({ vendorChannelId: id, blockedInfo: { blockedBy: ['CUSTOMER'] } });
      asked.push({ id, answer });
    }),
  getConversation: async () => null,
} as unknown as ChatSdk;

let open: ReturnType<typeof useOpenDialog<ChatBlockRequest>>;

function Conversations() {
  open = useOpenDialog(chatBlockDialog);
  return null;
}

it('blocks the store that it names, also after a late answer about another', async () => {
  await renderWithTheme(
    <ChatSdkProvider sdk={sdk}>
      <Conversations />
      <DialogOutlet of={chatBlockDialog} Dialog={ChatBlockDialog} />
    </ChatSdkProvider>,
  );
  const openFor = (conversationId: string, personName: string) =>
    act(async () => open({ conversationId, personName, isBlocked: false }));
  // Not by `fireEvent`, which waits for the answer.
  const press = () =>
    act(async () => {
      screen.getByRole('button', { name: 'Block' }).props.onClick();
    });

  await openFor('one', 'Sol');
  await press();
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await openFor('two', 'Lune');
  await act(async () => asked[0]?.answer());
  expect(screen.getByText('Block Lune?')).toBeTruthy();
  await press();
  expect(asked.map(({ id }) => id)).toEqual(['one', 'two']);
  await act(async () => asked[1]?.answer());
  expect(screen.queryByText('Block Lune?')).toBeNull();
});
