import { focusManager } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { AppState, Text } from 'react-native';
import { DataCacheProvider } from './DataCacheProvider';
import { writeData } from './dataCache';
import { defineEndpoint } from './defineEndpoint';
import { useCachedData } from './useCachedData';
import { useData } from './useData';

const Help = defineEndpoint({ name: 'Help', key: () => 'help', fetch: async () => ({ title: 'Help' }) });

let price = 0;
const Price = defineEndpoint({ name: 'Price', fetch: async () => ({ text: `₹${++price}` }) });

function Amount() {
  return <Text>{useData(Price()).text}</Text>;
}

function Title() {
  return <Text>{useCachedData(Help())?.title ?? 'none'}</Text>;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['what the host gives', { help: { title: 'Seeded' }, odd: null }, 'Seeded'],
  ['nothing', undefined, 'none'],
  ['a text', 'help', 'none'],
  ['a text for a result', { help: 'Seeded' }, 'none'],
])('opens with %s, and with nothing from an earlier opening', async (_, initialState, title) => {
  writeData(Help(), { title: 'Of another shopper' });
  await render(<Title />, {
    wrapper: ({ children }) => <DataCacheProvider initialState={initialState}>{children}</DataCacheProvider>,
  });
  expect(screen.getByText(title)).toBeTruthy();
  await screen.unmount();
});

it('asks again for what is shown when the shopper returns after long, and not after a short while', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<Amount />, {
    wrapper: ({ children }) => (
      <DataCacheProvider>
        <Suspense>{children}</Suspense>
      </DataCacheProvider>
    ),
  });
  const tell = listen.mock.calls[0]?.[1];
  const leaveFor = (minutes: number) =>
    act(async () => {
      tell?.('inactive');
      tell?.('background');
      await jest.advanceTimersByTimeAsync(minutes * 60_000);
      tell?.('active');
    });

  await leaveFor(10);
  await leaveFor(25);
  expect(screen.getByText('₹1')).toBeTruthy();
  await leaveFor(600);
  expect(screen.getByText('₹2')).toBeTruthy();
  await screen.unmount();
});

it('begins in front, though the last opening ended in the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<DataCacheProvider>{null}</DataCacheProvider>);
  await act(async () => listen.mock.lastCall?.[1]('background'));
  await screen.unmount();
  expect(focusManager.isFocused()).toBe(false);
  await render(<DataCacheProvider>{null}</DataCacheProvider>);
  expect(focusManager.isFocused()).toBe(true);
});
