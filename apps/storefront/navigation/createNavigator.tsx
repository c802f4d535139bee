import { createStack } from '@platform/createStack';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';
import { type ComponentType, type ReactElement, useCallback } from 'react';
import { type FramedScreen, ScreenFrame, useHoldsScreens } from './ScreenFrame';
import { withScreenIds } from './screenIds';

type StackRouter = Router<NavigationState, NavigationAction>;
type ChangeRouter = (router: StackRouter) => Partial<StackRouter>;
type Given = {
  screenLayout?: (screen: never) => ReactElement;
  UNSTABLE_router?: ChangeRouter;
};

/** Creates every stack of the storefront, with a `ScreenFrame` around each screen. */
export function createNavigator<Routes extends ParamListBase>() {
  const stack = createStack<Routes>();
  return { ...stack, Navigator: withFrames(stack.Navigator, withScreenIds) };
}

/** Creates every tab navigator in the same way. */
export function createTabNavigator<Routes extends ParamListBase>() {
  const tabs = createBottomTabNavigator<Routes>();
  return { ...tabs, Navigator: withFrames(tabs.Navigator) };
}

function withFrames<Navigator>(Navigator: Navigator, identify = (router: StackRouter) => router): Navigator {
  const Unframed = Navigator as ComponentType<Given>;

  function FramedNavigator({ screenLayout, UNSTABLE_router: change, ...rest }: Given) {
    useHoldsScreens();
    const frame = useCallback(
      (screen: FramedScreen) => (
        <ScreenFrame {...screen}>{screenLayout?.(screen as never) ?? screen.children}</ScreenFrame>
      ),
      [screenLayout],
    );
    const route: ChangeRouter = original => {
      const router = identify(original);
      return { ...router, ...change?.(router) };
    };
    return <Unframed {...rest} screenLayout={frame} UNSTABLE_router={route} />;
  }
  return FramedNavigator as Navigator;
}
