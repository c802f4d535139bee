import { bookingCards } from './bookings/cards.ts';
import { clockText, dayAfter, dayName } from './days.ts';
import { eventOf, tableDealsOf, vouchersOf } from './deals/catalogue.ts';
import { infoListOf, knownRestaurant } from './deals/pages.ts';
import type { Asker } from './diners.ts';
import {
  addressOf,
  banner,
  clip,
  dishPicture,
  icon,
  image,
  menuPage,
  picturesOf,
  roomPicture,
} from './media.ts';
import { COUPONS, couponOffer, membersOffer, restaurantOffer } from './offers.ts';
import { RESTAURANTS, type Restaurant } from './restaurants.ts';
import { kilometres, pageOf, tileOf } from './tiles.ts';
import { heading, link, ofWidth, points, rupees, widget } from './widgets.ts';

const DISH_NAMES = {
  thali: 'Grand thali',
  curry: 'Slow-cooked house curry',
  biryani: 'Dum biryani',
  kebabs: 'Coal-grilled kebabs',
  dosa: 'Ghee roast dosa',
  seafood: 'Tamarind fish in banana leaf',
  noodles: 'Hand-pulled noodles',
  dumplings: 'Chilli oil dumplings',
  sushi: 'Chef’s sushi plate',
  pizza: 'Wood-fired margherita',
  pasta: 'Fresh egg tagliatelle',
  burger: 'Double smash burger',
  salad: 'Garden bowl',
  drinks: 'Smoked kokum cooler',
  coffee: 'Filter coffee',
  dessert: 'Jaggery tart',
} as const;

const shortInfo = (restaurant: Restaurant) => ({
  __typename: 'MervanYelvoRestaurantShortInfo',
  type: 'MervanYelvoRestaurantShortInfo',
  name: restaurant.name,
  locality: `${restaurant.locality}, ${restaurant.city}`,
  cuisines: restaurant.cuisines,
  isYelvoExclusive: restaurant.isMembersOnly,
  serviceability: { status: 'SERVICEABLE', statusMessage: '' },
  infoList: infoListOf(restaurant),
});

const offersOf = (restaurant: Restaurant) => ({
  title: 'Offers for you',
  showDivider: true,
  subTitle: null,
  customerOfferHeader: { title: 'BANK & COUPON OFFERS', headerStyling: { titleColor: '#0D7D4F' } },
  offersV2: [],
  offers: {
    vendorOffer: restaurantOffer(restaurant),
    extraBenefit: restaurant.isMembersOnly ? membersOffer() : null,
    extraBenefitCoupon: null,
    customerOffers: COUPONS.map(couponOffer),
  },
});

const RIBBON = {
  headerRibbonTopLeft: '#FF5200',
  headerRibbonTopRight: '#FF8A4C',
  headerRibbonBottomLeft: '#B83A00',
  headerRibbonBottomRight: '#E06A2C',
  textBackgroundLeft: '#FFF0E8',
  textBackgroundRight: '#FFFFFF',
};

/** Deals that can be booked ahead: a card, and the sheet with all of them. */
function tickets(restaurant: Restaurant) {
  const buy = (ticketId: string, category: string) =>
    link(`buydeal?restaurantId=${restaurant.id}&ticketId=${ticketId}&date=&dealCategory=${category}`, 'Book');
  const deals = tableDealsOf(restaurant).filter(({ price }) => price > 0);
  const [best] = deals;
  return {
    __typename: 'TicketListingInfo',
    ticketDetail: {
      offer: {
        header: {
          title: 'Book ahead',
          tagText: 'Sold out',
          imageId: icon('ticket'),
          headerStyling: { colorMap: RIBBON },
        },
        type: 'TICKET',
        title: best?.title,
        subtitle: `<s>${rupees(best?.before ?? 0)}</s> <rb>${rupees(best?.price ?? 0)}</rb> a guest`,
      },
      isUlmar: false,
      isSoldOut: false,
    },
    ticketListing: {
      ticketListingStyle: { bgGradientColour: ['#FFF0E8', '#FFFFFF'] },
      header: {
        title: restaurant.name,
        subtitle: 'Choose a deal',
        imageId: addressOf(icon('ticket')),
        leadingText: 'The booking fee comes off your bill',
      },
      cta: { ...buy(`${restaurant.id}-table`, 'RESERVATION'), text: 'Just book a table' },
      ticketDetails: deals.map(({ ticketId, category, title, price, before, min, max }) => ({
        offer: {
          type: 'TICKET',
          title,
          subtitle: `· ${min} to ${max} guests`,
          header: { title: null },
          cta: {
            ...buy(ticketId, category),
            type: 'button',
            metaInfo: { ctaBgColor: '#FF5200', ctaTextColor: '#FFFFFF' },
          },
        },
        inventoryDetails: { title: 'Filling fast', titleColor: '#E06A2C' },
        displayFee: rupees(price),
        strikethroughFee: rupees(before),
        isUlmar: false,
        isSoldOut: false,
      })),
    },
    ticketDetailStyle: { isConfettiVisible: false },
    logoSuffix: 'Book ahead',
    buttonTitle: 'Book',
    strokeLineImage: icon('stroke'),
  };
}

