import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import type { StoreRecord } from './StoreDetail';

/** A store, or a media id. */
type Source = string | Pick<StoreRecord, 'settings'>;
type Size = Parameters<typeof getMediaUrl>[1];

const SIZE: Size = { width: 100, height: 100 };

const urlOf = (id: string | undefined, size: Size, useImageKit: boolean) =>
  id ? getMediaUrl(id, size, useImageKit) : null;

/** The address of a store's logo; null when it has none. */
export const getStoreBrandImageUrl = (source: Source, size = SIZE, useImageKit = false) =>
  urlOf(typeof source === 'string' ? source : source.settings.brandImageId, size, useImageKit);

/** The address of a store's cover; null when it has none. */
export const getStoreBackgroundImageUrl = (source: Source, size = SIZE, useImageKit = false) =>
  urlOf(typeof source === 'string' ? source : source.settings.backgroundImageId, size, useImageKit);
