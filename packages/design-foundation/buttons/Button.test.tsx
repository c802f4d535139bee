import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByRole('button'));
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

describe('Button', () => {
  it('drops presses that follow an accepted one too soon', async () => {
    const onPress = jest.fn();
    await render(<Button onPress={onPress}>Pay</Button>);
    await press();
    await pass(499);
    await press();
    expect(onPress).toHaveBeenCalledTimes(1);
    await pass(1);
    await press();
    expect(onPress).toHaveBeenCalledTimes(2);
  });

  it('takes no press while disabled', async () => {
    const onPress = jest.fn();
    await render(
      <Button isDisabled onPress={onPress}>
        Pay
      </Button>,
    );
    await press();
    expect(onPress).not.toHaveBeenCalled();
  });

  describe('that presses itself', () => {
    const onPress = jest.fn();
    const button = (
      <Button variant="primaryWithDelayedLoading" onPress={onPress}>
        Continue
      </Button>
    );
    beforeEach(() => onPress.mockClear());

    it('does so once its bar is full, and once only', async () => {
      await render(button);
      await pass(1500);
      expect(onPress).not.toHaveBeenCalled();
      await pass(5000);
      expect(onPress).toHaveBeenCalledTimes(1);
    });

    it('leaves it to a faster finger', async () => {
      await render(button);
      await pass(800);
      await press();
      await pass(5000);
      expect(onPress).toHaveBeenCalledTimes(1);
    });

    it('does nothing after it is gone', async () => {
      const { unmount } = await render(button);
      await unmount();
      await pass(5000);
      expect(onPress).not.toHaveBeenCalled();
    });
  });
});
