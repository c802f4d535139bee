import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useIsKeyboardShown, useKeyboardHeight } from './useKeyboard';

const emit = (event: string, height = 0) =>
  act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { height } }));

it('follows the keyboard until it has closed', async () => {
  const { result } = await renderHook(() => [useKeyboardHeight(), useIsKeyboardShown()]);
  expect(result.current).toEqual([0, false]);
  await emit('keyboardDidShow', 280);
  expect(result.current).toEqual([280, true]);
  await emit('keyboardDidShow', 320);
  expect(result.current).toEqual([320, true]);
  await emit('keyboardDidHide');
  expect(result.current).toEqual([0, false]);
});
