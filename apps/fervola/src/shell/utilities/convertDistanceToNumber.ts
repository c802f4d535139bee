import { DEFAULT_LOCATION_THRESHOLD } from '../constants';

export function convertDistanceToNumber(value?: string | number | null) {
  const distance = Number(value);
  return Number.isNaN(distance) ? DEFAULT_LOCATION_THRESHOLD : distance;
}
