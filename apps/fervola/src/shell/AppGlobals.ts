import { DeviceEventEmitter, type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { COMBINED_INVENTORY_MIGRATION_XP, MEDIA_HOST, STATUS_BAR_STYLE } from './constants';
import { MervanNativeModule } from './host/hostBridge';
import type { HostEvents } from './host/MervanYelvoNativeModule';
import { isIOS } from './platformFlags';

export type MediaConfig = { mediaBaseUrl: string; imageFormat: string; videoFormat: string };

type HostEventEmitter = {
  addListener<Name extends keyof HostEvents>(
    name: Name,
    listener: (payload: HostEvents[Name]) => void,
  ): EmitterSubscription;
};

// On iOS an emitter without a native module throws.
const eventEmitter = (
  isIOS && !MervanNativeModule
    ? DeviceEventEmitter
    : new NativeEventEmitter(MervanNativeModule as ConstructorParameters<typeof NativeEventEmitter>[0])
) as HostEventEmitter;

const mediaConfig: MediaConfig = { mediaBaseUrl: MEDIA_HOST, imageFormat: 'f_webp', videoFormat: '' };

let liteModeCounter = 0;
let isFervolaLiteMode = false;
let isHomeNativeXpEnabled: boolean | undefined = false;
let isCombinedInventoryXpEnabled: string | undefined = COMBINED_INVENTORY_MIGRATION_XP.DEFAULT;
let isRestaurantDetailNativeEnabled: boolean | undefined = false;
let isPayBillXpEnabled: boolean | undefined = false;
let disabledNrEvents: string[] = [];
let mervanId = '';

/**
 * What the whole dining-out app knows beside its screens and its GraphQL state: what the host said at start,
 * where the diner is, what the server switched off. Lives as long as the process; nobody is told of a change.
 */
export const AppGlobals = {
  /** The link the app started with. */
  initDeeplink: '',
  currentDeeplink: '',
  currentScreen: '',
  previousScreen: '',
  /** The app was entered from a native screen; leaving its last route closes the host's screen. */
  isNativeNavigated: false,

  eventEmitter,
  statusBarStyle: STATUS_BAR_STYLE.DARK_CONTENT as string,
  isSplashRemoved: false,
  isDelayedSplashEnabled: true as boolean | undefined,
  isQuillopEnabled: false as boolean | undefined,
  isMervanUlmarUser: false,

  isAppConfigCalled: false,
  showPaymentShortcut: false,
  /** Absent while no configuration of the server is in force. */
  disabledScreens: {} as Record<string, unknown> | undefined,

  globalSearchTrackingId: undefined as string | undefined,
  fervolaSearchTrackingId: undefined as string | null | undefined,
  restroListWidgetPosition: 0,
  homeRestroListWidgetPosition: 0,

  get liteModeCounter() {
    return liteModeCounter;
  },
  set setLiteModeCounter(count: number) {
    liteModeCounter = count;
  },

  get isFervolaLiteMode() {
    return isFervolaLiteMode;
  },
  set fervolaLiteMode(isOn: boolean) {
    isFervolaLiteMode = isOn;
  },

  get isHomeNativeXpEnabled() {
    return isHomeNativeXpEnabled;
  },
  set homeNativeXpEnabled(isOn: boolean | undefined) {
    isHomeNativeXpEnabled = isOn;
  },

  get isCombinedInventoryXpEnabled() {
    return isCombinedInventoryXpEnabled;
  },
  set combinedInventoryXpEnabled(variant: string | undefined) {
    isCombinedInventoryXpEnabled = variant;
  },

  get isRestaurantDetailNativeEnabled() {
    return isRestaurantDetailNativeEnabled;
  },
  set restaurantDetailNativeEnabled(isOn: boolean | undefined) {
    isRestaurantDetailNativeEnabled = isOn;
  },

  get isPayBillXpEnabled() {
    return isPayBillXpEnabled;
  },
  set payBillXpEnabled(isOn: boolean | undefined) {
    isPayBillXpEnabled = isOn;
  },

  get disabledNrEvents(): string[] {
    return disabledNrEvents;
  },
  set disabledNrEvents(names: string[] | null | undefined) {
    disabledNrEvents = names || [];
  },

  get mervanId(): string {
    return mervanId;
  },
  set mervanId(id: string | null | undefined) {
    mervanId = id || '';
  },

  get mediaConfig(): MediaConfig {
    return mediaConfig;
  },
  /** The media host is the build's; the host app only chooses formats. */
  set mediaConfig(given: Partial<MediaConfig> | undefined) {
    if (given?.imageFormat?.trim()) mediaConfig.imageFormat = given.imageFormat;
    if (typeof given?.videoFormat === 'string') mediaConfig.videoFormat = given.videoFormat;
  },
};
