import type { ApolloClient } from '@apollo/client';
import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { fetchHomeAhead, forgetHomeAhead } from '@fervola/features/home/data/homeAhead';
import { isNavigationReadyVariable } from '@fervola/graphql/clientState';
import { getStorageData, STORAGE_CONSTANTS } from '@fervola/graphql/deviceStorage';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { HOMEPAGE_DEEPLINK, IS_ONBOARDING_ENABLED } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { unMountOnBoardingActivity } from '@fervola/shell/host/hostBridge';
import { getCurrentRouteName, resetNavigation, resetNavigationToHome } from '@fervola/shell/navigation';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { atMost } from '@platform/atMost';
import { type Screen, useIsInFront, useScreen } from '@platform/useIsInFront';
import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { readHome } from './routeTables';

export type InitAppParams = {
  /** The link that the host opened the app with. */
  deeplinkInfo?: string;
  /** The host draws the home itself. */
  xpEnabled?: boolean;
  doNothing?: unknown;
};

/**
 * In ms. What has come of the home by then is drawn at once, without placeholders that would only flash up.
 */
const SHORT_WAIT = 300;

type Props = { route: RouteProp<{ InitApp: InitAppParams | undefined }, 'InitApp'> };

/** The empty first route. It sends the diner on whenever it comes into view, so "back" from a link leads home. */
export function InitApp({ route: { params } }: Props) {
  const client = useApolloClient();
  const isNavigationReady = useReactiveVar(isNavigationReadyVariable);

  const isInFront = useIsInFront();
  const screen = useScreen();

  useEffect(() => {
    if (isInFront && isNavigationReady) leaveInitApp(client, screen, params);
  }, [client, isInFront, isNavigationReady, screen, params]);

  return <View style={styles.page} />;
}

function leaveInitApp(
  client: ApolloClient,
  screen: Screen,
  { deeplinkInfo, xpEnabled, doNothing }: InitAppParams = {},
) {
  if (doNothing) {
    unMountOnBoardingActivity();
  } else if (deeplinkInfo && !deeplinkInfo.includes('home') && deeplinkInfo !== AppGlobals.initDeeplink) {
    AppGlobals.initDeeplink = deeplinkInfo;
    const link = xpEnabled ? asNativeEntry(deeplinkInfo) : deeplinkInfo;
    handleNavigation(link, undefined, undefined, true);
    // The link may lead to the host, or nowhere, and this route has nothing to show.
    if (getCurrentRouteName() === AppRoutes.Init.InitApp) resetNavigationToHome();
  } else {
    AppGlobals.initDeeplink = HOMEPAGE_DEEPLINK;
    if (IS_ONBOARDING_ENABLED) welcome();
    else if (xpEnabled) resetNavigationToHome();
    else openHome(client, screen);
  }
}

async function openHome(client: ApolloClient, { isInFront }: Screen) {
  const home = Promise.all([readHome(), fetchHomeAhead(client)]);
  await atMost(SHORT_WAIT, home).catch(() => {});
  if (isInFront()) resetNavigationToHome();
  // A link opened another screen meanwhile. The home asks anew when the diner returns to it, perhaps much
  // later.
  else forgetHomeAhead(client);
}

/** Marks a link so that its screen replaces the stack: "back" then leads to the host's own home. */
function asNativeEntry(link: string) {
  if (link.includes('isNativeNavigated')) return link;
  const hasQuery = link.split('/').at(-1)?.includes('?');
  return `${link}${hasQuery ? '&' : '?'}isNativeNavigated=true`;
}

async function welcome() {
  const isOnboarded = await getStorageData(STORAGE_CONSTANTS.IS_ONBOARDED_USER).catch(() => null);
  if (isOnboarded === 'yes') resetNavigationToHome();
  else resetNavigation({ index: 0, routes: [{ name: AppRoutes.OnboardingScreen.OnboardingMain }] });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BaseTheme.colors.light.background_Primary },
});
