import type { Purchase } from '../carts/Cart.ts';
import { clockText, dayName, fullDate } from '../days.ts';
import type { Asker } from '../diners.ts';
import { icon, YELVO_LOGO } from '../media.ts';
import { type Restaurant, restaurantOf } from '../restaurants.ts';
import { link, points, rupees } from '../widgets.ts';
import type { Booking } from './Booking.ts';

export const bookedRestaurant = ({ id, name, locality, city, latitude, longitude }: Restaurant) => ({
  id,
  name,
  locality,
  city,
  locationInfo: { lat: latitude.toFixed(4), long: longitude.toFixed(4) },
  phoneNumber: `080 4718 ${id.slice(-4)}`,
});

const slotName = (clock: string) => (clock < '11:00' ? 'Breakfast' : clock < '17:00' ? 'Lunch' : 'Dinner');

const LOOKS: Record<Booking['status'], { color: string; event: string }> = {
  Confirmed: { color: '#1BA672', event: 'confirmed' },
  Cancelled: { color: '#C93220', event: 'cancelled' },
  Redeemed: { color: '#60646C', event: 'redeemed' },
  Paid: { color: '#1BA672', event: 'paid' },
};

export const statusStyle = (status: Booking['status']) => ({
  variant: 'body_B2_Bold',
  style: { color: LOOKS[status].color },
});

export const detailLink = ({ orderId, purchase }: Booking) =>
  `deal-detail/${orderId}?dealCategory=${purchase?.category ?? ''}`;

const button = (text: string, to: string, variant: string) => ({
  text,
  link: link(to).link,
  subtext: variant,
  metaInfo: { ctaBgColor: '#FF5200', ctaTextColor: '#FFFFFF' },
});

/** Only a table's bill is still open; vouchers and tickets are paid. */
const payButton = ({ status, purchase, restaurantId }: Booking) =>
  status === 'Confirmed' && purchase?.category !== 'EVENTS' && !purchase?.vouchers
    ? [button('Pay bill', `pay/${restaurantId}`, 'primary')]
    : [];

export function remindersOf({ category, vouchers }: Purchase) {
  if (vouchers) return ['Redeem at the restaurant, before you order', 'Use all of it in one visit'];
  return category === 'EVENTS'
    ? ['Arrive 10 minutes early', 'Show your code at the entrance']
    : ['Your table is kept for 15 minutes', 'Pay your bill in the app to get the discount'];
}

/** The actions on a booking's own page. */
export const actionsOn = (booking: Booking) => [
  button('View menu', `gallery/${booking.restaurantId}/true`, 'secondary'),
  ...payButton(booking),
];

export function bookingCard(booking: Booking) {
  const { orderId, restaurantId, price, purchase, status } = booking;
  const restaurant = restaurantOf(restaurantId);
  if (!purchase || !restaurant) return null;
  const { category, title, date, clock, guests, vouchers } = purchase;

  return {
    __typename: 'BookingDealInfo',
    bookingStatus: status,
    bookingStatusColor: LOOKS[status].color,
    bookingStatusEventName: LOOKS[status].event,
    bookingStatusStyle: statusStyle(status),
    bookingDetailDeeplink: link(detailLink(booking)).link,
    ctaLink: link(detailLink(booking)).link,
    dealCategory: category,
    // Vouchers have no date.
    ...(vouchers
      ? { dealValidityInfo: { availabilityDay: 'Any day', validityDate: 'Within 30 days' } }
      : {
          dateTimeInfo: { day: dayName(date), date: fullDate(date), timeString: clockText(clock) },
          slotType: slotName(clock),
          guestCount: String(guests),
        }),
    restaurantInfo: bookedRestaurant(restaurant),
    offerLogo: {
      text: title,
      logo: icon('offer'),
      gradientColors: ['#FFB48F', '#FFF0E8'],
      logoStyle: { imageStyle: points(24, 24), containerStyle: {}, imageContainer: {} },
    },
    yelvoExclusiveLogo:
      restaurant.isMembersOnly && category === 'Pre-Book' ? { text: 'with', logo: YELVO_LOGO } : null,
    ticketCtx: {
      orderId,
      effectivePrice: price.amount ? rupees(price.toPay) : undefined,
      cartType: 'DEAL_TICKET_PAYMENT',
      dealCategory: category,
    },
    actionCta: [button('View details', detailLink(booking), 'secondary'), ...payButton(booking)],
    subheading:
      status === 'Confirmed' && category === 'RESERVATION' ? 'Your table is kept for 15 minutes' : null,
    subheadingColor: 'text_Med_Emphasis',
    backgroundGradient: { startColorHexcode: '#FFF7F2', endColorHexcode: '#FFFFFF' },
    shareText: vouchers
      ? `I have vouchers for ${restaurant.name}. When shall we go?`
      : `I booked ${restaurant.name} for ${dayName(date)}, ${clockText(clock)}. See you there!`,
  };
}

/** Future bookings, for the home, the pay-bill page and the restaurant's page. */
export const bookingCards = ({ diner }: Asker, restaurantId?: string) =>
  diner.bookings
    .filter(({ status }) => status === 'Confirmed')
    .filter(booking => !restaurantId || booking.restaurantId === restaurantId)
    .map(bookingCard)
    .filter(card => card !== null);
