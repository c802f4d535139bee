import type { Asker } from '../diners.ts';
import { banner, card, dishPicture, posterPicture, roomPicture } from '../media.ts';
import { RESTAURANTS, type Restaurant, restaurantsNear } from '../restaurants.ts';
import { adRecord, adTag, listed, pageOf, tileOf } from '../tiles.ts';
import { heading, link, ofWidth, points, rupees, widget } from '../widgets.ts';
import { type Filters, filterBar, filtered } from './filters.ts';
import { type PageOffset, pageFrom } from './pages.ts';

type Collection = { id: string; title: string; picture: string; holds: (restaurant: Restaurant) => boolean };

const cooks =
  (...names: string[]) =>
  ({ cuisines }: Restaurant) =>
    cuisines.some(cuisine => names.includes(cuisine));
const offers =
  (...names: string[]) =>
  ({ highlights }: Restaurant) =>
    highlights.some(highlight => names.includes(highlight));

export const COLLECTIONS: Collection[] = [
  {
    id: '80401',
    title: 'Coastal kitchens',
    picture: dishPicture('seafood', 'coast'),
    holds: cooks('Seafood', 'Kerala', 'Coastal'),
  },
  {
    id: '80402',
    title: 'Biryani & kebabs',
    picture: dishPicture('biryani', 'dum'),
    holds: cooks('Biryani', 'Mughlai', 'Awadhi', 'Kebabs', 'North Indian'),
  },
  {
    id: '80403',
    title: 'Slow mornings',
    picture: dishPicture('coffee', 'slow'),
    holds: cooks('Café', 'Bakery', 'Irani café'),
  },
  {
    id: '80404',
    title: 'Pizza night',
    picture: dishPicture('pizza', 'night'),
    holds: cooks('Pizza', 'Italian'),
  },
  {
    id: '80405',
    title: 'South on a leaf',
    picture: dishPicture('dosa', 'leaf'),
    holds: cooks('South Indian', 'Thali', 'Andhra'),
  },
  {
    id: '80406',
    title: 'Dim sum & noodles',
    picture: dishPicture('dumplings', 'steam'),
    holds: cooks('Chinese', 'Asian', 'Pan-Asian', 'Ramen'),
  },
  {
    id: '80407',
    title: 'Rooftops',
    picture: dishPicture('drinks', 'roof'),
    holds: offers('Rooftop', 'Sea view', 'Skyline view', 'Open air'),
  },
  {
    id: '80408',
    title: 'Pure veg',
    picture: dishPicture('salad', 'green'),
    holds: ({ isVegetarian }) => isVegetarian,
  },
  {
    id: '80409',
    title: '25% off and more',
    picture: dishPicture('burger', 'quarter'),
    holds: ({ discount }) => discount >= 25,
  },
  {
    id: '80410',
    title: 'Live music tonight',
    picture: roomPicture('stage'),
    holds: offers('Live music', 'Live ghazals', 'DJ nights'),
  },
];

const ALL: Collection = {
  id: '80400',
  title: 'All restaurants',
  picture: banner('all-tables'),
  holds: () => true,
};

const collectionLink = ({ id, title }: Collection) => link(`collectiondetails/${id}`, title);

export const collectionCards = (collections: Collection[]) =>
  collections.map(collection => ({
    id: collection.id,
    imageId: card(collection.picture),
    action: collectionLink(collection),
    entityType: 'COLLECTION',
    entityId: collection.id,
    entityCountDescription: `${RESTAURANTS.filter(collection.holds).length} restaurants`,
  }));

/** A restaurant with its table deals, as the list shows it. */
const withDeals = (restaurant: Restaurant, asker: Asker) => {
  const { adAnalyticsObj, ...tile } = tileOf(restaurant, asker);
  const buy = `buydeal?restaurantId=${restaurant.id}&ticketId=${restaurant.id}-table&date=`;
  return widget('MervanYelvoRestaurantTicketInfo', {
    info: {
      ...tile,
      promoted: restaurant.isPromoted,
      adTrackingId: tile.tag?.trackingId,
      displayType: 'TICKET',
      ticketListingInfo: {
        ticketListing: {
          header: { title: 'Table deals for today' },
          backgroundColor: '#FFF7F2',
          cta: { ...link(buy, 'View all'), metaInfo: { ctaTextColor: '#FF5200' } },
          footer: { text: 'and more at the restaurant', footerStyling: { textColor: '#8A8D91' } },
          ticketDetails: [
            { offer: { title: `Flat ${restaurant.discount + 10}% off the bill` } },
            { offer: { title: `Set menu for two at ${rupees(Math.round(restaurant.costForTwo * 0.8))}` } },
          ],
        },
      },
    },
    cta: { ...pageOf(restaurant), metaInfo: { ctaTextColor: '#FF5200' } },
  });
};

