export const COPIES = { SHOP_NOW: 'Shop Now' };
