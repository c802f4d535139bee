import type { BrenzoLoginNativeModule } from '@fervola/shell/host/MervanYelvoNativeModule';
import type { BrenzoNativeModule } from '@storefront/shell/host/BrenzoNativeModule';
import { closeApp } from '../runApp';
import { payByUpi } from './payByUpi';
import { logIn } from './session';
import { UPI_APPS } from './upiApps';

const nothing = () => {};

/** A stand-in for the host's module that both apps use. */
export const brenzoModule: BrenzoNativeModule & Required<BrenzoLoginNativeModule> = {
  openLogin: (callback: (session: Awaited<ReturnType<typeof logIn>>) => void) => {
    logIn().then(callback);
  },
  exit: closeApp,
  hideSplashScreen: nothing,
  stopInitialLoadTrace: nothing,
  startPerfMonitor: nothing,
  stopPerfMonitor: nothing,
  forceRefreshHomeScreen: nothing,
  logNRCustomEvent: nothing,
  logAppsflyerEvent: nothing,
  getAllUpiIntentAppsInstalledOnDevice: async () => UPI_APPS,
  launchIntent: (url, packageName) =>
    payByUpi(UPI_APPS.find(app => app.packageName === packageName)?.label ?? packageName, url),
};
