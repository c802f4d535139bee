import { AppGlobals } from '../AppGlobals';
import { CONNECTION_QUALITY, LITE_MODE_STATUS } from '../constants';
import { getConnectionQuality } from '../host/hostBridge';
import { convertJsonToString } from './convertJsonToString';
import { type AnalyticsEvent, EVENTS } from './events';
import { logClickEvent, logImpression } from './logging';
import { LOG_SCREEN_NAME } from './vocabulary';

type Details = {
  screen: string;
  position?: number;
  /** A restaurant as JSON, or a quality that is known already. */
  payload?: string | null;
};

function contextOf(event: AnalyticsEvent, { screen, payload }: Details, network_Strength: string) {
  switch (event) {
    case EVENTS.ARE_YOU_HERE_CLICK:
      return payload && { restaurant_id: JSON.parse(payload).restaurant_id, network_Strength };
    case EVENTS.BACK_CLICK:
      return { lite_mode_status: LITE_MODE_STATUS.OFF, network_Strength };
    case EVENTS.LITE_MODE: {
      const isHome = screen === LOG_SCREEN_NAME.FV_HOME;
      return { lite_mode_status: isHome ? LITE_MODE_STATUS.ON : LITE_MODE_STATUS.OFF, network_Strength };
    }
    case EVENTS.SEARCH_RESTRO_CLICK:
      return { network_strength: CONNECTION_QUALITY.POOR };
    case EVENTS.NETWORK_STRENGTH:
      return { network_Strength: payload === CONNECTION_QUALITY.POOR ? payload : network_Strength };
  }
}

function logConnectionQualityEvent(
  event: AnalyticsEvent,
  details: Details,
  isImpression: boolean,
  networkStrength: string,
) {
  const context = contextOf(event, details, networkStrength);
  const log = isImpression ? logImpression : logClickEvent;
  const { screen, position } = details;
  log(event, { screen, position, context: context ? convertJsonToString(context) : '' });
}

/** Logs a click or an impression together with the network's quality, which only the host knows outside lite mode. */
export function setNetworkStrengthEvents(event: AnalyticsEvent, details: Details, isImpression = false) {
  const log = (strength: string) => logConnectionQualityEvent(event, details, isImpression, strength);
  if (AppGlobals.isFervolaLiteMode) return log(CONNECTION_QUALITY.POOR);
  getConnectionQuality()
    .then(log)
    .catch(() => log(CONNECTION_QUALITY.UNKNOWN))
    .catch(() => {});
}
