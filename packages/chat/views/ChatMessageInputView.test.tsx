import { chatKit } from '@storefront/features/chat/chatKit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ChatKitProvider } from './ChatKit';
import { ChatMessageInputView } from './ChatMessageInputView';

const conversation = { id: 'c', participants: [] };

const field = (onSend: (text: string) => unknown, onChangeText?: (text: string) => void) => (
  <ChatKitProvider value={chatKit}>
    <ChatMessageInputView
      conversation={conversation}
      onSend={onSend as never}
      onChangeText={onChangeText}
      accessoryRight={({ send }) => <Text onPress={send}>Send</Text>}
    />
  </ChatKitProvider>
);

it('keeps the words until they are on their way', async () => {
  const send = jest.fn();
  await render(field(send, () => {}));
  await fireEvent.changeText(screen.getByPlaceholderText('Start typing your message'), '  Hello \n');
  // A new `onSend` function must not reset the text.
  await screen.rerender(field(send, () => {}));

  await fireEvent.press(screen.getByText('Send'));
  send.mockReturnValue({ conversationId: 'c' });
  await fireEvent.press(screen.getByText('Send'));
  await fireEvent.press(screen.getByText('Send'));
  expect(send.mock.calls).toEqual([['Hello'], ['Hello']]);
});
