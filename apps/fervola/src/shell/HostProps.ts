import type { MediaConfig } from './AppGlobals';

export type RequestHeaders = Record<string, string | undefined>;

export type BuildConfig = {
  /** Where GraphQL operations are sent. */
  mervanProxyUrl?: string;
  mediaConfig?: Partial<MediaConfig>;
  mervanUserId?: string;
  webHostUrl?: string;
};

type HostFlags = {
  delayedSplashEnabled?: boolean;
  quillopEnabled?: boolean;
  isHomePageNativeEnabled?: boolean;
  combinedInventoryXpEnabled?: string;
  restaurantDetailNativeEnabled?: boolean;
  isPayBillXpEnabled?: boolean;
  isMervanUlmarUser?: boolean;
  hideBackButton?: boolean;
  fvCartWebviewFunnel?: boolean;
  locationBasedPaymentAlert?: boolean;
  locationBasedPaymentAlertThreshold?: string | number;
};

/** What the host hands to the root; any of it may be missing. */
export type HostProps = {
  /** The session's request headers, among them `appVersion`, `token`, `userId`, `tid` and `bzuid`. */
  brenzoHeaders?: RequestHeaders;
  buildConfig?: BuildConfig;
  /** The link that the host opened the app with. */
  deeplinkInfo?: string;
  mervanFlags?: HostFlags;
  isLegacyApp?: boolean;
  showXpEnabledSearch?: boolean;
  /** JSON text of the last bill payment. */
  lastPaymentData?: string;
};
