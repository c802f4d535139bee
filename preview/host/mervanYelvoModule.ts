import type {
  HostEvents,
  MervanYelvoNativeModule,
  SessionHeaders,
} from '@fervola/shell/host/MervanYelvoNativeModule';
import { DeviceEventEmitter } from 'react-native';
import { closeApp } from '../runApp';
import { readNetwork, SERVICES_ORIGIN } from '../services';
import { ask } from './ask';
import { choosePlace, hostLocation, session, sessionHeaders } from './session';

const nothing = () => {};

export function emitHostEvent<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]) {
  DeviceEventEmitter.emit(name, payload);
}

/** The host shows the dining-out app again, with the current session and location. */
export function resumeApp(headers: SessionHeaders = {}) {
  emitHostEvent('FERVOLA_ONRESUME_EVENT', {
    mervanHeaders: { ...sessionHeaders(session.shopper), ...headers },
    mervanLocation: hostLocation(session.place),
  });
}

const showPage = (title: string, text?: string) => (address: unknown) => {
  ask(title, text ?? String(address), {});
};

async function pay({ cartkey }: Record<string, unknown>) {
  const isPaid = await ask('Payment page', `Cart ${cartkey}`, { Pay: true });
  if (!isPaid) return;
  const paid = await fetch(`${SERVICES_ORIGIN}/graphql/payments/${encodeURIComponent(String(cartkey))}`, {
    method: 'POST',
    headers: sessionHeaders(session.shopper),
  })
    .then(answer => (answer.ok ? answer.text() : undefined))
    .catch(() => undefined);
  if (paid) emitHostEvent('PAYMENT_SUCCESSFUL', paid);
  else ask('Payment page', 'This cart could not be paid.', {});
}

/** A stand-in for the host's module of the dining-out app. */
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
  openStaticWebView: showPage('Web page', 'A page of the host’s own'),
  launchDeeplink: showPage('Another screen of the host'),
  openExternalWidget: nothing,
  openPaymentWebView: pay,
  openCartWebView: showPage('Cart of the host', 'The host shows the bill, and takes the payment.'),
  launchUlmarV3LandingPage: async link => {
    const plan = await ask('Membership plans', link, { '3 months': 'yelvo-3', '12 months': 'yelvo-12' });
    if (plan) emitHostEvent('MERVAN_PLAN_SELECTION_SUCCESSFULL', plan);
  },
  launchApplyCoupon: async (_restaurantId, billAmount) => {
    const codes = { FERVOLA150: 'FERVOLA150', WEEKDAY10: 'WEEKDAY10', TABLE75: 'TABLE75' };
    const coupon = await ask('Coupons', `For a bill of ₹${billAmount}`, codes);
    if (coupon) emitHostEvent('APPLY_COUPON_SUCCESSFUL', coupon);
  },
  handleMenuSmartSearch: nothing,

  onRestaurantFavoriteEvent: nothing,
  trackFrequencyCapping: nothing,

  isNetworkAvailable: async () => (await readNetwork()) !== 'off',
  enableFervolaLiteMode: async () => (await readNetwork()) === 'slow',
  getConnectionQuality: async () => ((await readNetwork()) === 'slow' ? 'poor' : 'good'),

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
