import { clockText, dayAfter, dayAndMonth, dayName, fullDate, hasPassed, weekday } from '../days.ts';
import type { Asker } from '../diners.ts';
import { failure } from '../diners.ts';
import { addressOf, banner, icon, menuPage } from '../media.ts';
import { COUPONS, couponOffer } from '../offers.ts';
import { type Restaurant, restaurantOf } from '../restaurants.ts';
import { link, points, rupees, widget } from '../widgets.ts';
import { eventOf, tableDealsOf, type Voucher, vouchersOf } from './catalogue.ts';

export function knownRestaurant(id: unknown): Restaurant {
  const restaurant = restaurantOf(id);
  if (!restaurant) throw failure('RESTAURANT_NOT_FOUND', 'This restaurant is no longer listed');
  return restaurant;
}

/** Beside the restaurant's name. The app writes a comma after the rating. */
export const infoListOf = ({ rating, ratings, costForTwo }: Restaurant) => [
  { title: rating.toFixed(1), subtitle: `${ratings.toLocaleString('en-IN')} ratings` },
  { title: rupees(costForTwo), subtitle: 'for two' },
];

const DAYS = 14;
const REVIEW = { text: 'Proceed', cta: link('buydealreview/') };

const GROUPS = [
  { id: 1, title: 'Breakfast', clocks: ['08:30', '09:30', '10:30'] },
  { id: 2, title: 'Lunch', clocks: ['12:30', '13:00', '13:30', '14:00', '14:30'] },
  { id: 3, title: 'Dinner', clocks: ['19:00', '19:30', '20:00', '20:30', '21:00', '21:30'] },
];

/** Sundays are booked out; on Fridays there are seats for small groups only. */
const SEATS_BY_DAY: Partial<Record<string, number>> = { Sun: 0, Fri: 3 };
const MOST_SEATS = 14;

/** The seats left at a slot. The busy slots of a restaurant are the same on each day of the week. */
export const seatsLeft = (restaurant: Restaurant, date: string, clock: string) => {
  const day = weekday(date);
  const mix = Number(restaurant.id) + day.charCodeAt(0) + Number(clock.replace(':', '')) * 7;
  const seats = mix % 9 === 0 ? 0 : 2 + (mix % 13);
  return Math.min(seats, SEATS_BY_DAY[day] ?? MOST_SEATS);
};

export const menuImages = (restaurant: Restaurant) => ({
  title: 'Menu',
  description: restaurant.name,
  mediaCards: [
    {
      files: [1, 2, 3].map(page => ({ type: 'IMAGE', description: 'Menu', url: menuPage(restaurant, page) })),
    },
  ],
});

function slotsOf(restaurant: Restaurant, date: string) {
  const deals = tableDealsOf(restaurant);
  return GROUPS.map(({ id, title, clocks }) => {
    const slots = clocks
      .filter(clock => !hasPassed(date, clock))
      .map(clock => {
        const seats = seatsLeft(restaurant, date, clock);
        const slotId = `${restaurant.id}-${date}-${clock}`;
        return {
          id: slotId,
          time: clockText(clock),
          slotTime: `${date}T${clock}`,
          availableInventoryCount: seats,
          reminderNote: null,
          genderRatioDetail: null,
          // Set menus are only served in the evening.
          ticketIdCtx: Object.fromEntries(
            deals
              .filter(({ ticketId }) => id === 3 || !ticketId.endsWith('-menu'))
              .map(({ ticketId }) => [ticketId, { slotId, availableInventoryCount: seats }]),
          ),
          subText: seats === 0 ? 'Sold out' : seats < 5 ? `${seats} left` : null,
        };
      });
    const seats = slots.reduce((most, slot) => Math.max(most, slot.availableInventoryCount), 0);
    return {
      id,
      title,
      subtitle: `${clockText(clocks[0] ?? '')} to ${clockText(clocks.at(-1) ?? '')}`,
      isSlotExpanded: id === 3,
      availableInventoryCount: seats,
      availableInventoryText: seats ? null : 'Fully booked',
      slots,
    };
  }).filter(({ slots }) => slots.length > 0);
}

type Landing = {
  restaurantId?: string;
  ticketId?: string;
  date?: string;
  datesCount?: number;
  subPage?: string;
};

