import { OuterScreenContext } from '@platform/useIsInFront';
import { pressBack } from '@storefront/design/testing/pressBack';
import { renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { useBackListener } from './useBackListener';

it('asks the newest first and stops at the one that takes the press', async () => {
  const asked: string[] = [];
  let takes = true;
  const listen = (name: string, answer: () => boolean) => {
    const handler = () => {
      asked.push(name);
      return answer();
    };
    return renderHook(() => useBackListener(handler));
  };
  await listen('screen', () => true);
  const menu = await listen('menu', () => takes);

  await pressBack();
  expect(asked.splice(0)).toEqual(['menu']);
  takes = false;
  await pressBack();
  expect(asked.splice(0)).toEqual(['menu', 'screen']);
  await menu.unmount();
  await pressBack();
  expect(asked).toEqual(['screen']);
});

it('leaves the key to the screen in front', async () => {
  const handler = jest.fn(() => true);
  const draw = (isInFront: boolean) => ({
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(
        OuterScreenContext,
        { value: { isInFront: () => isInFront, follow: () => () => {} } },
        children,
      ),
  });
  await renderHook(() => useBackListener(handler), draw(false));
  await pressBack();
  expect(handler).not.toHaveBeenCalled();
  await renderHook(() => useBackListener(handler), draw(true));
  await pressBack();
  expect(handler).toHaveBeenCalledTimes(1);
});
