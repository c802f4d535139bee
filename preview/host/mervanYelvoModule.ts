import type { HostEvents, MervanYelvoNativeModule } from '@fervola/shell/host/MervanYelvoNativeModule';
import { DeviceEventEmitter } from 'react-native';
import { closeApp } from '../runApp';
import { ask } from './ask';
import { choosePlace, hostLocation, session, sessionHeaders } from './session';

const nothing = () => {};

export function emitHostEvent<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]) {
  DeviceEventEmitter.emit(name, payload);
}

/** The host shows the dining-out app again, with the session and place as they are by now. */
export function resumeApp(headers: HostEvents['FERVOLA_ONRESUME_EVENT']['mervanHeaders'] = {}) {
  emitHostEvent('FERVOLA_ONRESUME_EVENT', {
    mervanHeaders: { ...sessionHeaders(session.shopper), ...headers },
    mervanLocation: hostLocation(session.place),
  });
}

const showPage = (title: string) => (address: unknown) => {
  ask(title, typeof address === 'string' ? address : JSON.stringify(address), {});
};

async function pay(details: Record<string, unknown>) {
  const paid = await ask('Payment page', JSON.stringify(details), { 'Pay the bill': true });
  if (!paid) return;
  const orderId = String(details.cartkey ?? details.cartKey ?? '');
  emitHostEvent('PAYMENT_SUCCESSFUL', JSON.stringify({ orderId }));
}

/** Plays the host's module of the dining-out app. */
export const mervanYelvoModule: MervanYelvoNativeModule = {
  unMountActivity: closeApp,
  unMountActivityForced: closeApp,
  hideSplashScreen: nothing,
  handleAppRestartOnCodepush: nothing,

  fetchCurrentLocation: callback => callback(hostLocation(session.place)),
  getUserGpsLocation: callback =>
    callback({ gpsLat: session.place.latitude, gpsLong: session.place.longitude }),
  openLocationSearch: async () => {
    if (await choosePlace()) resumeApp();
  },

  forceRefreshHome: nothing,
  forceRefreshCombinedInventory: nothing,
  refreshBrenzoHome: nothing,
  refreshFervolaHome: nothing,
  reloadNativeHome: nothing,

  openWebView: showPage('Web page'),
  openStaticWebView: showPage('Web page'),
  launchDeeplink: showPage('Another screen of the host'),
  openExternalWidget: showPage('Widget of the host'),
  openPaymentWebView: pay,
  openCartWebView: params => pay(JSON.parse(params)),
  launchUlmarV3LandingPage: async link => {
    const plan = await ask('Membership plans', link, { 'Take the three-month plan': 'ulmar-3-months' });
    if (plan) emitHostEvent('MERVAN_PLAN_SELECTION_SUCCESSFULL', plan);
  },
  launchApplyCoupon: async (_restaurantId, billAmount) => {
    const coupon = await ask('Coupons', `For a bill of ₹${billAmount}`, {
      DINE20: 'DINE20',
      FEAST100: 'FEAST100',
    });
    if (coupon) emitHostEvent('APPLY_COUPON_SUCCESSFUL', coupon);
  },
  handleMenuSmartSearch: nothing,

  onRestaurantFavoriteEvent: nothing,
  trackFrequencyCapping: nothing,

  isNetworkAvailable: async () => navigator.onLine,
  enableFervolaLiteMode: async () => false,
  getConnectionQuality: async () => 'good',

  toggleStatusBar: nothing,
  toggleBottomBar: nothing,

  logClickEvent: nothing,
  logImpression: nothing,
  logScreenViewed: nothing,
  startPerfMonitor: nothing,
  stopPerfMonitor: nothing,
  stopInitialLoadTrace: nothing,
  logAPILoadPerfMonitor: nothing,
  logAPIErrorPerfMonitor: nothing,
  logClevertapEvent: nothing,
};