export function buyDealLanding({ restaurantId, ticketId, date, datesCount = 5, subPage = '' }: Landing) {
  const restaurant = knownRestaurant(restaurantId);
  const deals = tableDealsOf(restaurant);
  const chosen = deals.find(deal => deal.ticketId === ticketId) ?? deals[0];
  const days = Array.from({ length: DAYS }, (_, at) => dayAfter(at));
  const isOneDate = subPage.endsWith('_DATES_AND_SLOTS');
  const offers = subPage.startsWith('FERVOLA_RESERVATION') ? deals : deals.filter(deal => deal === chosen);

  return {
    dealCategory: chosen?.category,
    assets: { dpBuyDealBgImage: { url: banner('booking-card'), type: 'IMAGE' } },
    payCta: REVIEW,
    data: [
      widget('MervanYelvoRestaurantShortInfo', {
        title: restaurant.name,
        subtitle: `${restaurant.locality}, ${restaurant.city}`,
      }),
      widget('TicketDetail', {
        offer: {
          header: {
            title: 'Number of guests',
            imageId: icon('guests'),
            subtitle: `Members save an <em>extra 10%</em> on the bill`,
            action: { link: 'brenzo://yelvo' },
            style: points(24, 24),
          },
          title: chosen?.title,
          cta: link(`gallery/${restaurant.id}/true`, 'View menu'),
        },
        dealPrice: chosen?.price,
        displayFee: chosen?.price ? rupees(chosen.price) : 'Free',
        strikethroughFee: chosen?.before ? rupees(chosen.before) : '',
        minMaxCover: { min: chosen?.min, max: chosen?.max },
        menuImages: menuImages(restaurant),
      }),
      {
        ...widget('BuyDealWidget', {
          title: 'When are you coming?',
          slotTitle: 'Choose a time',
          initialSlotsNo: 6,
          dates: days.map((day, at) => {
            const groups = slotsOf(restaurant, day);
            const seats = Math.max(
              0,
              ...groups.map(({ availableInventoryCount }) => availableInventoryCount),
            );
            return {
              day: at ? weekday(day) : 'Today',
              date: dayAndMonth(day),
              time: day,
              availableInventoryCount: seats,
              inventorySoldOut: seats ? (seats < 4 ? `${seats} left` : null) : 'Sold out',
              subtext: `${restaurant.discount}% off`,
              slotGroups: (isOneDate ? day === date : at < datesCount) ? groups : null,
            };
          }),
        }),
        slotGroupData: GROUPS.map(({ title }) => ({
          title,
          icon: addressOf(`v1674467827/fervola/${title.toLowerCase()}.svg`),
        })),
      },
      widget('CombinedTicketListingInfo', {
        header: { title: 'Choose how to book' },
        footer: { text: 'You can cancel up to two hours before' },
        ticketListings: [
          {
            header: {
              title: restaurant.name,
              imageId: icon('table'),
              headerStyling: { titleColor: '#02060C' },
            },
            footer: { text: 'Discounts apply to the <em>whole bill</em>', cta: null },
            ticketDetails: offers.map(({ ticketId: id, category, title, price, min, max }) => ({
              ticketId: id,
              dealCategory: category,
              displayFee: price ? `<b>${rupees(price)}</b>` : '<b>Free</b>',
              minMaxCover: { min, max },
              offer: {
                title,
                adjoiningSubtext: 'seats left',
                cta: link(`gallery/${restaurant.id}/true`, 'View menu'),
              },
              inventoryDetails: { title: 'Fully booked', titleColor: '#C93220' },
              menuImages: menuImages(restaurant),
              dealNote: null,
              reminderNote: price
                ? { title: 'Good to know', text: 'The booking fee is taken off your bill at the restaurant.' }
                : null,
            })),
          },
        ],
      }),
      widget('DealNote', {
        thingsToRemember: {
          title: 'Things to remember',
          texts: ['Your table is kept for 15 minutes', 'Pay your bill in the app to get the discount'],
        },
        tnc: {
          title: 'Terms & conditions',
          subtitle: 'Offers can’t be combined with the restaurant’s own coupons.',
        },
      }),
    ],
  };
}

