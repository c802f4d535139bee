import { getMediaUrl } from '@storefront/ui-kit/media/getMediaUrl';
import type { StoreRecord } from './data/StoreDetail';

/** The address of a store's logo, asked for by the store or by the logo's media id; null when there is none. */
export function getStoreBrandImageUrl(
  source: string | Pick<StoreRecord, 'settings'>,
  size: { width?: number; height?: number } = { width: 100, height: 100 },
) {
  const id = typeof source === 'string' ? source : source.settings.brandImageId;
  return id ? getMediaUrl(id, size) : null;
}
