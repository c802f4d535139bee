import { SERVICES_ORIGIN } from '../settings.mjs';

const SHOPPER = { tid: 'tid-meera', token: 'token-meera', userId: '1001', userName: 'Meera Iyer' };
const GUEST = { tid: 'tid-guest' };
const DEBTOR = { tid: 'tid-kavita', token: 'token-kavita', userId: '1003', userName: 'Kavita' };

const doriv = (url, shopper = SHOPPER) => ({
  root: 'Doriv',
  props: {
    brenzoHeaders: { ...shopper, lat: 12.9719, lng: 77.6412, postalCode: '560038' },
    brenzoUser: shopper,
    ...(url && { url, deeplinkInfo: { url } }),
  },
});

const insideStore = (path, shopper) =>
  doriv(`brenzo://doriv/store/kiln-and-co?initialPath=${encodeURIComponent(path)}`, shopper);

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

/**
 * How the host opens each app, and texts of its first screen, some of which come from the services. `presses`
 * continue from there: each text, label or test id that is pressed, and the texts that it brings. What is open
 * `below` ends as soon as the new one stands.
 */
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
  {
    name: "a restaurant above Fervola's home",
    below: HOMES[1],
    ...fervola('dovezuzavozo://details/410021'),
    texts: ['Tamarind Courtyard'],
    presses: { Back: HOMES[1].texts },
  },
  {
    name: 'a chat',
    ...doriv('brenzo://doriv/chat/1001'),
    texts: ['Kiln & Co', 'Even nicer than in the pictures.'],
  },
  {
    name: "a payment on the bank's page",
    ...insideStore('/payment?orderId=720499', DEBTOR),
    texts: ['Net Banking', '₹544'],
    presses: { 'HDFC Bank': ['Pay Now'], 'Pay Now': ['Make Payment'] },
  },
  {
    name: 'the login',
    ...insideStore('/auth', GUEST),
    texts: ['Almost there'],
  },
  {
    name: 'an address on the map',
    ...insideStore('/address'),
    texts: ['Add your delivery address'],
    presses: { 'Use my current location via GPS': ['12th Main Road', 'Select & Proceed'] },
  },
  {
    name: 'an appointment on a picked date',
    ...doriv('brenzo://doriv/products/191109/carved-to-order'),
    texts: ['Look around the workshop'],
    presses: { 'Book now': ['Select your preferred date'], 'appointment-date': [] },
  },
  {
    // After the appointment, which this store offers only once the cart is empty.
    name: 'a cart',
    ...doriv('https://carved-to-order.doriv.example/cart?key=made-for-you'),
    texts: ['CUSTOM PRODUCTS', '₹1,960.50'],
  },
  {
    name: "a restaurant's photos",
    ...fervola('dovezuzavozo://gallery/410021'),
    texts: ['Photos'],
    presses: { 'image-element': ['9/9'] },
  },
  {
    name: 'a booking',
    ...fervola('dovezuzavozo://buydealreview/?restaurantId=410021'),
    texts: ['Nothing to pay now'],
    presses: { 'Confirm booking': ['Booking confirmed'] },
  },
  {
    name: "a deal's cart",
    ...fervola('dovezuzavozo://dealcatalog/410021'),
    texts: ['Lunch for two'],
    presses: {
      Add: ['Valid for 30 days'],
      confirmButton: ['Proceed'],
      Proceed: ['Proceed to pay'],
    },
  },
  {
    name: 'a bill',
    ...fervola('dovezuzavozo://pay/410021/500'),
    texts: ['Restaurant discount (25%)', 'Proceed to pay ₹384'],
  },
];
