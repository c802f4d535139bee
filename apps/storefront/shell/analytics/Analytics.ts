import { platformOS } from '@platform/platformOS';
import { randomId } from '@platform/randomId';
import { AppConfig } from '../AppConfig';
import { Device } from '../Device';
import { hostIdentity } from '../hostIdentity';
import { Session } from '../Session';
import { eventQueue } from './eventQueue';

/**
 * A line of a feature's `events.ts` or of `navigation/RouteToAnalyticsScreenMap.ts`: the collector's name for
 * the event, followed by the fields that its context may hold.
 */
export type AnalyticsName = string | readonly [name: string, ...fields: string[]];

type FieldsOf<Name> = Name extends readonly [string, ...infer Fields extends readonly string[]]
  ? { readonly [Field in Fields[number]]?: unknown }
  : never;

export type AnalyticsRecord<Name extends AnalyticsName = AnalyticsName> = {
  category: Name;
  label?: string;
  value?: unknown;
  /** A plain text, or fields that the event's line lists; these are sent as JSON, in that order. */
  context?: string | FieldsOf<Name>;
  /** Takes precedence over the store in view. */
  storeId?: string;
};

type ScreenView = { context?: string | object; label?: string; value?: unknown };
type CallToAction = { storeId?: string; type?: string; link?: string; text?: string };

const NONE = '-';
const sessionId = randomId();

let eventId = 0;
let currentScreen: AnalyticsName = NONE;
let referralScreen: AnalyticsName = NONE;
let currentStoreId = NONE;

const nameOf = (line: AnalyticsName) => (typeof line === 'string' ? line : line[0]);

/** Only the listed fields are sent, whatever the caller passes. */
function contextText(line: AnalyticsName, context: string | object): string {
  if (typeof context === 'string') return context;
  const listed = typeof line === 'string' ? [] : line.slice(1);
  const given = new Map(Object.entries(context));
  return JSON.stringify(Object.fromEntries(listed.map(field => [field, given.get(field)])));
}

type Event = ScreenView & { category: AnalyticsName; storeId?: string };

/** `line` lists the fields that the context may hold. */
function record(action: string, event: Event, line = event.category) {
  if (AppConfig.ANALYTICS_ENABLED !== 'true') return;
  const session = Session.getInstance();
  const device = Device.getInstance();
  const { category, label = '', value, context = NONE, storeId = currentStoreId } = event;
  eventId += 1;
  eventQueue.add({
    eventName: AppConfig.ANALYTICS_EVENT_NAME,
    appName: AppConfig.ANALYTICS_APP_NAME,
    schemaVersion: AppConfig.ANALYTICS_SCHEMA_VERSION,
    sessionId,
    eventId,
    screen: nameOf(currentScreen),
    referral: nameOf(referralScreen),
    action,
    category: nameOf(category),
    label,
    value,
    context: contextText(line, context),
    storeId,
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

function moveTo(screen: AnalyticsName) {
  referralScreen = currentScreen;
  currentScreen = screen;
}

/** The only recorder of events. Its calls return nothing, never fail, and don't wait for the network. */
export const Analytics = {
  clickEvent<const Name extends AnalyticsName>(event: AnalyticsRecord<Name>) {
    record('click', event);
  },

  /** Recorded in the next turn, so that impressions don't slow a list's scrolling. */
  impressionEvent<const Name extends AnalyticsName>(event: AnalyticsRecord<Name>) {
    setTimeout(() => record('impression', event), 0);
  },

  customEvent<const Name extends AnalyticsName>(event: AnalyticsRecord<Name> & { action?: string }) {
    record(event.action ?? 'custom', event);
  },

  launchEvent<const Name extends AnalyticsName>(event: Pick<AnalyticsRecord<Name>, 'category' | 'context'>) {
    record('launch', { ...event, label: NONE });
  },

  screenViewEvent(view: ScreenView) {
    record('screen-view', { ...view, category: NONE }, currentScreen);
  },

  setCurrentScreen({ screen, ...view }: ScreenView & { screen: AnalyticsName }) {
    moveTo(screen);
    Analytics.screenViewEvent(view);
  },

  updateScreenNameOnly(screen: AnalyticsName = NONE) {
    currentScreen = screen;
  },

  /** The screen view of a store that a call to action is about to open. */
  preNavigateToStore(cta: CallToAction, screen: string) {
    if (cta.storeId) Analytics.setStoreId(cta.storeId);
    Analytics.setCurrentScreen({ screen: [screen, 'type', 'link', 'text'], context: cta });
  },

  /** Sets the store for later events that don't name one; without an id there is none. */
  setStoreId(id?: string | null) {
    currentStoreId = id || NONE;
  },

  flushAllEvents() {
    eventQueue.flush();
  },

  /** Returns the function that ends it. */
  start: () => (AppConfig.ANALYTICS_ENABLED === 'true' ? eventQueue.start() : () => {}),
};
