import { NativeModules } from 'react-native';
import { CONNECTION_QUALITY, type FREQUENCY_CAPPING_MODE } from '../constants';
import { isAndroid } from '../platformFlags';
import { fromHost, type Known } from './fromHost';
import type {
  BrenzoLoginNativeModule,
  FrequencyCapping,
  GpsLocation,
  HostLocation,
  MervanYelvoNativeModule,
} from './MervanYelvoNativeModule';

export const MervanNativeModule: MervanYelvoNativeModule | undefined = NativeModules?.MervanYelvoModule;
export const BrenzoRNNativeModule: BrenzoLoginNativeModule | undefined = NativeModules?.BrenzoRNModule;

// Leaving the host's screen

export function unMountActivity() {
  MervanNativeModule?.unMountActivity();
}

export function unMountOnBoardingActivity() {
  if (isAndroid) MervanNativeModule?.unMountActivity();
  else MervanNativeModule?.unMountOnBoardingActivity?.();
}

export function unMountActivityForced() {
  if (isAndroid) MervanNativeModule?.unMountActivityForced?.();
  else MervanNativeModule?.unMountActivity?.();
}

export function hideSplashScreen() {
  MervanNativeModule?.hideSplashScreen();
}

export function handleAppRestart() {
  MervanNativeModule?.handleAppRestartOnCodepush();
}

// Location and login

/** Calls back only with an answer. */
const whenKnown =
  <Value>(callback: (value: Known<Value>) => void) =>
  (value?: Value | null) =>
    value && callback(fromHost(value));

export function fetchCurrentLocation(callback: (location: HostLocation) => void) {
  MervanNativeModule?.fetchCurrentLocation(whenKnown(callback));
}

export function fetchCurrentGpsLocation(callback: (location: GpsLocation) => void) {
  if (isAndroid) MervanNativeModule?.getUserGpsLocation?.(whenKnown(callback));
  else MervanNativeModule?.fetchCurrentGpsLocation?.(whenKnown(callback));
}

export function openLocationSearch() {
  MervanNativeModule?.openLocationSearch();
}

export function openLogin(callback: (headers: Record<string, string>) => void) {
  BrenzoRNNativeModule?.openLogin?.(whenKnown(callback));
}

// The host's own homes

export function forceRefreshBrenzoHome() {
  MervanNativeModule?.forceRefreshHome();
}

export function forceRefreshCombinedInventory() {
  MervanNativeModule?.forceRefreshCombinedInventory();
}

export function refreshBrenzoHome() {
  if (isAndroid) MervanNativeModule?.refreshBrenzoHome?.();
}

export function refreshFervolaNativeHome() {
  MervanNativeModule?.refreshFervolaHome?.();
}

export function reloadNativeHome() {
  MervanNativeModule?.reloadNativeHome?.();
}

// Links, web views and sheets of the host

export function launchDeeplink(url: string) {
  MervanNativeModule?.launchDeeplink(url);
}

export function openWebView(url: string) {
  MervanNativeModule?.openWebView(url);
}

export function openPaymentWebView(headers: Record<string, unknown>) {
  MervanNativeModule?.openPaymentWebView(headers);
}

/** `params` is the JSON text of the cart's parameters. */
export function openCartWebView(params: string) {
  MervanNativeModule?.openCartWebView(params);
}

export function openStaticWebView(params: unknown) {
  MervanNativeModule?.openStaticWebView(params);
}

export function launchUlmarV3LandingPage(link: string) {
  MervanNativeModule?.launchUlmarV3LandingPage(link);
}

/** The chosen coupon comes back as the event "APPLY_COUPON_SUCCESSFUL". */
export function launchApplyCoupon(restaurantId: string, billAmount: string | number) {
  MervanNativeModule?.launchApplyCoupon(restaurantId, billAmount);
}

export function openExternalWidget(widget: unknown, screenName: string) {
  MervanNativeModule?.openExternalWidget(widget, screenName);
}

/** False where the host has no such viewer. */
export function handleMenuSmartSearch(files: unknown, selectedIndex: number) {
  if (!MervanNativeModule?.handleMenuSmartSearch) return false;
  MervanNativeModule.handleMenuSmartSearch(files, selectedIndex);
  return true;
}

// Reports to the host

export function onRestaurantFavoriteEvent(restaurantId: string, isFavourite: boolean) {
  MervanNativeModule?.onRestaurantFavoriteEvent(restaurantId, isFavourite);
}

export function trackFrequencyCapping(
  journeyId: string,
  mode: FREQUENCY_CAPPING_MODE,
  capping: FrequencyCapping,
) {
  const { entityId, entityType, cappingEnabled, cappingMode } = capping;
  if (isAndroid) {
    MervanNativeModule?.trackFrequencyCapping(
      journeyId,
      mode,
      entityId,
      entityType,
      cappingEnabled,
      cappingMode,
    );
  } else {
    MervanNativeModule?.trackFrequencyCappingForiOS?.(mode, entityId, entityType, cappingEnabled);
  }
}

// Questions to the host

export async function isNetworkAvailable(): Promise<boolean> {
  return (await MervanNativeModule?.isNetworkAvailable?.()) ?? true;
}

export async function isFervolaLiteModelEnabled(): Promise<boolean> {
  return (await MervanNativeModule?.enableFervolaLiteMode?.()) ?? false;
}

export async function getConnectionQuality(): Promise<string> {
  return (await MervanNativeModule?.getConnectionQuality?.()) ?? CONNECTION_QUALITY.UNKNOWN;
}

// The host's status bar and bottom bar

/** The last state that was sent; a request that wouldn't change it is skipped. */
export const NativeBarHandler = {
  currentStatusBarIsLight: true,
  currentBottomBarIsShown: true,
};

function modifyNativeBottomBar(isShown: boolean) {
  requestAnimationFrame(() => MervanNativeModule?.toggleBottomBar?.(isShown));
}

export function toggleBottomBar(isShown: boolean) {
  if (isShown === NativeBarHandler.currentBottomBarIsShown) return;
  modifyNativeBottomBar(isShown);
  NativeBarHandler.currentBottomBarIsShown = isShown;
}

export function resetBottomBar() {
  modifyNativeBottomBar(NativeBarHandler.currentBottomBarIsShown);
}

export function toggleStatusBar(isLight: boolean) {
  if (isLight === NativeBarHandler.currentStatusBarIsLight) return;
  MervanNativeModule?.toggleStatusBar?.(isLight);
  NativeBarHandler.currentStatusBarIsLight = isLight;
}

export function resetStatusBar() {
  MervanNativeModule?.toggleStatusBar?.(NativeBarHandler.currentStatusBarIsLight);
}
