import type { StoreSettings } from '../data/StoreDetail';

/** Of the store's banner: a picture needs the most room, a logo alone some. */
export function getCoverHeight({ backgroundImageId, brandImageId }: StoreSettings) {
  if (backgroundImageId) return 324;
  return brandImageId ? 194 : 150;
}
