import { STORE_POLICY, UNIT_OPTIONS_MAP } from '../copies';

/** The store's return window as text; empty when the seller hasn't set one. */
export function getReturnSettingInfoText(enabled?: boolean, duration?: number, unit = '') {
  const word = (UNIT_OPTIONS_MAP as Record<string, string | undefined>)[unit] ?? unit.toLowerCase();
  if (!enabled) return STORE_POLICY.NOT_ALLOWED;
  return duration && word ? `Accepting ${duration} ${word} from delivery time` : '';
}
