import { Linking } from 'react-native';
import { BASE_GOOGLE_MAPS_DISTANCE_URL, BASE_GOOGLE_MAPS_URL } from '../constants';
import { isIOS } from '../platformFlags';

type Coordinate = number | string;
type Point = { lat: Coordinate; lng: Coordinate };

const textOf = (latitude: Coordinate, longitude: Coordinate) => `${Number(latitude)},${Number(longitude)}`;
const searchUrl = (point: string, label: string) =>
  `${BASE_GOOGLE_MAPS_URL}${point}(${encodeURIComponent(label)})`;

async function openMap(url: string, fallback: string, point: string) {
  try {
    await Linking.openURL((await Linking.canOpenURL(url)) ? url : fallback);
  } catch {
    // iOS has its own maps app.
    if (isIOS) await Linking.openURL(`maps:0,0?q=${point}`).catch(() => {});
  }
}

export function openGoogleMaps(latitude: Coordinate, longitude: Coordinate, label: string) {
  const point = textOf(latitude, longitude);
  const url = searchUrl(point, label);
  return openMap(isIOS ? `${BASE_GOOGLE_MAPS_URL}${encodeURIComponent(label)}@${point}` : url, url, point);
}

/** Opens the route by car. */
export function openGoogleMapsDistanceMode(destination: Point, origin: Point, label: string) {
  const from = textOf(origin.lat, origin.lng);
  const to = textOf(destination.lat, destination.lng);
  const url = `${BASE_GOOGLE_MAPS_DISTANCE_URL}${from}&destination=${to}&travelmode=driving`;
  return openMap(url, searchUrl(to, label), to);
}
