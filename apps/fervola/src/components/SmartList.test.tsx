import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { FlatList, Text } from 'react-native';
import { SmartList, type SmartListHandle } from './SmartList';

const ROWS = Array.from({ length: 8 }, (_, index) => ({ __typename: 'Tile', id: String(index) }));

const open = (props: Partial<ComponentProps<typeof SmartList<(typeof ROWS)[0]>>> = {}) =>
  render(
    <ThemeProvider theme={BaseTheme} colorMode="light">
      <SmartList
        dataList={ROWS}
        initialNumToRender={8}
        renderItem={({ item, viewState }) => <Text>{`${item.id} ${viewState}`}</Text>}
        {...props}
      />
    </ThemeProvider>,
  );

const list = () => screen.getByTestId('smartListView');
const scrollTo = (y: number) =>
  fireEvent.scroll(list(), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 9000 },
      layoutMeasurement: { width: 390, height: 800 },
    },
  });

describe('at its end', () => {
  const reachEnd = () => fireEvent(list(), 'endReached', { distanceFromEnd: 0 });
  async function openAt(rows: number, onEndReached: () => void) {
    await open({ onEndReached });
    await fireEvent(list(), 'layout', { nativeEvent: { layout: { height: 800 } } });
    await fireEvent(list(), 'contentSizeChange', 390, rows);
  }

  it('asks for one page for each drag', async () => {
    const onEndReached = jest.fn();
    await openAt(9000, onEndReached);
    await fireEvent(list(), 'scrollBeginDrag');
    await reachEnd();
    await reachEnd();
    expect(onEndReached).toHaveBeenCalledTimes(1);
  });

  it('waits for the first drag, and asks then, as it hears of the end only once', async () => {
    const onEndReached = jest.fn();
    await openAt(9000, onEndReached);
    await reachEnd();
    expect(onEndReached).not.toHaveBeenCalled();
    await fireEvent(list(), 'scrollBeginDrag');
    expect(onEndReached).toHaveBeenCalledTimes(1);
  });

  it('asks by itself, but once, while all rows fit on the screen', async () => {
    const onEndReached = jest.fn();
    await openAt(800, onEndReached);
    await reachEnd();
    await reachEnd();
    expect(onEndReached).toHaveBeenCalledTimes(1);
  });
});

it('tells once that a threshold is passed, in each direction', async () => {
  const onScrollThresholdReached = jest.fn();
  await open({ scrollThresholdTrigger: 90, onScrollThresholdReached });
  for (const y of [40, 91, 300, 95, 89, 20]) await scrollTo(y);
  expect(onScrollThresholdReached.mock.calls).toEqual([[true], [false]]);
});

it('leaves the same room before a row that it has to draw first', async () => {
  jest.useFakeTimers();
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  const ref = createRef<SmartListHandle>();
  await open({ ref });
  await act(() => ref.current?.scrollToIndex({ index: 7, viewOffset: 60 }));
  await act(() => jest.runOnlyPendingTimers());
  expect(scroll).toHaveBeenCalledTimes(2);
  expect(scroll).toHaveBeenLastCalledWith({ index: 7, viewOffset: 60, animated: true });
  jest.useRealTimers();
  scroll.mockRestore();
});
