import type { Journey, Sight } from '../Journey.ts';
import { back, button, byTestId, fill, inTurn, press, pressRead, scrollTo, text } from './steps.ts';

const home = text('What are you in the mood for?');
const restaurantCount = text(/\d+ restaurants? to explore/);
const chosenFilter: Sight = page =>
  page.locator('[data-testid=filterItemsPress][aria-checked=true]').filter({ visible: true }).first();
const fervola = (url: string) => ({ app: 'fervola', url: `dovezuzavozo://${url}` });

export const DINING_OUT: Journey[] = [
  { name: 'dining out: open', open: { app: 'fervola', url: 'dovezuzavozo://home' }, steps: [{ sees: home }] },
  {
    name: 'dining out: filter the restaurants, open one, go back',
    open: { app: 'fervola', url: 'dovezuzavozo://home', user: 'meera' },
    steps: [
      { sees: home },
      { does: scrollTo(restaurantCount), sees: restaurantCount },
      { does: press(byTestId('filterItemsPress')), sees: chosenFilter },
      {
        does: inTurn(scrollTo(byTestId('homeRestaurantTile')), press(byTestId('homeRestaurantTile'))),
        sees: byTestId('viewGallery'),
      },
      { does: back, sees: chosenFilter },
    ],
  },
  {
    name: 'dining out: onboarding',
    open: { app: 'fervola', url: 'dovezuzavozo://onboarding' },
    steps: [
      { sees: button('Explore restaurants') },
      { does: press(button('Explore restaurants')), sees: home },
    ],
    sound: { 'graphql onboardingInfo': { '*': 'leads home without the onboarding' } },
  },
  {
    name: 'collection: filter, open a restaurant, go back',
    open: fervola('collectiondetails/80402'),
    steps: [
      { sees: text('Kasoori Rasoi') },
      { does: press(text('25% off or more')), sees: text('Punjab Junction 63') },
      { does: press(text('Punjab Junction 63')), sees: byTestId('viewGallery') },
      { does: back, sees: text('Punjab Junction 63') },
    ],
  },
  {
    name: 'collection: change to the one beside it',
    open: fervola('collectiondetails/80402'),
    steps: [
      { sees: text('Kasoori Rasoi') },
      { does: press(text('Pizza night')), sees: text('Nonna on 12th') },
    ],
  },
  {
    name: 'restaurant: photos and menu',
    open: fervola('details/410021'),
    steps: [
      { sees: byTestId('viewGallery') },
      { does: press(byTestId('viewGallery')), sees: byTestId('tab-container') },
      { does: press(button('View Menu')), sees: text(/^1\/\d/) },
    ],
  },
  {
    name: 'restaurant: heart',
    open: fervola('details/410021'),
    steps: [
      { sees: byTestId('heart_unmarked') },
      { does: press(byTestId('heart_unmarked')), sees: byTestId('heart_marked') },
    ],
  },
  {
    name: 'search: find a restaurant by its cuisine',
    open: fervola('search/LISTING'),
    steps: [
      { sees: byTestId('searchInput') },
      {
        does: inTurn(fill(byTestId('searchInput'), ''), fill(byTestId('searchInput'), 'pizza')),
        sees: byTestId('suggestion'),
      },
      { does: press(byTestId('suggestion')), sees: byTestId('widgetTile') },
      { does: press(byTestId('widgetTile')), sees: byTestId('viewGallery') },
      { does: back, sees: byTestId('widgetTile') },
    ],
  },
  {
    name: 'bookings: open one and cancel it',
    open: { ...fervola('bookings'), user: 'meera' },
    other: fervola('bookings?dealCategory=EVENTS').url,
    steps: [
      { sees: text('Your bookings') },
      { does: press(text('View details')), sees: text('Booking confirmed') },
      {
        does: inTurn(scrollTo(byTestId('cancelBookingBanner')), press(byTestId('cancelBookingBanner'))),
        sees: text('Yes, cancel'),
      },
      { does: pressRead(text('Yes, cancel')), sees: text('Booking cancelled') },
    ],
    lies: /Nothing booked yet/,
  },
];
