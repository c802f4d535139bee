export const STORE_DELETED_BG_IMAGE = 'doriv/storefront_store_deleted';
export const STORE_DELETED_BG_IMAGE_WIDTH = 144;
export const STORE_DELETED_BG_IMAGE_HEIGHT = 90;

/** The shade at the top of a cover picture, which keeps the header's icons visible. */
export const COVER_SHADE = ['rgba(0, 0, 0, 0.15)', 'rgba(0, 0, 0, 0)'] as const;

export const POWERED_BY = 'Made with';
export const BRENZO_DORIV = 'Brenzo Doriv';
export const ALERT_HEIGHT = 14;

/** The shade behind the strip on a cover picture, from its right edge. */
export const GRADIENT_COLORS_2 = ['rgba(22, 26, 31, 0.93)', 'rgba(22, 26, 31, 0)'] as const;
export const GRADIENT_LOCATIONS_START = { x: 1, y: 1 };
export const GRADIENT_LOCATIONS_END = { x: 0.2, y: 1 };
