import { openRestaurant } from '@fervola/features/restaurant/data/glimpsedRestaurants';
import { appendValuesToAdContext } from '@fervola/shell/analytics/adContext';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import type { LayoutHeader } from './layoutCard';

type Words = string | null;

export type FeaturedRestaurant = {
  restaurantId?: Words;
  /** The server's spelling. */
  resturantName?: Words;
  restaurantLocality?: Words;
  restImageUrl?: Words;
  description?: Words;
  offerText?: Words;
  cta?: { link?: Words } | null;
  isPromoted?: boolean | null;
  adTrackingId?: Words;
};

export type OfferCalloutStyles = {
  textProps?: { variant?: Words; color?: Words } | null;
  offerContainerStyle?: unknown;
  offerTextStyle?: unknown;
};

export type FeaturedStyles = {
  containerStyles?: unknown;
  titleStyles?: unknown;
  customHeaderStyle?: unknown;
  listContainerStyles?: unknown;
  cardStyles?: { width?: number | null; height?: number | null } | null;
  cardContainerStyles?: unknown;
  /** The positions of the four colours in a card's shade. */
  gradientLocationArray?: readonly (number | null)[] | null;
  dimensionStyles?: unknown;
  itemSpacing?: number | null;
  imageContainerStyle?: unknown;
  offerCalloutStyles?: OfferCalloutStyles | null;
  dynamicTextLineSpacing?: number | null;
  carouselIndicatorConfig?: { dot_spacing?: number | null; text_color?: Words } | null;
};

export type FeaturedData = {
  header?: LayoutHeader | null;
  restaurants?: readonly (FeaturedRestaurant | null)[] | null;
  styles?: FeaturedStyles | null;
  flags?: {
    isAutoScrollEnabled?: boolean | null;
    autoScrollTimeoutDuration?: number | null;
    autoScrollInstDuration?: number | null;
    snapToIntervalDiff?: number | null;
    showCarouselIndicator?: boolean | null;
  } | null;
  widgetType?: Words;
};

export const openFeatured = (restaurant: FeaturedRestaurant) =>
  openRestaurant(restaurant.cta?.link, {
    name: restaurant.resturantName,
    locality: restaurant.restaurantLocality,
    picture: restaurant.restImageUrl,
  });

/** A promoted restaurant's context: its tracking id, then the pairs. */
export const featuredContext = (
  { adTrackingId }: FeaturedRestaurant,
  pairs: Record<string, string | number | undefined>,
) =>
  `${adTrackingId ?? ''}${appendValuesToAdContext(
    Object.entries(pairs).map(([keyName, value]) => ({ keyName, value })),
  )}`;

/** The server's styles have no type in the schema. */
export const serverStyle = (style: unknown): object => removeNullValues(style as object | null | undefined);
