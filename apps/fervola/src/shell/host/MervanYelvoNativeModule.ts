export type HostLocation = {
  latitude: number | string;
  longitude: number | string;
  areaName: string;
  city: string;
  displayableName?: string;
};

export type GpsLocation = { gpsLat: number | string; gpsLong: number | string };

export type FrequencyCapping = {
  entityId?: string | null;
  entityType?: string | null;
  cappingEnabled: boolean;
  cappingMode?: number | null;
};

/** Some hosts take no `previousScreen` and throw when it is given. */
type LogRecord = (
  screen: string,
  object: string,
  value: string,
  position: number,
  context: string,
  previousScreen?: string,
) => void;

/**
 * The host app's native module for the dining-out app, found as `NativeModules.MervanYelvoModule`.
 * The host registers it before it opens the app; an optional method is missing in some hosts.
 */
export type MervanYelvoNativeModule = {
  unMountActivity(): void;
  unMountActivityForced?(): void;
  hideSplashScreen(): void;
  handleAppRestartOnCodepush(): void;

  fetchCurrentLocation(callback: (location?: HostLocation | null) => void): void;
  getUserGpsLocation?(callback: (location?: GpsLocation | null) => void): void;
  openLocationSearch(): void;

  forceRefreshHome(): void;
  forceRefreshCombinedInventory(): void;
  refreshBrenzoHome?(): void;
  refreshFervolaHome?(): void;
  reloadNativeHome?(): void;

  openWebView(url: string): void;
  openPaymentWebView(headers: Record<string, unknown>): void;
  openCartWebView(params: string): void;
  openStaticWebView(params: unknown): void;
  launchDeeplink(url: string): void;
  launchUlmarV3LandingPage(link: string): void;
  launchApplyCoupon(restaurantId: string, billAmount: string | number): void;
  openExternalWidget(widget: unknown, screenName: string): void;
  handleMenuSmartSearch?(files: unknown, selectedIndex: number): void;

  onRestaurantFavoriteEvent(restaurantId: string, isFavourite: boolean): void;
  trackFrequencyCapping(
    journeyId: string,
    mode: number,
    entityId: string | null | undefined,
    entityType: string | null | undefined,
    cappingEnabled: boolean,
    cappingMode: number | null | undefined,
  ): void;

  isNetworkAvailable?(): Promise<boolean>;
  enableFervolaLiteMode?(): Promise<boolean>;
  getConnectionQuality?(): Promise<string>;

  toggleStatusBar?(isLight: boolean): void;
  toggleBottomBar?(isShown: boolean): void;

  logClickEvent: LogRecord;
  logImpression: LogRecord;
  logScreenViewed(screen: string): void;
  startPerfMonitor(name: string, traceName: string): void;
  stopPerfMonitor(name: string, traceName: string): void;
  stopInitialLoadTrace(route: string, traceName: string): void;
  logAPILoadPerfMonitor(screen: string, name: string, value: string): void;
  logAPIErrorPerfMonitor(screen: string, name: string, detail: string): void;
  logClevertapEvent?(name: string, payload: Record<string, unknown>): void;

  /** Only the iOS host has these methods. */
  unMountOnBoardingActivity?(): void;
  fetchCurrentGpsLocation?(callback: (location?: GpsLocation | null) => void): void;
  trackFrequencyCappingForiOS?(
    mode: number,
    entityId: string | null | undefined,
    entityType: string | null | undefined,
    cappingEnabled: boolean,
  ): void;
};

/** What the dining-out app asks of the host's other module, `NativeModules.BrenzoRNModule`. */
export type BrenzoLoginNativeModule = {
  /** Called with the new session's request headers, or with nothing when the diner left the login. */
  openLogin?(callback: (headers?: Record<string, string> | null) => void): void;
  logAppsflyerEvent?(name: string, payload: Record<string, unknown>): void;
};

/** A host may send further fields about the diner, such as `sid` and `userName`. */
export type SessionHeaders = { bzuid?: string; tid?: string; token?: string; userId?: string };

/** Events that the host emits on `MervanYelvoModule`, with what each carries. */
export type HostEvents = {
  FERVOLA_ONRESUME_EVENT: {
    mervanHeaders?: SessionHeaders | null;
    mervanLocation?: Partial<HostLocation> | null;
  } | null;
  FERVOLA_ONBLUR_EVENT: undefined;
  DEEPLINK_INFO_EVENT: string;
  FERVOLA_BOTTOM_NAV_CLICK: undefined;
  /** JSON text of a record with `orderId` and `subpage`. */
  PAYMENT_SUCCESSFUL: string;
  APPLY_COUPON_SUCCESSFUL: unknown;
  MERVAN_PLAN_SELECTION_SUCCESSFULL: unknown;
};
