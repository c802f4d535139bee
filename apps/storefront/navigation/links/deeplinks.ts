import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';

/** The prefix of the host app's links into the storefront. */
export const BRENZO_DEEPLINK_SCHEME = 'brenzo://doriv';
export const OWN_SCHEME = 'brenzokivos://';

const PLATFORM_SITES = [
  'sellerguide',
  'shop',
  'blog',
  'stories',
  'reviews',
  'discover',
  'vidoes',
  'surprise',
  'offers',
  'gifting',
  'desktop',
];

/** Addresses of the platform's own pages, which open in a browser. */
export const BLACKLISTED_DEEPLINKS = [
  DORIV_DOMAIN,
  `www.${DORIV_DOMAIN}`,
  DORIV_SITE_DOMAIN,
  `www.${DORIV_SITE_DOMAIN}`,
  ...PLATFORM_SITES.map(site => `${site}.${DORIV_DOMAIN}`),
].map(host => `https://${host}`);

/**
 * Whether the link leads to one of these pages, and not to a lookalike such as
 * "https://doriv.example.evil.example".
 */
export const isPlatformPage = (url: string) =>
  BLACKLISTED_DEEPLINKS.includes(/^https:\/\/[^/?#]+/.exec(url)?.[0] ?? '');
