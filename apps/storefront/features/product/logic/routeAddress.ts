import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';

/** The slug that a store's own website has in its host name; empty elsewhere. */
export function getSlugFromPath(): string {
  if (!isPlatform('web') || !globalThis.location?.pathname) return '';
  const [first = '', second = ''] = globalThis.location.hostname.split('.');
  return first === 'www' ? second : first;
}

/** The variant that a link names in its query. */
export const getVariantIdFromPath = (path = '') => /variantId=([^&]*)/.exec(path)?.[1] || undefined;
