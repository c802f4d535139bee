import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';
import { encodeUrlPart } from '@storefront/shell/encodeUrlPart';
import { BRENZO_DEEPLINK_SCHEME, OWN_SCHEME } from './deeplinks';

const DOMAINS = [DORIV_DOMAIN, DORIV_SITE_DOMAIN].map(domain => domain.replaceAll('.', '\\.')).join('|');
const STORE_LINK = new RegExp(`^https?://([^/?#]+)\\.(?:${DOMAINS})(?=$|[/?#])(.*)$`, 's');
/** Some versions of the host name the storefront twice in a link. */
const HOST_LINK = new RegExp(`^${BRENZO_DEEPLINK_SCHEME}(?:/doriv)?(?=$|[/?#])`);
const OWN_LINK = new RegExp(`^${OWN_SCHEME}(?:doriv(?=$|[/?#]))?`);

/** A product's path needs its store, too, so the store's slug is appended. */
function withSlug(place: string, slug: string): string {
  const end = place.search(/[?#]|$/);
  const path = place.slice(0, end).replace(/\/+$/, '');
  const segments = path.split('/');
  if (segments[1] !== 'products' || segments.includes(slug)) return place;
  return `${path}/${slug}${place.slice(end)}`;
}

/** Converts a link to the storefront into the form that the route tables know; null for any other link. */
export function rewriteLink(url: string): string | null {
  const [, slug, rest] = STORE_LINK.exec(url) ?? [];
  if (slug) {
    const store = `${BRENZO_DEEPLINK_SCHEME}/store/${slug}`;
    if (!rest) return store;
    const place = withSlug(rest.startsWith('/') ? rest : `/${rest}`, slug);
    const [, story] = /[?&]story_id=([^&#]+)/.exec(rest) ?? [];
    return `${store}?initialPath=${encodeUrlPart(place)}${story ? `&storyId=${story}` : ''}`;
  }
  if (HOST_LINK.test(url)) return url.replace(HOST_LINK, BRENZO_DEEPLINK_SCHEME);
  return OWN_LINK.test(url) ? url.replace(OWN_LINK, OWN_SCHEME) : null;
}
