import type { Asker } from './diners.ts';
import { clip, icon, image, picturesOf } from './media.ts';
import { offerStrip, offerSummary } from './offers.ts';
import { distanceKm, type Place, type Restaurant } from './restaurants.ts';
import { link, rupees } from './widgets.ts';

export const kilometres = (from: Place, to: Place) => `${distanceKm(from, to).toFixed(1)} km`;

const manyOrFew = (count: number) => (count >= 1000 ? `${(count / 1000).toFixed(1)}K+` : String(count));

const trackingIdOf = ({ id }: Restaurant) => `cid=7${id}~p=1~eid=fervola-${id}~1`;

/** The label on an advertised tile. */
export const adTag = (restaurant: Restaurant) =>
  restaurant.isPromoted
    ? {
        label: 'AD',
        trackingId: trackingIdOf(restaurant),
        position: { x: 15, y: 45 },
        textStyle: { variant: 'body_B3_Med', color: 'text_Button_Primary' },
        containerStyle: {
          backgroundColor: 'rgba(2, 6, 12, 0.6)',
          borderColor: 'rgba(255, 255, 255, 0.4)',
          paddingTop: 2,
          paddingHorizontal: 6,
          borderWidth: 0,
          borderRadius: 6,
        },
        customTextStyle: {},
      }
    : null;

export const adRecord = (restaurant: Restaurant) =>
  restaurant.isPromoted
    ? { cid: `7${restaurant.id}`, bp: '12.5', adgrpid: 'fervola-home', bl: 'FERVOLA', mp: 'BRENZO_IN' }
    : null;

const highlight = (title: string) => ({
  title,
  logo: { logo: icon('sparkle') },
  style: { textColour: 'text_High_Emphasis', bgColour: 'background_Secondary', gradientStyle: null },
});

const ribbonOf = ({ rating, ratings }: Restaurant) => {
  const text = rating >= 4.6 ? 'TOP RATED' : ratings > 15_000 ? 'MOST LOVED' : null;
  return text ? [{ text, type: 'RIBBON', textColour: 'text_Button_Primary', style: null }] : [];
};

const pictures = (restaurant: Restaurant) => {
  const [first, ...others] = picturesOf(restaurant).map((url, at) =>
    image(url, { id: `${restaurant.id}-${at}`, placeholder: null }),
  );
  // A few restaurants begin with a video.
  const video = {
    type: 'VIDEO',
    id: `${restaurant.id}-clip`,
    url: clip('kitchen'),
    placeholder: { type: 'IMAGE', url: first?.url },
  };
  return Number(restaurant.id) % 11 === 0 ? [video, first, ...others] : [first, ...others];
};

/** A restaurant's data for all tiles. */
export function tileOf(restaurant: Restaurant, { diner, place }: Asker) {
  const { id, name, locality, city, cuisines, costForTwo, rating, ratings } = restaurant;
  return {
    id,
    name,
    locality,
    cuisines,
    costForTwo: `${rupees(costForTwo)} for two`,
    rating: { value: rating.toFixed(1), countDescription: `${manyOrFew(ratings)} ratings` },
    locationInfo: { distanceString: kilometres(place, restaurant), formattedAddress: `${locality}, ${city}` },
    isFavourite: diner.favourites.has(id),
    isPaymentAccepted: true,
    isPromoted: restaurant.isPromoted,
    vegClassifier: restaurant.isVegetarian,
    vendorHighlights: restaurant.highlights.map(highlight),
    mediaStyle: null,
    mediaFiles: pictures(restaurant),
    ribbon: ribbonOf(restaurant),
    acceleratedTag: null,
    acceleratedTagStyle: null,
    offerInfoV2: offerSummary(restaurant),
    offerInfoV3: offerStrip(restaurant),
    tag: adTag(restaurant),
    adAnalyticsObj: adRecord(restaurant),
  };
}

export const pageOf = ({ id }: Restaurant) => ({ ...link(`details/${id}`), text: 'MERVANYELVO_REST_DETAIL' });

/** A restaurant as a widget of a list. */
export const listed = (restaurant: Restaurant, asker: Asker, place: number) => ({
  __typename: 'MervanYelvoRestaurant',
  type: 'MervanYelvoRestaurant',
  indexOfRxInListing: place,
  data: {
    info: {
      ...tileOf(restaurant, asker),
      badges: { imageBadges: [], textBadges: [], textExtendedBadges: [] },
      serviceability: { status: 'SERVICEABLE', statusMessage: '' },
    },
    cta: pageOf(restaurant),
  },
});
