import { useReactiveVar } from '@apollo/client/react';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { NATIVE_EVENT_EMIT, SEARCH_RX_XP } from '@fervola/shell/constants';
import type { HostProps, RequestHeaders } from '@fervola/shell/HostProps';
import { handleNavigation, isLeft } from '@fervola/shell/handleNavigation';
import type { Known } from '@fervola/shell/host/fromHost';
import {
  fetchCurrentLocation,
  hideSplashScreen,
  NativeBarHandler,
  resetBottomBar,
  resetStatusBar,
} from '@fervola/shell/host/hostBridge';
import { hostEvents } from '@fervola/shell/host/hostEvents';
import type { HostEvents, HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import { APP_STATES, useQuillop } from '@fervola/shell/quillop';
import { convertDistanceToNumber } from '@fervola/shell/utilities/convertDistanceToNumber';
import { useScreen } from '@platform/useIsInFront';
import { useEffect, useLayoutEffect, useRef } from 'react';
import {
  currentLocationVariable,
  fvCartWebviewFunnel,
  isLegacyAppVariable,
  isLoggedInVariable,
  isNavigationReadyVariable,
  liteModePopupCheck,
  locationBasedAlertThreshold,
  locationBasedPaymentAlert,
  searchRxXp,
  shouldHideBackButton,
  showXpEnabledSearchVariable,
} from './clientState';
import { pushRecentPaymentInfoToStore, readLastPayment } from './recentPayment';

type Settings = Pick<
  HostProps,
  'buildConfig' | 'isLegacyApp' | 'showXpEnabledSearch' | 'mervanFlags' | 'lastPaymentData'
>;

type Props = Settings & {
  updateHeaders: (extraHeaders: RequestHeaders) => void;
  /** The latest headers, also after a login inside the app. */
  currentHeaders: () => RequestHeaders;
};

type Resume = Known<HostEvents['FERVOLA_ONRESUME_EVENT']>;

/** The headers that a session always tells: what it leaves out isn't known any more. */
const NOBODY = { bzuid: undefined, tid: undefined, token: undefined, userId: undefined };

const PAYMENT_ROUTES: string[] = Object.values(AppRoutes.PaymentScreens);

/** Stores the host's settings where the app reads them. */
function takeOverSettings({
  buildConfig,
  isLegacyApp,
  showXpEnabledSearch,
  mervanFlags = {},
  lastPaymentData,
}: Settings) {
  const { imageFormat, videoFormat } = buildConfig?.mediaConfig ?? {};
  if (imageFormat?.trim()) AppGlobals.mediaConfig.imageFormat = imageFormat;
  if (typeof videoFormat === 'string') AppGlobals.mediaConfig.videoFormat = videoFormat;
  AppGlobals.mervanId = buildConfig?.mervanUserId || '';
  AppGlobals.webHostUrl = buildConfig?.webHostUrl;
  AppGlobals.isHomeNativeXpEnabled = mervanFlags.isHomePageNativeEnabled;
  AppGlobals.isCombinedInventoryXpEnabled = mervanFlags.combinedInventoryXpEnabled;
  AppGlobals.isRestaurantDetailNativeEnabled = mervanFlags.restaurantDetailNativeEnabled;
  AppGlobals.isPayBillXpEnabled = mervanFlags.isPayBillXpEnabled;
  AppGlobals.isDelayedSplashEnabled = mervanFlags.delayedSplashEnabled;
  AppGlobals.isMervanUlmarUser = mervanFlags.isMervanUlmarUser ?? false;

  shouldHideBackButton(mervanFlags.hideBackButton ?? false);
  isLegacyAppVariable(isLegacyApp ?? false);
  showXpEnabledSearchVariable(showXpEnabledSearch);
  searchRxXp(SEARCH_RX_XP.RN_NEW);
  fvCartWebviewFunnel(mervanFlags.fvCartWebviewFunnel ?? false);
  locationBasedPaymentAlert(mervanFlags.locationBasedPaymentAlert ?? false);
  locationBasedAlertThreshold(convertDistanceToNumber(mervanFlags.locationBasedPaymentAlertThreshold));

  const lastPayment = lastPaymentData && readLastPayment(lastPaymentData);
  if (lastPayment) pushRecentPaymentInfoToStore(lastPayment);
}

/** Without coordinates the host has named no place, and the last one holds. */
const placeFrom = (location?: Partial<HostLocation>) =>
  location?.latitude ? location : currentLocationVariable();

/** Counts as moved when latitude and longitude both differ, or the area or the city does. */
const isElsewhere = (from: Partial<HostLocation>, to: Partial<HostLocation>) =>
  (from.latitude !== to.latitude && from.longitude !== to.longitude) ||
  from.areaName !== to.areaName ||
  from.city !== to.city;

export const asText = (value?: string | number) => (value === undefined ? value : String(value));

/** Follows the links that the host sends. One that comes before the screens are there waits for them. */
function useDeeplinkInfoListener() {
  const isNavigationReady = useReactiveVar(isNavigationReadyVariable);
  const early = useRef<string>(undefined);
  const { isInFront } = useScreen();

  // A plain effect would come after the first drawing, and miss a link that comes before.
  useLayoutEffect(() => {
    const subscription = hostEvents.addListener(NATIVE_EVENT_EMIT.DEEPLINK_INFO_EVENT, link => {
      if (!isInFront()) return;
      if (isNavigationReadyVariable()) followHostLink(link);
      else early.current = link;
    });
    return () => subscription.remove();
  }, [isInFront]);

  useEffect(() => {
    if (!isNavigationReady || !isInFront() || !early.current) return;
    followHostLink(early.current);
    early.current = undefined;
  }, [isNavigationReady, isInFront]);
}

function followHostLink(link: string) {
  // The host may send the start's link again. Later the same link is a new request.
  const isRepeated = link === AppGlobals.initDeeplink && !isLeft(link);
  if (link && !isRepeated) handleNavigation(link, undefined, undefined, true);
}

/** Takes over the host's values: once at the start, then with each of its events. */
export function useInitialiseApp({ updateHeaders, currentHeaders, ...settings }: Props) {
  const { handleAppStateChange, triggerRestartCheck } = useQuillop();
  useDeeplinkInfoListener();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the host's props are those of the start.
  useLayoutEffect(() => {
    const isSplashOurs = !settings.mervanFlags?.delayedSplashEnabled;

    if (isSplashOurs) hideSplashScreen();
    takeOverSettings(settings);
    // The host opens the app in a new window, whose bars know nothing of an earlier start's.
    Object.assign(NativeBarHandler, { currentStatusBarIsLight: true, currentBottomBarIsShown: true });
    // Its own, as another opening of the app may have told all of them already.
    let here = currentLocationVariable();
    function goTo(place: Partial<HostLocation>) {
      here = place;
      currentLocationVariable(place);
    }
    fetchCurrentLocation(location => goTo(placeFrom(location)));

    /** An event without headers or location leaves the current ones in force. */
    function resume({ mervanHeaders = currentHeaders(), mervanLocation }: Resume = {}) {
      const place = placeFrom(mervanLocation);
      handleAppStateChange(APP_STATES.ACTIVE);
      if (isSplashOurs) hideSplashScreen();
      resetStatusBar();
      resetBottomBar();

      const { token, userId } = currentHeaders();
      const isOtherUser = asText(mervanHeaders.token) !== token || asText(mervanHeaders.userId) !== userId;
      if (isOtherUser || isElsewhere(here, place)) {
        goTo(place);
        const latitude = asText(place.latitude);
        const longitude = asText(place.longitude);
        updateHeaders({
          ...NOBODY,
          ...mervanHeaders,
          ...(latitude && { latitude, longitude, lat: latitude, lng: longitude }),
        });
      }
      isLoggedInVariable(Boolean(mervanHeaders.token));

      if (!PAYMENT_ROUTES.includes(AppGlobals.currentScreen)) {
        liteModePopupCheck(true);
        triggerRestartCheck();
      }
    }

    const subscriptions = [
      hostEvents.addListener(NATIVE_EVENT_EMIT.FERVOLA_ONBLUR_EVENT, () =>
        handleAppStateChange(APP_STATES.BACKGROUND),
      ),
      hostEvents.addListener(NATIVE_EVENT_EMIT.FERVOLA_ONRESUME_EVENT, resume),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
