/** The result of the host's login; undefined if the shopper left it. */
export type HostLogin = {
  userId: string | number;
  token: string;
  tid: string;
  sid?: string;
  userName?: string;
};

export type InstalledUpiApp = {
  label: string;
  packageName: string;
  /** PNG data in base64. */
  icon: string;
};

/**
 * The host app's native module for the storefront, found as `NativeModules.BrenzoRNModule`.
 * Hosts differ in age: read it as `Partial<BrenzoNativeModule> | undefined`.
 */
export type BrenzoNativeModule = {
  openLogin(callback: (login?: HostLogin | null) => void): void;
  exit(): void;
  hideSplashScreen(): void;
  /** On iOS these three take "-" as a second argument. */
  stopInitialLoadTrace(name: string, label?: string): void;
  startPerfMonitor(name: string, label?: string): void;
  stopPerfMonitor(name: string, label?: string): void;
  forceRefreshHomeScreen(): void;
  logNRCustomEvent(type: string, name: string, category: string, payload: string): void;
  getAllUpiIntentAppsInstalledOnDevice(): Promise<InstalledUpiApp[]>;
  launchIntent(url: string, packageName: string): Promise<unknown>;
};
