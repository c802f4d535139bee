const port = (name, fallback) => Number(process.env[name] || fallback);

export const PREVIEW_PORT = port('PREVIEW_PORT', 4000);
export const SERVICES_PORT = port('SERVICES_PORT', 4010);
export const PREVIEW_ORIGIN = `http://localhost:${PREVIEW_PORT}`;
export const SERVICES_ORIGIN = `http://localhost:${SERVICES_PORT}`;

const UNUSED_BY_BROWSER = [
  // Chromium's own address bar consists of pages, each as expensive as one of ours.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  // The rest repeats Playwright's own list, as only the last such list counts.
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

/** The options with which journeys and measurements start their browser. */
export const browserOptions = executablePath => ({
  executablePath: executablePath || undefined,
  args: [`--disable-features=${UNUSED_BY_BROWSER}`],
  // Pages have to fit beside them on a computer.
  ignoreDefaultArgs: ['--hide-scrollbars'],
});

/** The settings of a build for the preview, with local services only. */
export const PREVIEW_BUILD = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_PUBLIC_SERVICES_ORIGIN: SERVICES_ORIGIN,
  EXPO_PUBLIC_APP_ENV: 'preview',
  EXPO_PUBLIC_CONSUMER_SERVICE_HOST: `${SERVICES_ORIGIN}/consumer`,
  EXPO_PUBLIC_SELLER_SERVICE_HOST: `${SERVICES_ORIGIN}/seller`,
  EXPO_PUBLIC_CHAT_SERVICE_HOST: `${SERVICES_ORIGIN}/chat`,
  EXPO_PUBLIC_PUBNUB_ORIGIN: `${SERVICES_ORIGIN}/realtime`,
  EXPO_PUBLIC_PUBNUB_PUBLISH_KEY: 'local',
  EXPO_PUBLIC_PUBNUB_SUBSCRIBE_KEY: 'local',
  EXPO_PUBLIC_CLOUDINARY_BASE_URL: `${SERVICES_ORIGIN}/cdn`,
  EXPO_PUBLIC_MEDIA_BASE_URL: `${SERVICES_ORIGIN}/cdn/kivo/image/upload/kivo-assets`,
  EXPO_PUBLIC_IMAGEKIT_MEDIA_BASE_URL: `${SERVICES_ORIGIN}/media`,
  EXPO_PUBLIC_IMAGEKIT_CLOUDNAME: 'kivo',
  EXPO_PUBLIC_CASHFREE_ENDPOINT: `${SERVICES_ORIGIN}/gateway/pg`,
  EXPO_PUBLIC_JUSPAY_ENDPOINT: `${SERVICES_ORIGIN}/cards`,
  EXPO_PUBLIC_ANALYTICS_ENABLED: 'true',
  EXPO_PUBLIC_ANALYTICS_URL: `${SERVICES_ORIGIN}/collector`,
  EXPO_PUBLIC_GOOGLE_STATIC_MAP_API_URL: `${SERVICES_ORIGIN}/maps/api/staticmap`,
  EXPO_PUBLIC_LOCATION_SERVICE_API_URL: `${SERVICES_ORIGIN}/maps`,
  EXPO_PUBLIC_MAP_TILES_URL: `${SERVICES_ORIGIN}/maps/tiles`,
  EXPO_PUBLIC_META_GRAPH_API_URL: `${SERVICES_ORIGIN}/graph`,
  EXPO_PUBLIC_TERMS_AND_CONDITIONS_URL: `${SERVICES_ORIGIN}/site/terms-of-use`,
  EXPO_PUBLIC_FERVOLA_MEDIA_BASE_URL: `${SERVICES_ORIGIN}/fervola-media`,
};

/** The settings of every build for phones. */
export const PHONE_BUILD = {
  NODE_ENV: 'production',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // React Native's `fetch` instead of Expo's, whose messages for failures are Android's. The chat's library
  // mistakes "connection abort", which follows a change from Wi-Fi to mobile data, for a request that it
  // cancelled itself, and then stops listening.
  EXPO_PUBLIC_USE_RN_FETCH: '1',
};
