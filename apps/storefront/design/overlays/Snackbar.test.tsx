import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { passTime } from '../testing/passTime';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Snackbar } from './Snackbar';

// The native driver's stand-in ends every animation at once.
jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

const onSnackBarDismiss = jest.fn();
const bar = (props: Partial<ComponentProps<typeof Snackbar>> = {}) => (
  <Snackbar isActive onSnackBarDismiss={onSnackBarDismiss} {...props}>
    Saved
  </Snackbar>
);
const message = () => screen.queryByText('Saved');

beforeEach(() => onSnackBarDismiss.mockClear());

it('comes each time it is activated, stays four seconds, and tells its owner', async () => {
  const { rerender } = await renderWithTheme(bar());
  await passTime(4300);
  expect(message()).toBeOnTheScreen();
  await passTime(400);
  expect(message()).not.toBeOnTheScreen();
  expect(onSnackBarDismiss).toHaveBeenCalledTimes(1);

  await rerender(bar({ isActive: false }));
  await rerender(bar());
  expect(message()).toBeOnTheScreen();
});

it('goes at once, without a word, when its owner takes it away', async () => {
  const { rerender } = await renderWithTheme(bar());
  await passTime(4450);
  await rerender(bar({ isActive: false }));
  expect(message()).not.toBeOnTheScreen();
  await passTime(10_000);
  expect(onSnackBarDismiss).not.toHaveBeenCalled();
});

it('stays for good without auto-dismiss', async () => {
  await renderWithTheme(bar({ isAutoDismiss: false }));
  await passTime(60_000);
  expect(message()).toBeOnTheScreen();
});
