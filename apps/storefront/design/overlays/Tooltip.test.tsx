import { screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Portal } from '../Portal';
import { passTime } from '../testing/passTime';
import { pressBack } from '../testing/pressBack';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Snackbar } from './Snackbar';
import { Tooltip } from './Tooltip';

jest.useFakeTimers();

const onOpen = jest.fn();
const onClose = jest.fn();
const draw = (props: Partial<ComponentProps<typeof Tooltip>>, onPress?: () => void) =>
  renderWithTheme(
    <Tooltip message="₹40 for the first 3 km" onOpen={onOpen} onClose={onClose} {...props}>
      <Text onPress={onPress}>Delivery fee</Text>
    </Tooltip>,
  );
const tapChild = () => userEvent.setup().press(screen.getByText('Delivery fee'));
const tip = () => screen.queryByText('₹40 for the first 3 km');

beforeEach(() => jest.clearAllMocks());

it.each([
  { name: 'a second tap', close: tapChild },
  { name: 'the back key', close: pressBack },
  { name: 'the end of its time', close: () => passTime(3000) },
])('opens on a tap and closes on $name', async ({ close }) => {
  await draw({ triggerMode: 'TAP', showDuration: 3000 });
  expect(tip()).not.toBeOnTheScreen();
  await tapChild();
  expect(tip()).toBeOnTheScreen();
  expect(onOpen).toHaveBeenCalledTimes(1);

  await close();
  expect(tip()).not.toBeOnTheScreen();
  await passTime(10_000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('keeps the press of a child that has its own', async () => {
  const onPress = jest.fn();
  await draw({ triggerMode: 'TAP' }, onPress);
  await tapChild();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(tip()).toBeOnTheScreen();
});

it('leaves a hint to its owner', async () => {
  await draw({ visible: true });
  await pressBack();
  await passTime(60_000);
  expect(tip()).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
});

it('gives way to a snackbar, unless the shopper has asked for it', async () => {
  await renderWithTheme(
    <>
      <Snackbar isActive>Your cart was removed</Snackbar>
      <Tooltip visible message="You can go back from here">
        <Text>Home</Text>
      </Tooltip>
      <Tooltip triggerMode="TAP" message="₹40 for the first 3 km">
        <Text>Delivery fee</Text>
      </Tooltip>
    </>,
  );
  expect(screen.queryByText('You can go back from here')).not.toBeOnTheScreen();
  await tapChild();
  expect(tip()).toBeOnTheScreen();
  await passTime(10_000);
  expect(screen.getByText('You can go back from here')).toBeOnTheScreen();
});

it('stays away while a modal overlay lies over its child, not over the overlay’s own', async () => {
  await renderWithTheme(
    <>
      <Tooltip visible message="below">
        <Text>Child</Text>
      </Tooltip>
      <Portal isModal>
        <Tooltip visible message="above">
          <Text>Child</Text>
        </Tooltip>
      </Portal>
    </>,
  );
  expect(screen.queryByText('below')).toBeNull();
  expect(screen.getByText('above')).toBeOnTheScreen();
});
