import type { StoreSettings } from '../data/StoreDetail';

export const COVER_PICTURE_HEIGHT = 324;

/** The height of the store's cover: largest for a picture, smaller for a logo alone. */
export function getCoverHeight({ backgroundImageId, brandImageId }: StoreSettings) {
  if (backgroundImageId) return COVER_PICTURE_HEIGHT;
  return brandImageId ? 194 : 150;
}
