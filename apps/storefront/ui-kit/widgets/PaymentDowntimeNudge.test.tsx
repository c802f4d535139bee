import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { PaymentDowntimeNudge } from './PaymentDowntimeNudge';

jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

it('shakes its notice, once, in place of paying', async () => {
  const pay = jest.fn();
  const button = <Text onPress={pay}>Pay</Text>;
  await renderWithTheme(<PaymentDowntimeNudge showNudge>{button}</PaymentDowntimeNudge>);
  const notice = screen.getByText(/^Due to low success rates/);
  const shift = () => StyleSheet.flatten(notice.parent?.parent?.props.style).transform[0].translateX;

  await fireEvent.press(screen.getByRole('button'));
  await passTime(100);
  await passTime(200);
  expect(shift()).not.toBe(0);
  await passTime(600);
  expect(shift()).toBe(0);
  await passTime(300);
  expect(shift()).toBe(0);

  await fireEvent.press(screen.getByText('Pay', { includeHiddenElements: true }));
  expect(pay).not.toHaveBeenCalled();
  await screen.rerender(<PaymentDowntimeNudge showNudge={false}>{button}</PaymentDowntimeNudge>);
  await fireEvent.press(screen.getByText('Pay'));
  expect(pay).toHaveBeenCalledTimes(1);
});
