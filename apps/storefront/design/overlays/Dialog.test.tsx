import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, use, useState } from 'react';
import { Text } from 'react-native';
import { Button } from '../controls/Button';
import { passTime } from '../testing/passTime';
import { pressBack } from '../testing/pressBack';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Dialog } from './Dialog';

// The native driver's stand-in ends every animation at once.
jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

const pressBackdrop = () =>
  fireEvent.press(screen.getByTestId('dialog-backdrop', { includeHiddenElements: true }));

const draw = (props: Partial<ComponentProps<typeof Dialog>>) =>
  renderWithTheme(
    <Dialog open {...props}>
      {props.children ?? <Text>Body</Text>}
    </Dialog>,
  );

describe('a close request', () => {
  it.each([
    { name: 'from the back key', ask: pressBack, reason: 'hardwareback', off: 'disableHardwareBackClose' },
    { name: 'from the backdrop', ask: pressBackdrop, reason: 'backdropclick', off: 'disableBackdropClose' },
  ])('$name reaches the owner once, after the way out, unless switched off', async ({ ask, reason, off }) => {
    const onClose = jest.fn();
    await draw({ onClose });
    await passTime(200);
    await ask();
    await ask();
    await passTime(50);
    expect(onClose).not.toHaveBeenCalled();
    await passTime(100);
    expect(onClose.mock.calls).toEqual([[reason]]);

    const onCloseOff = jest.fn();
    await draw({ onClose: onCloseOff, [off]: true });
    await ask();
    await passTime(500);
    expect(onCloseOff).not.toHaveBeenCalled();
  });

  it('is none when what opened the dialog is pressed twice', async () => {
    const onClose = jest.fn();
    await draw({ onClose });
    await pressBackdrop();
    await passTime(500);
    expect(onClose).not.toHaveBeenCalled();
  });

  it('that the owner turns down leaves the dialog as it was', async () => {
    const onClose = jest.fn();
    await draw({ onClose });
    await pressBack();
    await passTime(500);
    await pressBack();
    await passTime(500);
    expect(onClose).toHaveBeenCalledTimes(2);
  });
});

const coupons = Promise.withResolvers<string>();
const Coupons = () => <Text>{use(coupons.promise)}</Text>;

it('opens before its content has its data, and can be closed meanwhile', async () => {
  const onClose = jest.fn();
  await draw({ animate: false, onClose, children: <Coupons /> });
  await pressBack();
  expect(onClose).toHaveBeenCalled();
  await act(async () => coupons.resolve('20% off'));
  expect(screen.getByText('20% off')).toBeOnTheScreen();
});

function CartScreen() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>Open</Button>
      <Dialog open={open}>
        <Button onPress={() => setOpen(false)}>Done</Button>
      </Dialog>
    </>
  );
}

it('goes at once when its owner closes it, and frees the screen behind', async () => {
  const user = userEvent.setup();
  await renderWithTheme(<CartScreen />);
  await user.press(screen.getByRole('button', { name: 'Open' }));
  expect(screen.queryByRole('button', { name: 'Open' })).not.toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Done' }));
  expect(screen.queryByRole('dialog')).not.toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Open' })).toBeOnTheScreen();
});

it('leaves the back key to the screen when it only stands on it', async () => {
  const leaveScreen = jest.fn();
  await renderWithTheme(
    <>
      <Dialog open onClose={leaveScreen}>
        <Text>The screen, which hears the key next</Text>
      </Dialog>
      <Dialog open usePortal={false} showBackdrop={false} disableHardwareBackClose onClose={jest.fn()}>
        <Text>Total ₹120</Text>
      </Dialog>
    </>,
  );
  await pressBack();
  await passTime(200);
  expect(leaveScreen).toHaveBeenCalledWith('hardwareback');
});
