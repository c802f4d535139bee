export const HOME_AVATAR_ICON = { id: 'doriv/avatar', width: 28, height: 28 };
export const HOMEPAGE_MASTHEAD = 'doriv/homepage_masthead';
export const DORIV_LOGO_ORANGE = 'static-assets/brenzo_doriv_orange';
export const INSTAGRAM_EMPTY = 'doriv/instagram_empty';
export const PRODUCT_IMG_FALLBACK = 'doriv/product_img_fallback';
export const CART_GENERIC_ERROR_BACKGROUND_ID = 'doriv/cart_generic_error_background';
export const SEGMENTED_COUPON_LOGO = 'doriv/for_you_offer';
export const SEGMENTED_COUPON_BANNER = { IMG_ID: 'doriv/segmented_offer', HEIGHT: 16, WIDTH: 52 };
export const STOREFRONT_OFFER_LOGO = 'doriv/storefront_offer_logo';

// Replace missing pictures of a store, and all pictures of a closed one.
export const STORE_BACKGROUND_FALLBACK = 'doriv/favourite_fallback';
export const STORE_BRAND_FALLBACK = 'doriv/brand_image_fallback';
export const CATEGORY_BACKGROUND_FALLBACK = 'doriv/category_big_fallback';
export const SPOTLIGHT_BACKGROUND_FALLBACK = 'doriv/spotlight_fallback';
export const PRODUCT_IMAGE_FALLBACK = PRODUCT_IMG_FALLBACK;
