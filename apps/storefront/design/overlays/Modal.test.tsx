import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Portal } from '../Portal';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Dialog } from './Dialog';
import { Modal } from './Modal';
import { PhoneWindow } from './PhoneWindow';

jest.useFakeTimers();

it('runs a button’s callback, even one that fails, and closes', async () => {
  const order: string[] = [];
  const remove = jest.fn(async () => {
    order.push('callback');
    throw new Error('No connection');
  });
  await renderWithTheme(
    <Modal
      showModal
      setShowModal={open => order.push(`open: ${open}`)}
      title="Remove this address?"
      buttons={{
        primary: { title: { text: 'Remove' }, callback: remove, dismissOnPress: true },
        secondary: { title: { text: 'Keep' } },
      }}
    />,
  );
  expect(screen.getAllByRole('button').map(({ props }) => props.testID)).toEqual([
    'secondary-btn',
    'primary-btn',
  ]);

  const user = userEvent.setup();
  await user.press(screen.getByTestId('secondary-btn'));
  expect(order).toEqual([]);
  await user.press(screen.getByTestId('primary-btn'));
  expect(order).toEqual(['callback', 'open: false']);
});

it('holds the overlays that are opened inside it, which it would else hide', async () => {
  await renderWithTheme(
    <PhoneWindow testID="window">
      <Portal>
        <Text>Are you sure?</Text>
      </Portal>
    </PhoneWindow>,
  );
  expect(screen.getByTestId('window')).toContainElement(screen.getByText('Are you sure?'));
});

it('goes back from what is open inside it before it goes itself', async () => {
  const closeWindow = jest.fn();
  const closeDialog = jest.fn();
  const window = (isAsking: boolean) => (
    <PhoneWindow testID="window" onRequestClose={closeWindow}>
      <Dialog open={isAsking} onClose={closeDialog} animate={false} />
    </PhoneWindow>
  );
  const { rerender } = await renderWithTheme(window(true));
  await fireEvent(screen.getByTestId('window'), 'requestClose');
  expect(closeDialog).toHaveBeenCalledTimes(1);
  expect(closeWindow).not.toHaveBeenCalled();

  await rerender(window(false));
  await fireEvent(screen.getByTestId('window'), 'requestClose');
  expect(closeWindow).toHaveBeenCalledTimes(1);
});
