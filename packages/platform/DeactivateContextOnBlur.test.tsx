import { act, render, screen } from '@testing-library/react-native';
import { createContext, useContext } from 'react';
import { Text } from 'react-native';
import { DeactivateContextOnBlur } from './DeactivateContextOnBlur';

const listeners: Record<string, () => void> = {};
const mockNavigation = {
  addListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => delete listeners[event];
  },
};
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

const Count = createContext('');
const Shown = () => <Text>{useContext(Count) || 'none'}</Text>;
const tree = (count: string) => (
  <Count.Provider value={count}>
    <DeactivateContextOnBlur Context={Count}>
      <Shown />
    </DeactivateContextOnBlur>
  </Count.Provider>
);

it('holds the value while the screen is out of sight, unless there was none', async () => {
  await render(tree('1'));
  await act(async () => listeners.blur?.());
  await screen.rerender(tree('2'));
  expect(screen.getByText('1')).toBeTruthy();
  await act(async () => listeners.focus?.());
  expect(screen.getByText('2')).toBeTruthy();

  await screen.rerender(tree(''));
  await act(async () => listeners.blur?.());
  await screen.rerender(tree('3'));
  expect(screen.getByText('3')).toBeTruthy();

  await screen.unmount();
  expect(listeners).toEqual({});
});
