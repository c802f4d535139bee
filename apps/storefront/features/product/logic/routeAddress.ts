import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

/** The slug in the host name of a store's own website; empty elsewhere. */
export function getSlugFromPath(): string {
  if (!isPlatform('web') || !globalThis.location?.pathname) return '';
  const [first = '', second = ''] = globalThis.location.hostname.split('.');
  return first === 'www' ? second : first;
}

/** The variant that a link names in its query. */
export const getVariantIdFromPath = (path = '') => /variantId=([^&]*)/.exec(path)?.[1] || undefined;
