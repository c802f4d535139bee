import { AppGlobals } from '../AppGlobals';
import { CONNECTION_QUALITY, LITE_MODE_STATUS } from '../constants';
import { getConnectionQuality } from '../host/hostBridge';
import { convertJsonToString } from './convertJsonToString';
import { logClickEvent, logImpression } from './logging';
import { LOG_OBJECT_VALUE, LOG_SCREEN_NAME } from './vocabulary';

type LogArguments = [
  screenName: string,
  objectName: string,
  objectValue: string,
  position?: number,
  payload?: string | null,
  isImpression?: boolean,
];

function contextOf(
  screenName: string,
  objectValue: string,
  payload: string | null | undefined,
  network_Strength: string,
) {
  switch (objectValue) {
    case LOG_OBJECT_VALUE.ARE_YOU_HERE_CLICK:
      return payload && { restaurant_id: JSON.parse(payload).restaurant_id, network_Strength };
    case LOG_OBJECT_VALUE.BACK_CLICK:
      return { lite_mode_status: LITE_MODE_STATUS.OFF, network_Strength };
    case LOG_OBJECT_VALUE.LITE_MODE: {
      const isHome = screenName === LOG_SCREEN_NAME.FV_HOME;
      return { lite_mode_status: isHome ? LITE_MODE_STATUS.ON : LITE_MODE_STATUS.OFF, network_Strength };
    }
    case LOG_OBJECT_VALUE.SEARCH_RESTRO_CLICK:
      return { network_strength: CONNECTION_QUALITY.POOR };
    case LOG_OBJECT_VALUE.NETWORK_STRENGTH:
      return { network_Strength: payload === CONNECTION_QUALITY.POOR ? payload : network_Strength };
  }
}

export function logConnectionQualityEvent(
  screenName: string,
  objectName: string,
  objectValue: string,
  position: number | undefined,
  payload: string | null | undefined,
  networkStrength: string,
  isImpression?: boolean,
) {
  const context = contextOf(screenName, objectValue, payload, networkStrength);
  const log = isImpression ? logImpression : logClickEvent;
  log(screenName, objectName, objectValue, position, context ? convertJsonToString(context) : '');
}

/** Asks the host for the network's quality, then sends the record with it. */
export function callConnectionQualityEvents(
  ...[screenName, objectName, objectValue, position, payload, isImpression]: LogArguments
) {
  const log = (strength: string) =>
    logConnectionQualityEvent(screenName, objectName, objectValue, position, payload, strength, isImpression);
  getConnectionQuality()
    .then(log)
    .catch(() => log(CONNECTION_QUALITY.UNKNOWN))
    .catch(() => {});
}

/** Logs clicks or impressions together with the network's quality, which lite mode knows already. */
export function setNetworkStrengthEvents(...record: LogArguments) {
  if (!AppGlobals.isFervolaLiteMode) return callConnectionQualityEvents(...record);
  const [screenName, objectName, objectValue, position, payload, isImpression] = record;
  logConnectionQualityEvent(
    screenName,
    objectName,
    objectValue,
    position,
    payload,
    CONNECTION_QUALITY.POOR,
    isImpression,
  );
}