export function buyEventLanding({ restaurant_id }: { restaurant_id?: string; event_id?: string }) {
  const restaurant = knownRestaurant(restaurant_id);
  const event = eventOf(restaurant);
  if (!event) throw failure('EVENT_NOT_FOUND', 'This event is over');
  const date = dayAfter(event.date);
  return {
    pageHeader: {
      type: 'PageHeader',
      title: event.title,
      subtitle: restaurant.name,
      description: `${dayName(date)}, ${fullDate(date)}, ${clockText(event.clock)}`,
    },
    payCta: REVIEW,
    data: [
      widget('EventMedia', { id: event.eventId, name: 'Seat map', url: banner('seat-map') }),
      widget('TicketListingEvents', {
        tickets: event.tickets.map(({ offerId, title, price, before, max, isSoldOut }) => ({
          offerId,
          type: 'EVENT',
          title,
          inventoryDetails: {
            displayFee: String(price),
            strikeThroughFee: before ? String(before) : null,
            min: 1,
            max,
            isSoldOut,
            soldOutText: 'Sold out',
            soldOutTextColor: '#C93220',
          },
          tnc: {
            title: 'About this ticket',
            texts: ['One person for each ticket', 'Food and drinks are charged separately'],
          },
          cta: { text: 'Add', link: null, metaInfo: { ctaBgColor: '#FFFFFF', ctaTextColor: '#1BA672' } },
        })),
      }),
    ],
  };
}

const list = (items: string[]) => `<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>`;

/** A voucher in the catalogue. */
const voucherCard = (voucher: Voucher) => ({
  type: 'VOUCHER',
  offerId: voucher.offerId,
  title: voucher.title,
  subtitle: voucher.subtitle,
  description: voucher.subtitle,
  isUlmar: voucher.isForMembers,
  inventoryDetails: {
    title: null,
    titleColor: null,
    displayFee: rupees(voucher.price),
    displayFeeRaw: voucher.price,
    strikeThroughFee: rupees(voucher.before),
    strikeThroughFeeRaw: voucher.before,
    isSoldOut: voucher.isSoldOut,
    soldOutText: 'Sold out',
    soldOutTextColor: '#C93220',
    min: 1,
    max: 5,
    discountText: `${Math.round((1 - voucher.price / voucher.before) * 100)}% off`,
  },
  cta: {
    text: 'Add',
    link: null,
    subtext: null,
    type: 'button',
    metaInfo: { ctaBgColor: '#FFFFFF', ctaTextColor: '#1BA672' },
  },
  tags: [{ category: 'TIME', text: voucher.hours, logo: null, textColor: '#0D7D4F' }],
  expiryText: 'Valid for 30 days',
  expiryTextColor: '#60646C',
  dealValidation: voucher.section,
  inclusions: { title: 'What you get', description: list(voucher.includes) },
  tnc: {
    title: 'Terms & conditions',
    texts: ['Not on festival days'],
    description: list([
      'Show the voucher before you order',
      'Not valid on festival days',
      'Use all of it in one visit',
    ]),
  },
  availability: {
    Days: voucher.section === 'Any evening' ? 'Every day' : 'Monday to Friday',
    Timings: voucher.hours,
    ValidFor: '30 days',
  },
});

/** Vouchers of one kind in the cart and in a booking, with the price of all. */
export const boughtVoucher = ({ voucher, count }: { voucher: Voucher; count: number }) => ({
  ...voucherCard({ ...voucher, price: voucher.price * count, before: voucher.before * count }),
  title: count > 1 ? `${count} × ${voucher.title}` : voucher.title,
});

export function dealCatalog({ restaurantId }: { restaurantId?: string }, _: Asker) {
  const restaurant = knownRestaurant(restaurantId);
  const vouchers = vouchersOf(restaurant);
  const sections = [...new Set(vouchers.map(({ section }) => section))];
  return {
    data: [
      widget('RestaurantShortInfo', {
        name: restaurant.name,
        cuisines: restaurant.cuisines,
        locality: restaurant.locality,
        serviceability: { status: 'SERVICEABLE', statusMessage: '' },
        infoList: infoListOf(restaurant),
        rdpRedirect: { text: 'See the restaurant', cta: link(`details/${restaurant.id}`) },
      }),
      widget('PaymentOffersInfo', {
        title: 'Offers on vouchers',
        description: 'Applied when you pay',
        offers: COUPONS.map(coupon => {
          const { title, subtitle, description, tnc, coupon: code } = couponOffer(coupon);
          return {
            title,
            subtitle,
            description,
            tnc,
            offerDetails: { title, titleStyling: { titleColor: '#0D7D4F' }, subtitle, textColor: '#60646C' },
            coupon: { logo: code.logo },
          };
        }),
      }),
      widget('CatalogListing', {
        sectionListing: sections.map(section => ({
          title: section,
          data: vouchers.filter(voucher => voucher.section === section).map(voucherCard),
        })),
      }),
      widget('ActionWidget', {
        text: 'Proceed',
        title: 'Pay now, and only for extras at the table',
        cta: link('buydealreview/'),
      }),
    ],
  };
}
