import { AppConfig } from '../AppConfig';

/** The domains of the stores: a store's address is its slug + "." + one of these. */
export const DORIV_DOMAIN = process.env.EXPO_PUBLIC_DORIV_DOMAIN ?? 'doriv.example';
export const DORIV_SITE_DOMAIN = process.env.EXPO_PUBLIC_DORIV_SITE_DOMAIN ?? 'doriv-site.example';

/** Matches the host name of a store, but no lookalike. */
export const DORIV_DOMAIN_REGEX = new RegExp(`^.+\\.${DORIV_DOMAIN.replaceAll('.', '\\.')}$`, 'i');

export const DEFAULT_STORE_VERSION = 'v1-store';
export const TERMS_AND_CONDITIONS_URL =
  process.env.EXPO_PUBLIC_TERMS_AND_CONDITIONS_URL ?? `https://${DORIV_DOMAIN}/terms-of-use`;
/** The sellers' own app in the two app stores. */
export const SELLER_APP_LINKS = {
  ios: process.env.EXPO_PUBLIC_SELLER_APP_IOS_URL ?? `https://${DORIV_DOMAIN}/seller-app/ios`,
  android: process.env.EXPO_PUBLIC_SELLER_APP_ANDROID_URL ?? `https://${DORIV_DOMAIN}/seller-app/android`,
};
/** Opens the host app at its list of the shopper's stores. */
export const DORIV_ACTIVITY_PAGE =
  process.env.EXPO_PUBLIC_DORIV_ACTIVITY_PAGE_URL ?? `https://${DORIV_DOMAIN}/activity`;
export const WHATSAPP_SHARE_URL = process.env.EXPO_PUBLIC_WHATSAPP_SHARE_URL ?? 'https://wa.me';

/** Shows a location in the browser's maps. */
export const MAP_SEARCH_URL = process.env.EXPO_PUBLIC_MAP_SEARCH_URL ?? 'https://www.google.com/maps/search/';

export const GOOGLE_API_KEY = AppConfig.GOOGLE_API_KEY;
export const GOOGLE_STATIC_MAP_API_URL =
  process.env.EXPO_PUBLIC_GOOGLE_STATIC_MAP_API_URL ?? 'https://maps.googleapis.com/maps/api/staticmap';
