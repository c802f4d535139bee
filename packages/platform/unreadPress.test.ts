import { act, renderHook } from '@testing-library/react-native';
import { takePress, useCovers } from './unreadPress';

type Place = [x: number, y: number];
const BUTTON: Place = [195, 800];
const BACK_ARROW: Place = [24, 60];

beforeAll(() => jest.useFakeTimers());

const cases: { name: string; first: Place; second?: Place; comes?: number; after: number; takes: boolean }[] =
  [
    { name: 'refuses the second of two quick presses', first: BUTTON, after: 1000, takes: false },
    {
      name: 'refuses it beneath a page that came late',
      first: BUTTON,
      comes: 1000,
      after: 2000,
      takes: false,
    },
    { name: 'refuses one a little beside', first: BUTTON, second: [210, 780], after: 500, takes: false },
    { name: 'takes one elsewhere', first: BUTTON, second: [195, 700], after: 500, takes: true },
    { name: 'takes one after a look', first: BUTTON, after: 1600, takes: true },
    { name: 'takes one back arrow after the other', first: BACK_ARROW, after: 500, takes: true },
    { name: 'takes one on what came by itself', first: BUTTON, comes: 3000, after: 3300, takes: true },
  ];

it.each(cases)('$name', async ({ first, second = first, comes = 200, after, takes }) => {
  const { rerender } = await renderHook(useCovers, { initialProps: false });
  for (const isCovering of [true, false]) {
    expect(takePress(...first)).toBe(true);
    await act(() => jest.advanceTimersByTime(comes));
    await rerender(isCovering);
    await act(() => jest.advanceTimersByTime(after - comes));
    expect(takePress(...second)).toBe(takes);
    await act(() => jest.advanceTimersByTime(5000));
  }
});

it('slows nothing down that stays where it is, also on a page that has just come', async () => {
  takePress(100, 300);
  await renderHook(() => useCovers());
  const presses = Array.from({ length: 4 }, () => {
    jest.advanceTimersByTime(120);
    return takePress(...BUTTON);
  });
  expect(presses).not.toContain(false);
});
