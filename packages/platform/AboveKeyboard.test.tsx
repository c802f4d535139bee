import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

const WINDOW = 800;
const KEYBOARD_TOP = 500;

it('ends at the keyboard, whether or not the window has made room for it', async () => {
  await render(
    <AboveKeyboard>
      <Text>Message</Text>
    </AboveKeyboard>,
  );
  const layOut = (height: number) =>
    fireEvent(screen.getByText('Message').parent as never, 'layout', {
      persist() {},
      nativeEvent: { layout: { x: 0, y: 0, width: 390, height } },
    });
  const tell = (event: string, screenY: number) =>
    act(async () => DeviceEventEmitter.emit(event, { duration: 0, endCoordinates: { screenY } }));
  const room = (paddingBottom: number) =>
    expect(screen.getByText('Message').parent).toHaveStyle({ paddingBottom });

  await layOut(WINDOW);
  await tell('keyboardDidShow', KEYBOARD_TOP);
  room(WINDOW - KEYBOARD_TOP);

  await layOut(KEYBOARD_TOP);
  room(0);

  await layOut(WINDOW);
  await tell('keyboardDidHide', WINDOW);
  room(0);
});
