import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { useSettledScroll as useOnPhone } from './useSettledScroll';
import { useSettledScroll as useInBrowser } from './useSettledScroll.web';

jest.useFakeTimers();

type Props = { useSettled: typeof useOnPhone; onSettle: (x: number) => void };

const List = ({ useSettled, onSettle }: Props) => (
  <ScrollView testID="list" {...useSettled(({ contentOffset }) => onSettle(contentOffset.x))} />
);

// One swipe, with the events of each platform. In a browser they may pause with the finger.
it.each([
  {
    name: 'phone',
    useSettled: useOnPhone,
    swipe: ['scroll 40', 'scrollEndDrag 90', 'momentumScrollBegin 90', 'scroll 200', 'momentumScrollEnd 300'],
  },
  {
    name: 'browser',
    useSettled: useInBrowser,
    swipe: ['scroll 40', 'scroll 90', 'scroll 200', 'scroll 300'],
  },
])('tells once where a swipe came to rest on a $name', async ({ useSettled, swipe }) => {
  const onSettle = jest.fn();
  await render(<List useSettled={useSettled} onSettle={onSettle} />);

  for (const step of swipe) {
    const [event = '', x] = step.split(' ');
    await fireEvent(screen.getByTestId('list'), event, { nativeEvent: { contentOffset: { x: Number(x) } } });
    await act(async () => jest.advanceTimersByTime(100));
  }
  await act(async () => jest.advanceTimersByTime(100));
  expect(onSettle.mock.calls).toEqual([[300]]);
});
