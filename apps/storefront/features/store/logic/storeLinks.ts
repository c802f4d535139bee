import {
  DEFAULT_STORE_VERSION,
  DORIV_DOMAIN,
  DORIV_SITE_DOMAIN,
} from '@storefront/shell/constants/addresses';

export const getStoreDomain = (storeVersion?: string) =>
  storeVersion === DEFAULT_STORE_VERSION ? DORIV_DOMAIN : DORIV_SITE_DOMAIN;

/** Slugs can come from outside, so they are encoded: otherwise they could lead to another host. */
export const getStoreUrl = (slug: string, domain: string) => `https://${encodeURIComponent(slug)}.${domain}`;

export type Shared = {
  product?: { id: string } | null;
  order?: { id: string; key: string } | null;
  story?: { id: string };
};

/** The address of a store's product, order or story, or of the store itself. */
export function linkTo({ product, order, story }: Shared, slug: string, storeVersion?: string) {
  const store = getStoreUrl(slug, getStoreDomain(storeVersion));
  if (product) return `${store}/products/${encodeURIComponent(product.id)}`;
  if (order) {
    return `${store}/order/${encodeURIComponent(order.id)}?orderKey=${encodeURIComponent(order.key)}`;
  }
  return story ? `${store}?story_id=${encodeURIComponent(story.id)}` : store;
}
