import { STORE_POLICY, UNIT_OPTIONS_MAP } from '../copies';

/** How long a store takes things back. */
export function getReturnSettingInfoText(enabled?: boolean, duration?: number, unit = '') {
  const word = (UNIT_OPTIONS_MAP as Record<string, string | undefined>)[unit] ?? unit.toLowerCase();
  return enabled ? `Accepting ${duration} ${word} from delivery time` : STORE_POLICY.NOT_ALLOWED;
}