function eventTicket(restaurant: Restaurant) {
  const event = eventOf(restaurant);
  if (!event) return [];
  return [
    {
      __typename: 'TicketDetailInfo',
      ticketDetail: {
        offer: {
          header: {
            title: 'Event',
            tagText: null,
            imageId: icon('music'),
            headerStyling: { colorMap: RIBBON },
          },
          type: 'EVENT',
          title: event.title,
          subtitle: `${dayName(dayAfter(event.date))}, ${clockText(event.clock)}`,
          adjoiningSubtext: `Tickets from ${rupees(event.tickets[1]?.price ?? 0)}`,
          cta: link(`events?restaurantId=${restaurant.id}&ticketId=${event.eventId}&dealCategory=EVENTS`),
        },
      },
      ticketDetailStyle: { isConfettiVisible: false },
      logoSuffix: 'On stage',
      buttonTitle: 'Get tickets',
      strokeLineImage: icon('stroke'),
    },
  ];
}

const menuCards = (restaurant: Restaurant) => [
  {
    title: 'Food',
    tag: 'Food menu',
    name: restaurant.name,
    files: [1, 2].map(page =>
      image(menuPage(restaurant, page), { index: page - 1, description: 'Food menu', name: `Page ${page}` }),
    ),
  },
  {
    title: 'Drinks',
    tag: 'Drinks menu',
    name: restaurant.name,
    files: [3].map(page =>
      image(menuPage(restaurant, page), {
        index: page - 1,
        description: 'Drinks menu',
        name: `Page ${page}`,
      }),
    ),
  },
];

