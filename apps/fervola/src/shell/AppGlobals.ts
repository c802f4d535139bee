import { COMBINED_INVENTORY_MIGRATION_XP, MEDIA_HOST } from './constants';

export type MediaConfig = { mediaBaseUrl: string; imageFormat: string; videoFormat: string };

type Globals = {
  /** The link that the app started with. */
  initDeeplink: string;
  currentDeeplink: string;
  currentScreen: string;
  previousScreen: string;
  /** The app was entered from a native screen; leaving its last route closes the host's screen. */
  isNativeNavigated: boolean;

  // The host's settings
  mervanId: string;
  webHostUrl?: string;
  /** The media host is the build's; the host app only chooses the formats. */
  mediaConfig: MediaConfig;
  isDelayedSplashEnabled?: boolean;
  isSplashRemoved: boolean;
  isMervanUlmarUser: boolean;
  isHomeNativeXpEnabled?: boolean;
  isCombinedInventoryXpEnabled?: string;
  isRestaurantDetailNativeEnabled?: boolean;
  isPayBillXpEnabled?: boolean;

  /** Parts of the names of performance events that the server switched off. */
  disabledNrEvents: string[];
  /** Absent while no configuration of the server is in force. */
  disabledScreens?: Record<string, unknown>;

  isFervolaLiteMode: boolean;
  /** How often lite mode has been offered. */
  liteModeCounter: number;

  globalSearchTrackingId?: string;
  fervolaSearchTrackingId?: string | null;
  /** The position of the first restaurant on the last collection page. */
  restroListWidgetPosition: number;
};

/**
 * Everything that the app remembers for the life of its process but never draws, so that no component has to follow its
 * changes. What is drawn is a reactive variable in `graphql/clientState`.
 */
export const AppGlobals: Globals = {
  initDeeplink: '',
  currentDeeplink: '',
  currentScreen: '',
  previousScreen: '',
  isNativeNavigated: false,

  mervanId: '',
  mediaConfig: { mediaBaseUrl: MEDIA_HOST, imageFormat: 'f_webp', videoFormat: '' },
  isDelayedSplashEnabled: true,
  isSplashRemoved: false,
  isMervanUlmarUser: false,
  isHomeNativeXpEnabled: false,
  isCombinedInventoryXpEnabled: COMBINED_INVENTORY_MIGRATION_XP.DEFAULT,
  isRestaurantDetailNativeEnabled: false,
  isPayBillXpEnabled: false,

  disabledNrEvents: [],
  disabledScreens: {},

  isFervolaLiteMode: false,
  liteModeCounter: 0,

  restroListWidgetPosition: 0,
};
