import { SERVICES_ORIGIN } from '../settings.mjs';

const SHOPPER = { tid: 'tid-meera', token: 'token-meera', userId: '1001', userName: 'Meera Iyer' };

const doriv = url => ({
  root: 'Doriv',
  props: {
    brenzoHeaders: { ...SHOPPER, lat: 12.9719, lng: 77.6412, postalCode: '560038' },
    brenzoUser: SHOPPER,
    ...(url && { url, deeplinkInfo: { url } }),
  },
});

const fervola = deeplinkInfo => ({
  root: 'Fervola',
  props: {
    brenzoHeaders: { ...SHOPPER, latitude: '12.9719', longitude: '77.6412' },
    buildConfig: { mervanProxyUrl: `${SERVICES_ORIGIN}/graphql`, mervanUserId: SHOPPER.userId },
    deeplinkInfo,
  },
});

export const HOMES = [
  {
    name: "Doriv's home",
    ...doriv(),
    texts: ['Your orders', 'Your order is on the way', 'Carts'],
  },
  {
    name: "Fervola's home",
    ...fervola(),
    texts: ['Your bookings', 'Your table is kept for 15 minutes', 'Pay here and save up to 30%'],
  },
];

/** How the host opens each app, and texts of its first screen, some of which come from the services. */
export const STARTS = [
  ...HOMES,
  {
    name: 'a store by its link',
    ...doriv('brenzo://doriv/store/kiln-and-co'),
    texts: ['Kiln & Co', 'Desert Dusk mug'],
  },
  {
    name: 'a product by its link',
    ...doriv('brenzo://doriv/products/191101/carved-to-order'),
    texts: ['Carved to Order', '₹ 180', 'Add to cart'],
  },
  {
    name: 'a restaurant by its link',
    ...fervola('dovezuzavozo://details/410021'),
    texts: ['Tamarind Courtyard', 'South Indian, Seafood'],
  },
];