export function rdpBase({ restaurantId }: { restaurantId?: string }, asker: Asker) {
  const restaurant = knownRestaurant(restaurantId);
  const { id, name, locality, city, latitude, longitude, discount, dishes, highlights, cuisines } =
    restaurant;
  const booked = bookingCards(asker, id);
  const similar = RESTAURANTS.filter(
    other =>
      other.city === city && other.id !== id && other.cuisines.some(cuisine => cuisines.includes(cuisine)),
  ).slice(0, 6);
  const pictures = picturesOf(restaurant).map((url, at) =>
    image(url, { id: `${id}-${at}`, name, description: '', placeholder: null }),
  );
  const onSale = vouchersOf(restaurant).filter(({ isSoldOut }) => !isSoldOut);
  const cheapestVoucher = Math.min(...onSale.map(({ price }) => price));
  const reserve = `buydeal?restaurantId=${id}&ticketId=${id}-table&date=&dealCategory=RESERVATION&subPage=FERVOLA_RESERVATION`;

  return {
    durezoz:
      discount >= 25
        ? {
            url: 'https://www.brenzo.example/tour',
            imageUrl: icon('tour'),
            imageStyle: { width: 30, height: 30 },
            containerStyle: { padding: 8, borderRadius: 23, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
          }
        : null,
    data: [
      {
        __typename: 'MediaCard',
        type: 'MediaCard',
        files: [
          pictures[0],
          {
            type: 'VIDEO',
            id: `${id}-clip`,
            url: clip('kitchen'),
            name,
            description: '',
            placeholder: image(roomPicture(id)),
          },
          ...pictures.slice(1),
        ],
        cta: link(`gallery/${id}`, 'View gallery'),
        autoPlayDuration: 4000,
      },
      {
        ...shortInfo(restaurant),
        isFavourite: asker.diner.favourites.has(id),
        shareData: {
          shareImageUrl: addressOf('v1712000000/fervola/motion/share.json'),
          text: `Let’s eat at ${name} in ${locality}! https://www.brenzo.example/dine/${id}`,
          deeplink: pageOf(restaurant).link,
          threshold: 2,
        },
      },
      ...(booked.length ? [widget('DealsInfo', { bookedDealList: booked })] : []),
      widget('FervolaOffersInfo', offersOf(restaurant)),
      tickets(restaurant),
      ...eventTicket(restaurant),
      widget('GridWidget_ImageInfoLayoutCard', {
        showMore: false,
        layout: { rows: 1, columns: 1 },
        header: heading('Dining vouchers', {
          subtitle: `From ${rupees(cheapestVoucher)}`,
        }),
        data: [
          {
            id: 'vouchers',
            imageId: banner('vouchers'),
            action: link(`dealcatalog/${id}`, 'Dining vouchers'),
          },
        ],
        style: ofWidth(0.956, 0.478),
        layoutStyle: { imageContainerStyle: { marginTop: 8 } },
      }),
      {
        __typename: 'MenuMedia',
        type: 'MenuMedia',
        title: 'Menu',
        description: null,
        cta: link(`gallery/${id}/true`, 'View menu'),
        mediaCards: menuCards(restaurant),
      },
      {
        __typename: 'TextChart',
        type: 'TextChart',
        title: 'The kitchen recommends',
        element: dishes.map(dish => DISH_NAMES[dish]),
      },
      {
        __typename: 'TextBanner',
        type: 'TextBanner',
        text: {
          title: 'Pay your bill here',
          titleColor: '#0D7D4F',
          subtitle: `and ${discount}% comes off`,
          subtitleColor: '#0D7D4F',
          subtitleBgColor: '#E8F6F1',
        },
        action: link(`pay/${id}`),
        backgroundGradient: { startColorHexcode: '#E8F6F1', endColorHexcode: '#FFFFFF' },
        iconUrl: icon('pay-bill'),
        iconStyle: points(36, 36),
        displayType: 'TEXT_BANNER',
        bgColour: '#E8F6F1',
        borderColour: '#BFE8D8',
      },
      {
        __typename: 'TimingLocationMenuDetail',
        type: 'TimingLocationMenuDetail',
        title: 'Address & timings',
        locationInfo: {
          address: `${Number(id) % 90}, ${locality}, ${city}`,
          lat: latitude.toFixed(4),
          long: longitude.toFixed(4),
          distance: kilometres(asker.place, restaurant),
        },
        timing: { subtitle: 'See all timings' },
        outletTiming: {
          type: 'TIMING',
          title: 'Opening hours',
          infoList: ['Monday to Thursday', 'Friday', 'Saturday and Sunday'].map((title, at) => ({
            title,
            subtitle: at ? '6 AM to 12 AM' : '6 AM to 11 PM',
          })),
        },
        callRestaurant: {
          text: { title: 'Call', subtitle: `080 4718 ${id.slice(-4)}` },
          action: { link: `tel:0804718${id.slice(-4)}`, type: 'EXTERNAL' },
        },
        serviceability: { status: 'SERVICEABLE', statusMessage: 'Open every day from 6 AM' },
      },
      {
        __typename: 'RestaurantHighlights',
        type: 'RestaurantHighlights',
        title: 'What to expect',
        element: [...highlights, 'Cards accepted', 'Wheelchair access'],
      },
      {
        __typename: 'GridWidget_SimilarMervanYelvoRestaurants',
        type: 'GridWidget_SimilarMervanYelvoRestaurants',
        header: { title: 'You may also like' },
        restaurants: similar.map(other => ({
          type: 'MervanYelvoRestaurant',
          info: { ...tileOf(other, asker), serviceability: { status: 'SERVICEABLE', statusMessage: '' } },
          cta: pageOf(other),
        })),
      },
    ],
    payCta: {
      type: 'PAY_BILL',
      text: 'Pay bill',
      cloudinaryImageId: '',
      cta: {
        link: null,
        type: 'DEEPLINK',
        metaInfo: { ctaTextColor: '#FFFFFF', ctaBgColor: '#1BA672', isFloating: false },
      },
    },
    rdpCommon: {
      restInfo: shortInfo(restaurant),
      offersInfo: widget('FervolaOffersInfo', offersOf(restaurant)),
    },
    ctaList: {
      type: 'CTA_LIST',
      ctas: [
        {
          text: 'Book a table',
          link: link(reserve).link,
          subtext: null,
          type: 'secondary',
          metaInfo: { lottieType: 'reservation' },
        },
        {
          text: 'Pay bill',
          link: null,
          subtext: `${discount}% off`,
          type: 'primary',
          metaInfo: { ctaBgColor: '#FF5200', ctaTextColor: '#FFFFFF' },
        },
      ],
    },
  };
}

export function galleryBase({ restaurantId }: { restaurantId?: string }) {
  const restaurant = knownRestaurant(restaurantId);
  const { id, name, dishes } = restaurant;
  const files = (urls: string[]) => urls.map(url => image(url, { name, placeholder: null }));
  return {
    data: [
      {
        __typename: 'GalleryMedia',
        type: 'Photos',
        description: name,
        restaurantName: name,
        mediaCards: [
          {
            title: 'Food',
            files: files(dishes.flatMap(dish => [1, 2, 3].map(take => dishPicture(dish, `${id}-${take}`)))),
          },
          { title: 'Ambience', files: files([id, `${id}-1`, `${id}-2`, `${id}-3`].map(roomPicture)) },
        ],
      },
      {
        __typename: 'MenuMedia',
        type: 'MenuMedia',
        title: 'Menu',
        description: 'Menu',
        mediaCards: menuCards(restaurant),
      },
    ],
  };
}

export function markUnmarkFavorite(
  { favorite, entityId }: { favorite?: boolean; entityId?: string },
  asker: Asker,
) {
  if (!asker.diner.isLoggedIn)
    return { success: false, message: 'Please log in first', link: link('login').link };
  const { id, name } = knownRestaurant(entityId);
  if (favorite) asker.diner.favourites.add(id);
  else asker.diner.favourites.delete(id);
  return {
    success: true,
    message: favorite ? `${name} is among your favourites` : `${name} removed`,
    link: null,
  };
}
