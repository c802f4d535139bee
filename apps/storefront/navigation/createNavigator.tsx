import { createStack } from '@platform/createStack';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { type ComponentType, type ReactElement, useCallback } from 'react';
import { type FramedScreen, ScreenFrame, useHoldsScreens } from './ScreenFrame';

type Layout = { screenLayout?: (screen: never) => ReactElement };

/** Every stack of the storefront is made here; each of its screens stands in a `ScreenFrame`. */
export function createNavigator<Routes extends ParamListBase>() {
  const stack = createStack<Routes>();
  return { ...stack, Navigator: withFrames(stack.Navigator) };
}

/** The same for tabs. */
export function createTabNavigator<Routes extends ParamListBase>() {
  const tabs = createBottomTabNavigator<Routes>();
  return { ...tabs, Navigator: withFrames(tabs.Navigator) };
}

function withFrames<Navigator>(Navigator: Navigator): Navigator {
  const Unframed = Navigator as ComponentType<Layout>;

  function FramedNavigator({ screenLayout, ...rest }: Layout) {
    useHoldsScreens();
    const frame = useCallback(
      (screen: FramedScreen) => (
        <ScreenFrame {...screen}>{screenLayout?.(screen as never) ?? screen.children}</ScreenFrame>
      ),
      [screenLayout],
    );
    return <Unframed {...rest} screenLayout={frame} />;
  }
  return FramedNavigator as Navigator;
}
