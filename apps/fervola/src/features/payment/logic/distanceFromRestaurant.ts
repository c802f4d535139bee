import type { GpsLocation } from '@fervola/shell/host/MervanYelvoNativeModule';

const KM_PER_DEGREE = 60 * 1.1515 * 1.609344;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres; nothing where either place is unknown, or where both are the same. `restaurant` is "latitude,longitude". */
export function distanceFromRestaurant(
  { gpsLat, gpsLong }: Partial<GpsLocation>,
  restaurant?: string | null,
) {
  const [latitude = Number.NaN, longitude = Number.NaN] = (restaurant ?? '')
    .split(',')
    .map(Number.parseFloat);
  const here = { latitude: Number(gpsLat), longitude: Number(gpsLong) };
  if (!here.latitude || !here.longitude || Number.isNaN(latitude) || Number.isNaN(longitude))
    return undefined;
  if (here.latitude === latitude && here.longitude === longitude) return undefined;

  const [from, to] = [radians(here.latitude), radians(latitude)];
  const across = radians(here.longitude - longitude);
  const cosine = Math.sin(to) * Math.sin(from) + Math.cos(to) * Math.cos(from) * Math.cos(across);
  return (Math.acos(Math.min(1, cosine)) * 180 * KM_PER_DEGREE) / Math.PI;
}
