import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';

type Item = Parameters<typeof getMediaAssets>[0];
type Size = Parameters<typeof getMediaUrl>[1];

/** The addresses of all pictures and videos of a product. */
export const getProductImages = (item: Item, size?: Size, useImageKit?: boolean) =>
  getMediaAssets(item).map(id => getMediaUrl(id, size, useImageKit));
