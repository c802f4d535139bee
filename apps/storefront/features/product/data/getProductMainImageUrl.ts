import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';

type Item = Parameters<typeof getMediaAssets>[0];
type Size = Parameters<typeof getMediaUrl>[1];

/** The address of a product's first picture or video; null when it has neither. */
export const getProductMainImageUrl = (item: Item, size?: Size, useImageKit?: boolean) =>
  getMediaUrl(getMediaAssets(item)[0], size, useImageKit) ?? null;
