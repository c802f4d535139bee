import type { PreviewApp } from '../settings';

/** Links worth trying, offered while one is typed. */
export const LINKS: Record<PreviewApp, string[]> = {
  storefront: ['brenzo://doriv/search', 'brenzo://doriv/account'],
  fervola: ['dovezuzavozo://search', 'dovezuzavozo://bookings'],
  gallery: [],
};
