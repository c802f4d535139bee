import type { ChatSdk } from '@chat/client/ChatSdk';
import { ChatSdkProvider } from '@chat/state/ChatSdkContext';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, screen } from '@testing-library/react-native';
import { ChatBlockProvider } from './ChatBlockProvider';
import { ChatBlockModalContextProvider, useChatBlockyModalHandler } from './data/useChatBlockyModalHandler';

/** The conversations that were to be blocked, each with what answers for the service. */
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

let dialog: ReturnType<typeof useChatBlockyModalHandler>;

function Conversations() {
  dialog = useChatBlockyModalHandler();
  return null;
}

it('blocks the store that it names, also after a late answer about another', async () => {
  await renderWithTheme(
    <ChatSdkProvider sdk={sdk}>
      <ChatBlockModalContextProvider>
        <Conversations />
        <ChatBlockProvider />
      </ChatBlockModalContextProvider>
    </ChatSdkProvider>,
  );
  const openFor = (id: string, name: string) =>
    act(async () => {
      dialog.dataHandler(id, false, name);
      dialog.modalViewHandler(true);
    });
  // Not by `fireEvent`, which waits for the answer.
  const press = () =>
    act(async () => {
      screen.getByRole('button', { name: 'Block' }).props.onClick();
    });

  await openFor('one', 'Sol');
  await press();
  await act(async () => dialog.modalViewHandler(false));
  await openFor('two', 'Lune');
  await act(async () => asked[0]?.answer());
  expect(screen.getByText('Block Lune?')).toBeTruthy();
  await press();
  expect(asked.map(({ id }) => id)).toEqual(['one', 'two']);
  await act(async () => asked[1]?.answer());
  expect(screen.queryByText('Block Lune?')).toBeNull();
});
