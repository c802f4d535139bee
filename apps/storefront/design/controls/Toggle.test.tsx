import { fireEvent, screen } from '@testing-library/react-native';
import { passTime } from '../testing/passTime';
import { renderWithTheme } from '../testing/renderWithTheme';
import { Toggle } from './Toggle';

// The native driver's stand-in ends every animation at once.
jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

it('reports the new state once, when the thumb has arrived', async () => {
  const onChange = jest.fn();
  const { unmount } = await renderWithTheme(<Toggle onChange={onChange} aria-label="Offers" />);
  const toggle = screen.getByRole('switch', { name: 'Offers' });
  await fireEvent.press(toggle);
  await fireEvent.press(toggle);
  expect(onChange).not.toHaveBeenCalled();
  await passTime(150);
  expect(onChange.mock.calls).toEqual([[true]]);

  await fireEvent.press(toggle);
  await unmount();
  await passTime(150);
  expect(onChange).toHaveBeenCalledTimes(1);
});
