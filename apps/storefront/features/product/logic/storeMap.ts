import { platformOS } from '@platform/platformOS';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import {
  GOOGLE_API_KEY,
  GOOGLE_STATIC_MAP_API_URL,
  MAP_SEARCH_URL,
} from '@storefront/shell/constants/addresses';
import { PixelRatio } from 'react-native';

type Store = Pick<StoreRecord, 'name' | 'address'>;

/** "lat,lng" and the first letter of the store's name; null when the location is unknown. */
function placeOf({ name, address }: Store) {
  const [lat, lng] = [address?.lat, address?.lng].map(coordinate => String(coordinate ?? '').trim());
  return lat && lng ? { position: `${lat},${lng}`, label: [...name][0] ?? '' } : null;
}

/** The link that opens the phone's maps at the store. */
export function getStoreMapUrl(store: Store, os: string = platformOS): string | null {
  const place = placeOf(store);
  if (!place) return null;
  const label = encodeURIComponent(place.label);
  if (os === 'ios') return `maps:0,0?q=${label}@${place.position}`;
  if (os === 'android') return `geo:0,0?q=${place.position}(${label})`;
  return `${MAP_SEARCH_URL}?api=1&query=${encodeURIComponent(place.position)}`;
}

const IMAGE_WIDTH = 250;

/** The address of a map picture around the store, with a marker in this colour. */
export function getStoreMapImageUrl(store: Store, color: string, height = 80): string | null {
  const place = placeOf(store);
  if (!place) return null;
  const marker = color.startsWith('#') ? `0x${color.slice(1)}` : '0xFF0000';
  const query = {
    center: place.position,
    zoom: '14',
    size: [IMAGE_WIDTH, height].map(PixelRatio.getPixelSizeForLayoutSize).join('x'),
    key: GOOGLE_API_KEY,
    markers: `size:mid|color:${marker}|label:${place.label}|${place.position}`,
  };
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  return `${GOOGLE_STATIC_MAP_API_URL}?${pairs.join('&')}`;
}