/** Advertised restaurants in a row of large cards. */
export const featured = (title: string, restaurants: Restaurant[], widgetType: string) => ({
  header: heading(title, { subtitle: 'Handpicked for this evening' }),
  widgetType,
  styles: {
    backgroundGradient: { startColorHexcode: '#FFE9DC', endColorHexcode: '#FFFFFF' },
    cardStyles: null,
    offerCalloutStyles: null,
    carouselIndicatorConfig: null,
  },
  flags: {
    isAutoScrollEnabled: widgetType !== '',
    autoScrollTimeoutDuration: 3000,
    autoScrollInstDuration: 500,
    showCarouselIndicator: widgetType !== '',
    snapToIntervalDiff: 0,
  },
  restaurants: restaurants.map(restaurant => ({
    resturantName: restaurant.name,
    restaurantLocality: restaurant.locality,
    restaurantId: restaurant.id,
    isPromoted: restaurant.isPromoted,
    adTrackingId: adTag(restaurant)?.trackingId,
    restImageUrl: posterPicture(restaurant.dishes[0] ?? 'thali', restaurant.id),
    description: `${restaurant.cuisines.join(' and ')} in ${restaurant.locality}. ${restaurant.highlights.join(', ')}.`,
    offerText: `FLAT ${restaurant.discount}% OFF`,
    cta: pageOf(restaurant),
    tag: adTag(restaurant),
    adAnalyticsObj: adRecord(restaurant),
  })),
});

const sponsored = widget('GridWidget_MediaInfoLayoutCard', {
  showMore: false,
  layout: { rows: 1, columns: 2 },
  layoutStyle: { itemSpacing: { marginLeft: 0, marginRight: 12 }, firstItemSpacing: 16, lastItemSpacing: 16 },
  header: {
    title: 'From our partners',
    imageId: null,
    flags: {
      isAutoScrollEnabled: false,
      autoScrollTimeoutDuration: 3000,
      showCarouselIndicator: false,
      snapToIntervalDiff: 0,
    },
    adsData: { campaignId: '7001', bidPrice: '18' },
  },
  data: ['tasting-week', 'brunch-club'].map((name, at) => ({
    id: `partner-${at + 1}`,
    imageId: card(banner(name)),
    action: link('collectiondetails/80409'),
    entityCountDescription: null,
  })),
  style: points(280, 140),
});

type Arguments = {
  collectionId?: string;
  filters?: Filters;
  sort?: string | null;
  pageOffset?: PageOffset;
  latitude?: number;
  longitude?: number;
};

export function getCollectionsDetail(args: Arguments, asker: Asker) {
  const { collectionId, filters, sort, pageOffset } = args;
  const place = {
    latitude: args.latitude ?? asker.place.latitude,
    longitude: args.longitude ?? asker.place.longitude,
  };
  const here = { ...asker, place };
  const collection = COLLECTIONS.find(({ id }) => id === collectionId) ?? ALL;
  const found = filtered(restaurantsNear(place).filter(collection.holds), filters, sort, place);
  const { page, first, next } = pageFrom(found, pageOffset);

  const tiles = page.map((restaurant, at) =>
    restaurant.discount >= 25 && (first + at) % 4 === 3
      ? withDeals(restaurant, here)
      : listed(restaurant, here, first + at + 1),
  );
  const siblings = COLLECTIONS.filter(({ id }) => id !== collection.id).slice(0, 6);
  const opening = [
    filterBar(filters, sort ?? undefined),
    ...(collection.id === '80407'
      ? [widget('GridWidget_FeaturedFervolaRestaurants', featured('Best views', found.slice(0, 3), ''))]
      : []),
    ...(collection.id === '80409' ? [sponsored] : []),
  ];

  return {
    restaurantCount: found.length,
    stickeyIndices: [1],
    isShowTitleImage: false,
    pageOffset: next,
    data: first === 0 ? [...opening, ...tiles] : tiles,
    collectionHeader: {
      type: 'CollectionHeader',
      data: { collectionId: collection.id, title: collection.title, imageId: collection.picture },
    },
    collectionCarousel: {
      type: 'CollectionCarousel',
      data: {
        header: { title: 'More to explore', imageId: null, headerImageStyle: ofWidth(0.1, 0.04) },
        imageGridCards: {
          info: siblings.map(sibling => ({
            id: sibling.id,
            imageId: card(sibling.picture),
            action: collectionLink(sibling),
          })),
        },
        style: points(92, 92),
      },
    },
  };
}
