import { type InitialState, NavigationContainer, type StackNavigationState } from '@react-navigation/native';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { useBackListener } from '@storefront/ui-kit/hooks/useBackListener';
import { useEffect, useMemo } from 'react';
import { CommonRoutes } from './CommonRoutes';
import { createNavigator } from './createNavigator';
import { RootDialogs } from './Dialogs';
import { DorivRoutes } from './DorivRoutes';
import { fetchScreensAhead } from './fetchScreensAhead';
import { dorivRouteLinking } from './links/dorivRouteLinking';
import { APP_LOAD_EVENT_NAME } from './loadEvents';
import { DorivNavigatorId } from './navigatorIds';
import { reportScreen } from './reportScreen';
import { goBackAtRoot, rootContainer, useRootContainer } from './rootContainer';
import type { RootRoutes } from './routes';
import { useNavigationTheme } from './useNavigationTheme';
import { type ScreenOptions, useScreenOptions } from './useScreenOptions';
import { withOneHome } from './withOneHome';

type Props = {
  /** The link that the host opened the storefront with. */
  initialUrl?: string;
  /** The state in which the storefront opens, instead of the link's. */
  initialState?: InitialState;
};

const Stack = createNavigator<RootRoutes>();
const SCREEN_OPTIONS: ScreenOptions = { headerShown: true, animationTypeForReplace: 'push' };
const ONE_HOME = withOneHome<StackNavigationState<RootRoutes>>('DorivHome');

/** The root of all navigation in the storefront. */
export function NavigationRoutes({ initialUrl, initialState }: Props) {
  const theme = useNavigationTheme();
  const screenOptions = useScreenOptions(SCREEN_OPTIONS);
  const signedIn = useSignedIn();
  const container = useRootContainer();
  const linking = useMemo(
    () => dorivRouteLinking(initialUrl, () => rootContainer.current === container),
    [initialUrl, container],
  );

  const reportRoute = () => reportScreen(container.getCurrentRoute());

  const becomeReady = () => {
    const host = BrenzoRNModule.getInstance();
    host.hideSplashScreen();
    host.stopInitialLoadTrace(`${APP_LOAD_EVENT_NAME}_${container.getCurrentRoute()?.name}`);
    reportRoute();
  };

  useBackListener(goBackAtRoot);
  useEffect(fetchScreensAhead, []);

  return (
    <NavigationContainer
      ref={container}
      linking={linking}
      initialState={initialState}
      theme={theme}
      onReady={becomeReady}
      onStateChange={reportRoute}
    >
      <RootDialogs />
      <Stack.Navigator
        id={DorivNavigatorId}
        initialRouteName="DorivHome"
        screenOptions={screenOptions}
        UNSTABLE_router={ONE_HOME}
      >
        {DorivRoutes({ Stack })}
        {CommonRoutes({ Stack, signedIn })}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
