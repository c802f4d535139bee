import type { PreviewApp } from '../settings';

/** Suggestions for the link field. */
export const LINKS: Record<PreviewApp, string[]> = {
  storefront: [
    'brenzo://doriv/search',
    'brenzo://doriv/store/kiln-and-co',
    'brenzo://doriv/carts',
    'brenzo://doriv/account/help',
  ],
  fervola: [
    'dovezuzavozo://onboarding',
    'dovezuzavozo://home',
    'dovezuzavozo://bookings',
    'dovezuzavozo://details/410021',
  ],
  gallery: [],
  store: [],
};
