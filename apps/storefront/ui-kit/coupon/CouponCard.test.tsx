import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { screen, userEvent } from '@testing-library/react-native';
import { CouponCard } from './CouponCard';

jest.useFakeTimers();

const textContent = { title: '20% off', description: '-' };

it('tells that it is shown once it has loaded', async () => {
  const onMount = jest.fn();
  await renderWithTheme(<CouponCard options={{ loading: true, onMount }} textContent={textContent} />);
  expect(onMount).not.toHaveBeenCalled();
  await screen.rerender(<CouponCard options={{ loading: false, onMount }} textContent={textContent} />);
  await screen.rerender(<CouponCard options={{ onMount }} textContent={textContent} />);
  expect(screen.getByText('20% off')).toBeOnTheScreen();
  expect(onMount).toHaveBeenCalledTimes(1);
});

it('offers to apply only what can be applied', async () => {
  const onActivate = jest.fn();
  await renderWithTheme(<CouponCard options={{}} textContent={textContent} activateCoupon={{}} />);
  expect(screen.queryByText('Apply Coupon')).toBeNull();
  await screen.rerender(
    <CouponCard options={{}} textContent={textContent} activateCoupon={{ onActivate }} />,
  );
  await userEvent.setup().press(screen.getByText('Apply Coupon'));
  expect(onActivate).toHaveBeenCalledTimes(1);
});

it('lets its manager hide and share it, unless that is disabled', async () => {
  const onToggle = jest.fn();
  const onShare = jest.fn();
  const draw = (isActive: boolean, isDisabled = false) => (
    <CouponCard options={{ isActive }} footer={{ onToggle, onShare, isDisabled, segmentInfo: 'New only.' }} />
  );
  const press = async (element: ReturnType<typeof screen.getByText>) => {
    await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(element);
    await passTime(200);
  };
  await renderWithTheme(draw(true));
  expect(screen.getByText('Visible on your kivo store. New only.')).toBeOnTheScreen();
  await press(screen.getByRole('switch'));
  await press(screen.getByText('Share'));
  expect(onToggle.mock.calls).toEqual([[false]]);
  expect(onShare).toHaveBeenCalledTimes(1);

  await screen.rerender(draw(true, true));
  await press(screen.getByRole('switch'));
  await press(screen.getByText('Share'));
  expect([onToggle, onShare].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  await screen.rerender(draw(false));
  expect(screen.queryByText('Share')).toBeNull();
});
