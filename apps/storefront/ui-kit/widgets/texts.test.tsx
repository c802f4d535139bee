import { NavigationContext } from '@react-navigation/native';
import { passTime } from '@storefront/design/testing/passTime';
import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ParsedText } from './ParsedText';
import { PressableChip } from './PressableChip';
import { ReadMoreText, TEST_IDS } from './ReadMoreText';
import { VerticalTextSlider } from './VerticalTextSlider';

jest.mock('@platform/nativeDriver', () => ({ NATIVE_DRIVER: false }));
jest.useFakeTimers();

const shown = () => screen.getAllByText(/./).map(({ props }) => props.children);

describe('VerticalTextSlider', () => {
  const listeners: Record<string, () => void> = {};
  const navigation = {
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => {};
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  const draw = (texts: string[]) => (
    <NavigationContext value={navigation}>
      <VerticalTextSlider texts={texts} height={48} slideDelay={2000} />
    </NavigationContext>
  );
  const turn = async () => {
    await passTime(2000);
    await passTime(100);
    await passTime(600);
  };

  it('shows its texts in turn, and the first for good once its screen was left', async () => {
    await renderWithTheme(draw(['a', 'b', 'c']));
    const seen = [shown()];
    for (let count = 0; count < 3; count++) {
      await turn();
      seen.push(shown());
    }
    expect(seen.map(texts => texts.join(''))).toEqual(['ab', 'bc', 'ca', 'ab']);

    await turn();
    await act(async () => listeners.blur?.());
    expect(shown()).toEqual(['a', 'b']);
    await act(async () => listeners.focus?.());
    await turn();
    expect(shown()).toEqual(['a', 'b']);
  });

  it('starts over without moving when its texts change', async () => {
    await renderWithTheme(draw(['a', 'b']));
    await turn();
    await screen.rerender(draw(['a', 'b']));
    expect(shown()).toEqual(['b', 'a']);
    await screen.rerender(draw(['c', 'd']));
    await turn();
    expect(shown()).toEqual(['c', 'd']);
  });
});

it('ReadMoreText opens and closes a long text', async () => {
  const handleToggle = jest.fn();
  const text = `${'x'.repeat(99)}🎁 for you`;
  await renderWithTheme(<ReadMoreText text={text} maxLengthCount={100} handleToggle={handleToggle} />);
  const content = () => screen.getByTestId(TEST_IDS.CONTENT_ID).props.children;
  // The hundredth character would be half an emoji.
  expect(content()).toBe('x'.repeat(99));
  expect(screen.getByTestId(TEST_IDS.EXPANDED)).toHaveTextContent('...');

  await fireEvent.press(screen.getByText('read more'));
  expect(content()).toBe(text);
  await fireEvent.press(screen.getByText('show less'));
  expect(handleToggle.mock.calls).toEqual([[true], [false]]);

  await screen.rerender(<ReadMoreText text={'x'.repeat(100)} maxLengthCount={100} />);
  expect(screen.queryByText('read more')).toBeNull();
});

it.each([
  ['12345678', '12345678'],
  ['1234567890', '12345678...'],
])('PressableChip shows %s as %s', async (title, label) => {
  await renderWithTheme(<PressableChip title={title} titleLimit={8} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

it('ParsedText tells which piece was pressed', async () => {
  const onPress = jest.fn();
  await renderWithTheme(
    <ParsedText parse={[{ type: 'phone', onPress }]}>Call 9845012345 before six</ParsedText>,
  );
  await fireEvent.press(screen.getByText('9845012345'));
  expect(onPress.mock.calls).toEqual([['9845012345']]);
});
