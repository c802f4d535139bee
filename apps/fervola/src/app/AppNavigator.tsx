import { isNavigationReadyVariable } from '@fervola/graphql/clientState';
import { useSessionKey } from '@fervola/graphql/useSessionKey';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logScreenViewed, stopInitialLoad } from '@fervola/shell/analytics/logging';
import { toggleStatusBar } from '@fervola/shell/host/hostBridge';
import {
  getCurrentRouteName,
  getPreviousRouteName,
  getScreenFromStack,
  resetNavigationToHome,
} from '@fervola/shell/navigation';
import { navigationRef } from '@fervola/shell/navigationRef';
import { useSharedRef } from '@fervola/shell/openings';
import { useBackButton } from '@fervola/shell/useBackButton';
import { keepsLowerScreens } from '@platform/keepsLowerScreens';
import { useIsInFront, useScreen } from '@platform/useIsInFront';
import { type EventArg, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Fragment, type ReactNode, useLayoutEffect, useState } from 'react';
import { InitApp, type InitAppParams } from './InitApp';
import { getLinkingConfig } from './linkingConfig';
import { ROUTE_TABLES } from './routeTables';

type Props = Pick<InitAppParams, 'deeplinkInfo' | 'xpEnabled'>;

const Stack = createNativeStackNavigator();

const { SearchLanding, SearchExploration } = AppRoutes.SearchScreens;
const { BookedDealDetail } = AppRoutes.BookedDealScreens;
const SEARCH_SCREENS: string[] = [SearchLanding, SearchExploration];
const SCREENS_WITH_OWN_VIEW: string[] = [
  ...SEARCH_SCREENS,
  AppRoutes.DealSelection.DealSelection,
  BookedDealDetail,
];

function takeOverRoute() {
  AppGlobals.currentScreen = getCurrentRouteName() ?? '';
}

function becomeReady() {
  isNavigationReadyVariable(navigationRef.isReady());
  takeOverRoute();
  stopInitialLoad(getCurrentRouteName());
}

function followState() {
  AppGlobals.previousScreen = getPreviousRouteName() ?? '';
  takeOverRoute();
}

function logView({ data }: EventArg<'state', false, { state: NavigationState }>) {
  const screen = getScreenFromStack(data);
  if (screen && !SCREENS_WITH_OWN_VIEW.includes(screen)) logScreenViewed(screen);
}

/** Logs the press and leaves it to the listener that is asked next. */
function handleBackButton() {
  const route = getCurrentRouteName();
  if (route === BookedDealDetail) resetNavigationToHome(true);
  if (route && !SEARCH_SCREENS.includes(route)) {
    logClickEvent(EVENTS.BACK_CLICK, { screen: route });
  }
  return false;
}

/**
 * Starts the screen anew for another diner: what one has chosen, opened or asked for isn't the next one's.
 */
function OfOneDiner({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  // Before the effect of the screen's own `FvStatusBar`, as a white page of a failure has none.
  useLayoutEffect(() => {
    if (isInFront) toggleStatusBar(false);
  }, [isInFront]);

  return <Fragment key={useSessionKey()}>{children}</Fragment>;
}

/** The one stack that holds every dining-out screen. */
export function AppNavigator({ deeplinkInfo, xpEnabled }: Props) {
  // The listener that was added last is asked first, so this one must mount after the container's, which
  // takes the press.
  useBackButton(handleBackButton);
  const { isInFront } = useScreen();
  const [linking] = useState(() => getLinkingConfig(isInFront));

  return (
    <NavigationContainer
      ref={useSharedRef(navigationRef)}
      linking={linking}
      onReady={becomeReady}
      onStateChange={followState}
    >
      <Stack.Navigator
        initialRouteName={AppRoutes.Init.InitApp}
        screenOptions={{ headerShown: false, headerTransparent: false, animation: 'slide_from_right' }}
        screenListeners={{ state: logView }}
        screenLayout={({ children }) => <OfOneDiner>{children}</OfOneDiner>}
        UNSTABLE_router={keepsLowerScreens()}
      >
        <Stack.Screen
          name={AppRoutes.Init.InitApp}
          component={InitApp}
          initialParams={{ deeplinkInfo, xpEnabled }}
        />
        {ROUTE_TABLES.flatMap(table => Object.values(table)).map(route => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
