import type { RdpBaseQuery } from '@fervola/graphql/generated/rdpBase';
import { WIDGET_TYPE } from '../enumerations';
import { LOG_EVENT_NAME } from './vocabulary';

type Offers = NonNullable<
  NonNullable<
    NonNullable<NonNullable<NonNullable<RdpBaseQuery['rdpBase']>['rdpCommon']>['offersInfo']>['data']
  >['offers']
>;

const distinct = (texts: unknown[]) => [...new Set(texts)].join(',');

const offerTitles = ({ extraBenefit, vendorOffer, customerOffers }: Offers) => [
  extraBenefit?.header?.title,
  vendorOffer?.header?.title,
  ...(customerOffers ?? []).map(offer => offer?.header?.title ?? ''),
];

/** The restaurant's details for marketing events; `extra` overrides them. */
export function extractRDPEventData(
  rdpData: RdpBaseQuery | undefined,
  eventName: string,
  extra?: Record<string, unknown>,
): Record<string, unknown> {
  const { rdpCommon, data } = rdpData?.rdpBase ?? {};
  const restaurant = rdpCommon?.restInfo;
  const offers = rdpCommon?.offersInfo?.data?.offers;
  const similar = data?.find(
    widget => widget?.__typename === WIDGET_TYPE.GridWidget_SimilarMervanYelvoRestaurants,
  );

  return {
    cuisineType: restaurant?.cuisines?.join(','),
    costForTwo: restaurant?.infoList?.find(info => info?.subtitle === 'for two')?.title ?? '',
    offerType: offers ? distinct(offerTitles(offers)) : '',
    tolqOptIn: String(!!data?.some(widget => widget?.__typename === WIDGET_TYPE.TicketListingInfo)),
    ...(eventName === LOG_EVENT_NAME.MERVAN_SIMILAR_RESTAURANTS && {
      similarRestaurant: distinct(similar?.restaurants?.map(restaurant => restaurant?.info?.id) ?? []),
    }),
    ...extra,
  };
}
