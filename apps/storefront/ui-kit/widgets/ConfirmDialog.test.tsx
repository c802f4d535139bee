import { passTime } from '@storefront/design/testing/passTime';
import { pressBack } from '@storefront/design/testing/pressBack';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { ConfirmDialog } from './ConfirmDialog';

jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

it('asks, and sends the answer once', async () => {
  const onClose = jest.fn();
  const onPressContinue = jest.fn();
  const dialog = (loading: boolean) => <ConfirmDialog {...{ onClose, onPressContinue, loading }} />;
  await renderWithTheme(dialog(false));
  expect(screen.getByText('No, continue')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Yes, Cancel'));

  await screen.rerender(dialog(true));
  expect(screen.queryByText('Yes, Cancel')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Loading'));
  expect(onPressContinue).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByTestId('dialog-backdrop', { includeHiddenElements: true }));
  await pressBack();
  await passTime(500);
  expect(onClose.mock.calls).toEqual([['hardwareback']]);
});
