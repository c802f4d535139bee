import type { StoreSettings } from '../data/StoreDetail';

export const COVER_PICTURE_HEIGHT = 324;

/** Of the store's banner: a picture needs the most room, a logo alone some. */
export function getCoverHeight({ backgroundImageId, brandImageId }: StoreSettings) {
  if (backgroundImageId) return COVER_PICTURE_HEIGHT;
  return brandImageId ? 194 : 150;
}
