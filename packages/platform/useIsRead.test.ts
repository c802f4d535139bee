import { act, renderHook } from '@testing-library/react-native';
import { useCovers } from './covers';

const { useIsRead } = jest.requireActual<typeof import('./useIsRead')>('./useIsRead');

beforeAll(() => jest.useFakeTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('takes a second to read a button that has come, changed, or been uncovered', async () => {
  const cover = await renderHook(useCovers, { initialProps: false });
  const button = await renderHook(useIsRead, { initialProps: 'Select address' });
  const changes = [
    () => {},
    () => button.rerender('Buy now for free'),
    async () => {
      await cover.rerender(true);
      await pass(5000);
      await cover.rerender(false);
    },
  ];

  for (const change of changes) {
    await change();
    await pass(900);
    expect(button.result.current()).toBe(false);
    await pass(200);
    expect(button.result.current()).toBe(true);
  }
});
