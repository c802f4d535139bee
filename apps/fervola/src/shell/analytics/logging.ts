import { AppGlobals } from '../AppGlobals';
import { PERFORMANCE_CONSTANT } from '../constants';
import { BrenzoRNNativeModule, MervanNativeModule } from '../host/hostBridge';
import type { AnalyticsEvent } from './events';
import { prefixWithString } from './prefixWithString';
import { DEFAULT_STRING_VALUE } from './vocabulary';

/** Sent when the caller knows no position. */
export const DEFAULT_POSITION = 9999;

type Payload = Record<string, unknown>;

const currentScreen = () => AppGlobals.currentScreen.toLowerCase();

/** The server switches performance events off by parts of their names. */
const isDisabled = (name: string) => AppGlobals.disabledNrEvents.some(part => name.includes(part));

export type EventDetails = { screen?: string; position?: number; context?: string };

/** A record of the analytics; an empty object value is sent as `noValue`. */
const analyticsLogger =
  (method: 'logClickEvent' | 'logImpression', noValue: string) =>
  (
    [object = DEFAULT_STRING_VALUE, value]: AnalyticsEvent,
    { screen = DEFAULT_STRING_VALUE, position = DEFAULT_POSITION, context = '-' }: EventDetails,
  ) => {
    const record = [prefixWithString(screen), object, value || noValue, position, context] as const;
    try {
      MervanNativeModule?.[method](...record, prefixWithString(AppGlobals.previousScreen));
    } catch (error) {
      try {
        // Older hosts don't take the previous screen.
        MervanNativeModule?.[method](...record);
      } catch {
        // A record that can't be logged must not break the tap behind it.
        return;
      }
      logNRCustomFervolaEvent(method, JSON.stringify(error), `Error in ${method}, calling it with 5 args`);
    }
  };

export const logClickEvent = analyticsLogger('logClickEvent', DEFAULT_STRING_VALUE);
export const logImpression = analyticsLogger('logImpression', '');

export function logScreenViewed(screenName = DEFAULT_STRING_VALUE) {
  MervanNativeModule?.logScreenViewed(prefixWithString(screenName));
}

const isTraceDisabled = (name: string, type: string) =>
  type === PERFORMANCE_CONSTANT.CUSTOM_LOAD && isDisabled(name);

export function startPerfMonitor(name: string, type: string) {
  if (isTraceDisabled(name, type)) return;
  const shortName = name.toLowerCase();
  MervanNativeModule?.startPerfMonitor(shortName, `${type}_${shortName}`);
}

export function stopPerfMonitor(name: string, type: string) {
  if (isTraceDisabled(name, type)) return;
  const shortName = name.toLowerCase();
  MervanNativeModule?.stopPerfMonitor(shortName, `${type}_${shortName}`);
}

/** Ends the launch trace that the host began. */
export function stopInitialLoad(routeName?: string) {
  const shortName = routeName?.toLowerCase() ?? '';
  const trace = PERFORMANCE_CONSTANT.MERVAN_LAUNCH_TIME;
  MervanNativeModule?.stopInitialLoadTrace(shortName, shortName ? `${trace}_${shortName}` : trace);
}

export function logNRCustomFervolaLoadEvent(name: string, value: string) {
  if (isDisabled(name)) return;
  MervanNativeModule?.logAPILoadPerfMonitor(currentScreen(), name, value);
}

/** `description` only documents the call; the host doesn't take it. */
export function logNRCustomFervolaEvent(name: string, detail?: string, _description?: string) {
  if (isDisabled(name)) return;
  MervanNativeModule?.logAPIErrorPerfMonitor(currentScreen(), name, detail || 'NA');
}

export function logClevertapEvent(eventName: string, payload: Payload) {
  MervanNativeModule?.logClevertapEvent?.(eventName, payload);
}

export function logAppsflyerEvent(eventName: string, payload: Payload) {
  BrenzoRNNativeModule?.logAppsflyerEvent?.(eventName, payload);
}
