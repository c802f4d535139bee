import {
  CommonActions,
  NavigationContainer,
  type StackNavigationState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { useStorePageTitle } from '@storefront/features/store/useStorePageTitle';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { recordAppLoadTime, startCustomEvent, TREVIK_EVENTS } from '@storefront/shell/performance';
import { useBackListener } from '@storefront/ui-kit/hooks/useBackListener';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { CommonRoutes } from '../CommonRoutes';
import { createNavigator } from '../createNavigator';
import { StoreDialogs } from '../Dialogs';
import { storeRouteLinking } from '../links/storeRouteLinking';
import { StoreNavigatorId } from '../navigatorIds';
import { analyticsScreen, reportScreen } from '../reportScreen';
import type { StoreRoutes } from '../routes';
import { SCREENS } from '../screens';
import { useDorivNavigation, useDorivNavigationBack } from '../useDorivNavigation';
import { useNavigationTheme } from '../useNavigationTheme';
import { type ScreenOptions, useScreenOptions } from '../useScreenOptions';
import { InnerContainer } from './InnerContainer';
import { StoreBackContext } from './StoreBackContext';
import { isCartOpenedOnScreen, withWayBackFromCart } from './withWayBackFromCart';

type Props = {
  /** Called when the store's navigation is ready. */
  onReady?: () => void;
  /**
   * Separates the store's navigation from the root stack and its links; off only where the store is the whole
   * page.
   */
  independent?: boolean;
  initialPath?: string;
  children?: ReactNode;
};

const Stack = createNavigator<StoreRoutes>();
const WITH_HEADER: ScreenOptions = { headerShown: true };
const WITHOUT_HEADER: ScreenOptions = { headerShown: false };
const WAY_BACK = withWayBackFromCart<StackNavigationState<StoreRoutes>>();

/** Until a store's tabs stand, which a quick press doesn't wait for, only their own route is known. */
function tabOrScreen(route?: { name: string; params?: object }) {
  if (route && route.name !== 'Home') return route.name;
  return (route?.params as StoreRoutes['Home'])?.screen ?? 'Shop';
}

/** "ProfileSettings" becomes "Profile Settings". */
const inWords = (name = '') => name.replace(/([a-z])([A-Z])/g, '$1 $2');

/** The navigation of one open store. */
export function StoreNavigationRoutes({ onReady, independent = false, initialPath, children }: Props) {
  const container = useNavigationContainerRef<StoreRoutes>();
  const [screen, setScreen] = useState<string>();
  const signedIn = useSignedIn();
  const theme = useNavigationTheme();
  const showNavbar = useIsNavbarVisible();
  const screenOptions = useScreenOptions(showNavbar ? WITHOUT_HEADER : WITH_HEADER);
  const pageTitle = useStorePageTitle();
  const root = useDorivNavigation();
  const [, leaveStore] = useDorivNavigationBack();
  const hasSeenFront = useRef(false);

  const linking = useMemo(() => storeRouteLinking(initialPath), [initialPath]);
  const initialState = useMemo(
    () => (initialPath ? linking.getStateFromPath(initialPath, linking.config) : undefined),
    [linking, initialPath],
  );

  const takeScreen = useCallback(() => {
    const route = container.getCurrentRoute();
    setScreen(route?.name);
    if (route?.name === 'Shop') hasSeenFront.current = true;
    return route;
  }, [container]);

  const becomeReady = () => {
    Analytics.updateScreenNameOnly(analyticsScreen(takeScreen()?.name));
    onReady?.();
    recordAppLoadTime(TREVIK_EVENTS.LOAD_TIME.APP);
    startCustomEvent(TREVIK_EVENTS.LOAD_TIME.STORE_FRONT);
  };

  const goBack = useCallback(() => {
    const stack = container.getRootState();
    const name = tabOrScreen(takeScreen());
    // A shopper who opened only the cart, as from a product above the home, returns there.
    const isEntry = name === 'Shop' || (name === 'Cart' && !hasSeenFront.current && root?.canGoBack());
    if (isEntry) leaveStore();
    // Goes back in the stack, as the tabs would lead to the store's front.
    else if (stack && isCartOpenedOnScreen(stack))
      container.dispatch({ ...CommonActions.goBack(), target: stack.key });
    else if (container.canGoBack()) container.goBack();
    else container.reset({ index: 0, routes: [{ name: 'Home' }] });
    return true;
  }, [container, takeScreen, root, leaveStore]);
  useBackListener(goBack);

  const Container = independent ? InnerContainer : NavigationContainer;
  return (
    <Container
      ref={container}
      linking={independent ? undefined : linking}
      initialState={initialState}
      theme={theme}
      documentTitle={{ formatter: (options, route) => pageTitle(options?.title || inWords(route?.name)) }}
      onReady={becomeReady}
      onStateChange={() => reportScreen(takeScreen())}
    >
      <StoreBackContext value={goBack}>
        <StoreDialogs />
        {children}
        <Stack.Navigator id={StoreNavigatorId} screenOptions={screenOptions} UNSTABLE_router={WAY_BACK}>
          <Stack.Group>
            <Stack.Screen
              name="Home"
              component={SCREENS.Home}
              options={{ headerShown: false }}
              initialParams={{ path: initialPath }}
            />
            <Stack.Screen
              name="StoreCatalogSearch"
              component={SCREENS.StoreCatalogSearch}
              options={{ title: 'Search' }}
            />
            <Stack.Screen
              name="UpdateAddress"
              component={SCREENS.UpdateAddress}
              options={{ presentation: 'fullScreenModal', animation: 'slide_from_bottom' }}
            />
          </Stack.Group>
          {CommonRoutes({ Stack, showNavbar, signedIn, context: screen })}
        </Stack.Navigator>
      </StoreBackContext>
    </Container>
  );
}
