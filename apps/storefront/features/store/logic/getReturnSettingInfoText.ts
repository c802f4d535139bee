import { STORE_POLICY, UNIT_OPTIONS_MAP } from '../copies';

/** How long a store takes things back; empty where the seller hasn’t said. */
export function getReturnSettingInfoText(enabled?: boolean, duration?: number, unit = '') {
  const word = (UNIT_OPTIONS_MAP as Record<string, string | undefined>)[unit] ?? unit.toLowerCase();
  if (!enabled) return STORE_POLICY.NOT_ALLOWED;
  return duration && word ? `Accepting ${duration} ${word} from delivery time` : '';
}
