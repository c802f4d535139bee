import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';

/** How the host app names a place in the storefront. */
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

/** Where the platform's own pages are, which a browser shows. */
export const BLACKLISTED_DEEPLINKS = [
  DORIV_DOMAIN,
  `www.${DORIV_DOMAIN}`,
  DORIV_SITE_DOMAIN,
  `www.${DORIV_SITE_DOMAIN}`,
  ...PLATFORM_SITES.map(site => `${site}.${DORIV_DOMAIN}`),
].map(host => `https://${host}`);

/** Whether the link leads there, not to a lookalike such as "https://doriv.example.evil.example". */
export const isPlatformPage = (url: string) =>
  BLACKLISTED_DEEPLINKS.includes(/^https:\/\/[^/?#]+/.exec(url)?.[0] ?? '');
