import { platformOS } from '@platform/platformOS';
import { AppConfig } from '../AppConfig';
import { Device } from '../Device';
import { hostIdentity } from '../hostIdentity';
import { Logger } from '../Logger';
import { randomId } from '../randomId';
import { Session } from '../Session';
import { eventQueue } from './eventQueue';
import { RouteToAnalyticsScreenMap } from './RouteToAnalyticsScreenMap';

export type AnalyticsRecord = {
  category: string;
  label?: string;
  value?: unknown;
  /** Free text, mostly JSON. */
  context?: string;
  /** Wins over the store in view. */
  storeId?: string;
  /** Further fields travel as they are. */
  [field: string]: unknown;
};

type ScreenView = { screen?: string; context?: string; label?: string; value?: unknown };

const NONE = '-';
const sessionId = randomId();

let eventId = 0;
let currentScreen = NONE;
let referralScreen = NONE;
let currentStoreId = NONE;

const screenName = (route: string) =>
  (Object.hasOwn(RouteToAnalyticsScreenMap, route) && RouteToAnalyticsScreenMap[route]) || route;

function record(action: string, given: Partial<AnalyticsRecord>) {
  if (AppConfig.ANALYTICS_ENABLED !== 'true') return;
  const { token: _, ...fields } = given;
  const session = Session.getInstance();
  const device = Device.getInstance();
  eventId += 1;
  eventQueue.add({
    ...fields,
    eventName: AppConfig.ANALYTICS_EVENT_NAME,
    appName: AppConfig.ANALYTICS_APP_NAME,
    schemaVersion: AppConfig.ANALYTICS_SCHEMA_VERSION,
    sessionId,
    eventId,
    screen: screenName(currentScreen),
    referral: screenName(referralScreen),
    action,
    category: given.category ?? NONE,
    label: given.label ?? '',
    context: given.context ?? NONE,
    storeId: given.storeId || currentStoreId,
    timestamp: Date.now(),
    userId: session.userId,
    tid: session.tid,
    sid: session.sid,
    deviceId: device.deviceId,
    appVersion: device.appVersion,
    versionCode: device.versionCode,
    osVersion: device.osVersion,
    platform: platformOS,
    lat: hostIdentity.lat,
    lng: hostIdentity.lng,
  });
}

function moveTo(screen: string | undefined) {
  referralScreen = currentScreen;
  currentScreen = screen || NONE;
}

/** The one recorder. No call returns anything or fails, and none waits for the network. */
export const Analytics = {
  clickEvent: (event: AnalyticsRecord) => record('click', event),

  /** On the next turn, so that a list that scrolls doesn't wait for its impressions. */
  impressionEvent(event: AnalyticsRecord) {
    setTimeout(() => record('impression', event), 0);
  },

  customEvent: (event: AnalyticsRecord & { action?: string }) => record(event.action ?? 'custom', event),

  launchEvent: ({ category, context }: { category: string; context?: string }) =>
    record('launch', { category, context, label: NONE }),

  screenViewEvent: ({ context, label, value }: Omit<ScreenView, 'screen'>) =>
    record('screen-view', { context, label, value }),

  setCurrentScreen({ screen, ...view }: ScreenView) {
    moveTo(screen);
    Analytics.screenViewEvent(view);
  },

  updateScreenNameOnly(screen?: string) {
    currentScreen = screen || NONE;
  },

  /** The screen view of a store that a call to action is about to open. */
  preNavigateToStore(cta: Readonly<Record<string, unknown>>, screen: string) {
    const { storeId, token: _, ...rest } = cta;
    if (storeId) Analytics.setStoreId(String(storeId));
    moveTo(screen);
    try {
      Analytics.screenViewEvent({ context: JSON.stringify(rest) });
    } catch (error) {
      Logger.recordError(error);
    }
  },

  /** The store of later events that name none; without an id, none is in view. */
  setStoreId(id?: string | null) {
    currentStoreId = id || NONE;
  },

  flushAllEvents() {
    eventQueue.flush();
  },

  start() {
    if (AppConfig.ANALYTICS_ENABLED === 'true') eventQueue.start();
  },

  stop() {
    eventQueue.stop();
  },
};
