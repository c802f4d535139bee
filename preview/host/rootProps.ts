import { CONFIG_INFO } from '../../services/seeds/configInfo.ts';
import { SERVICES_ORIGIN } from '../services';
import { type PreviewApp, settings, storePage } from '../settings';
import { DEVICE, session, sessionHeaders } from './session';

/** The props that the host gives to each root. */
export const ROOT_PROPS: Record<PreviewApp, () => Record<string, unknown>> = {
  gallery: () => ({}),
  store: () => ({ slug: storePage?.slug }),

  storefront: () => ({
    ...(settings.hasHeaders && {
      brenzoHeaders: {
        ...sessionHeaders(session.shopper),
        ...DEVICE,
        lat: session.place.latitude,
        lng: session.place.longitude,
        postalCode: session.place.postalCode,
        configInfo: CONFIG_INFO,
      },
      brenzoUser: { userId: session.shopper?.userId ?? '0', userName: session.shopper?.name ?? '' },
    }),
    ...(settings.url && { url: settings.url, deeplinkInfo: { url: settings.url } }),
  }),

  fervola: () => ({
    ...(settings.hasHeaders && {
      brenzoHeaders: {
        ...sessionHeaders(session.shopper),
        ...DEVICE,
        latitude: String(session.place.latitude),
        longitude: String(session.place.longitude),
      },
    }),
    buildConfig: {
      mervanProxyUrl: `${SERVICES_ORIGIN}/graphql`,
      mediaConfig: { imageFormat: 'f_webp', videoFormat: '' },
      mervanUserId: session.shopper?.userId ?? '',
      webHostUrl: 'https://www.brenzo.example',
    },
    deeplinkInfo: settings.url,
    mervanFlags: {
      // With any other variant the app leaves table bookings to the host.
      combinedInventoryXpEnabled: 'Combined-Inv-RN-Default',
      delayedSplashEnabled: true,
      ...Object.fromEntries(settings.flags.map(flag => [flag, true])),
    },
    isLegacyApp: false,
    showXpEnabledSearch: false,
  }),
};
