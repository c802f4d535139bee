import { Counter } from '@storefront/shell/Counter';
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppNudgeContextProvider } from './AppNudgeContext';
import { useShowTimeBasedTooltip } from './useShowTimeBasedTooltip';

type Options = Partial<Parameters<typeof useShowTimeBasedTooltip>[0]>;

let key = '';
let test = 0;
beforeEach(() => {
  jest.useFakeTimers();
  key = `tip-${test++}`;
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

async function tooltip(options: Options = {}, wrapper?: typeof AppNudgeContextProvider) {
  const { result, unmount } = await renderHook(
    () => useShowTimeBasedTooltip({ key, value: true, startTime: 1000, dismissAfter: 3000, ...options }),
    { wrapper: wrapper as ComponentProps<typeof AppNudgeContextProvider>['children'] as never },
  );
  return {
    isShown: () => result.current.isTooltipVisible,
    mount: () => act(async () => void result.current.onMountTooltip()),
    dismiss: () => act(async () => result.current.onDismissTooltip()),
    unmount,
  };
}

it('shows after a while, for a while, and counts once', async () => {
  const tip = await tooltip({ sessionDisplayCount: 1 }, AppNudgeContextProvider);
  await tip.mount();
  await pass(999);
  expect(tip.isShown()).toBe(false);
  await pass(1);
  expect(tip.isShown()).toBe(true);
  await pass(3000);
  expect(tip.isShown()).toBe(false);

  await tip.mount();
  await pass(1000);
  expect(tip.isShown()).toBe(false);
  expect(Counter.getInstance().get(key)).toBe(1);
});

it('a second call leaves the first one’s end', async () => {
  const tip = await tooltip({}, AppNudgeContextProvider);
  await tip.mount();
  await pass(500);
  await tip.mount();
  await pass(3499);
  expect(tip.isShown()).toBe(true);
  await pass(1);
  expect(tip.isShown()).toBe(false);
});

it('is cancelled while it waits', async () => {
  const tip = await tooltip();
  await tip.mount();
  await tip.dismiss();
  await pass(1000);
  expect(tip.isShown()).toBe(false);
  expect(Counter.getInstance().get(key)).toBe(0);
});

it.each([
  { name: 'its value is off', options: { value: false }, seen: 0 },
  { name: 'it was seen often enough', options: { lifetimeDisplayCount: 2 }, seen: 2 },
])('doesn’t show when $name', async ({ options, seen }) => {
  Counter.getInstance().set(key, seen);
  const tip = await tooltip(options);
  await tip.mount();
  await pass(1000);
  expect(tip.isShown()).toBe(false);
  expect(Counter.getInstance().get(key)).toBe(seen);
});

it('without a delay shows at once, and stays', async () => {
  const tip = await tooltip({ startTime: 0 });
  await tip.mount();
  await pass(60_000);
  expect(tip.isShown()).toBe(true);
});
