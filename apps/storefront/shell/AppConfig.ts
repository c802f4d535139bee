import { platformOS } from '@platform/platformOS';

/**
 * Each setting with the build's value. The variables must be written out in full, as the bundler replaces
 * them by their values. Keys have no default, so that none is in the source.
 */
export const BUILD_DEFAULTS = {
  APP_ENV: process.env.EXPO_PUBLIC_APP_ENV ?? 'production',
  CONSUMER_SERVICE_HOST: process.env.EXPO_PUBLIC_CONSUMER_SERVICE_HOST ?? 'https://consumer.doriv.example',
  SELLER_SERVICE_HOST: process.env.EXPO_PUBLIC_SELLER_SERVICE_HOST ?? 'https://seller.doriv.example',
  CHAT_SERVICE_HOST: process.env.EXPO_PUBLIC_CHAT_SERVICE_HOST ?? 'https://chat.doriv.example',
  MEDIA_BASE_URL:
    process.env.EXPO_PUBLIC_MEDIA_BASE_URL ?? 'https://images.doriv.example/kivo/image/upload/kivo-assets',
  IMAGEKIT_MEDIA_BASE_URL: process.env.EXPO_PUBLIC_IMAGEKIT_MEDIA_BASE_URL ?? 'https://media.doriv.example',
  IMAGEKIT_CLOUDNAME: process.env.EXPO_PUBLIC_IMAGEKIT_CLOUDNAME ?? 'kivo',
  /** Empty for the service's own address. */
  PUBNUB_ORIGIN: process.env.EXPO_PUBLIC_PUBNUB_ORIGIN ?? '',
  PUBNUB_PUBLISH_KEY: process.env.EXPO_PUBLIC_PUBNUB_PUBLISH_KEY ?? '',
  PUBNUB_SUBSCRIBE_KEY: process.env.EXPO_PUBLIC_PUBNUB_SUBSCRIBE_KEY ?? '',
  CASHFREE_ENDPOINT: process.env.EXPO_PUBLIC_CASHFREE_ENDPOINT ?? 'https://api.cashfree.com/pg',
  JUSPAY_ENDPOINT: process.env.EXPO_PUBLIC_JUSPAY_ENDPOINT ?? 'https://api.juspay.in',
  ANALYTICS_APP_NAME: process.env.EXPO_PUBLIC_ANALYTICS_APP_NAME ?? 'doriv-consumer',
  ANALYTICS_ENABLED: process.env.EXPO_PUBLIC_ANALYTICS_ENABLED ?? 'false',
  ANALYTICS_EVENT_NAME: process.env.EXPO_PUBLIC_ANALYTICS_EVENT_NAME ?? 'doriv_consumer_event',
  ANALYTICS_SCHEMA_VERSION: process.env.EXPO_PUBLIC_ANALYTICS_SCHEMA_VERSION ?? '1.0.0',
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL ?? 'https://collector.doriv.example',
  GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '',
  NEW_RELIC_INSIGHTS_ENDPOINT: process.env.EXPO_PUBLIC_NEW_RELIC_INSIGHTS_ENDPOINT ?? '',
  NEW_RELIC_API_KEY: process.env.EXPO_PUBLIC_NEW_RELIC_API_KEY ?? '',
};

type AppConfigKey = keyof typeof BUILD_DEFAULTS;

/** The build's value; on the web, the page's configuration record takes precedence. */
export function getConfig(key: AppConfigKey, buildDefault: string): string {
  if (platformOS !== 'web') return buildDefault;
  const page = (globalThis as { __DORIV_CONFIG__?: unknown }).__DORIV_CONFIG__;
  const value = page && Object.hasOwn(page, key) ? (page as Record<string, unknown>)[key] : undefined;
  return typeof value === 'string' ? value : buildDefault;
}

/** The current settings, each read once. */
export const AppConfig = Object.fromEntries(
  Object.entries(BUILD_DEFAULTS).map(([key, value]) => [key, getConfig(key as AppConfigKey, value)]),
) as Record<AppConfigKey, string>;

export const getAuthHost = () => AppConfig.CONSUMER_SERVICE_HOST;
export const getUserHost = () => AppConfig.CONSUMER_SERVICE_HOST;
export const getMediaHost = () => AppConfig.IMAGEKIT_MEDIA_BASE_URL;
export const getMediaCloudname = () => AppConfig.IMAGEKIT_CLOUDNAME;
