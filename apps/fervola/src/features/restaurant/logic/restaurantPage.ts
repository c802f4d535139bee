import type { RdpBaseQuery } from '@fervola/graphql/generated/rdpBase';

export type RestaurantPage = NonNullable<RdpBaseQuery['rdpBase']>;
type Items<List> = List extends readonly (infer Item)[] ? NonNullable<Item> : never;
export type PageWidget = Items<RestaurantPage['data']>;
export type PageWidgetOf<Name extends PageWidget['__typename']> = Extract<PageWidget, { __typename: Name }>;
export type PageRestaurant = NonNullable<RestaurantPage['rdpCommon']>['restInfo'];
export type PageCta = Items<NonNullable<RestaurantPage['ctaList']>['ctas']>;

export const restaurantContext = (restaurantId?: string) => JSON.stringify({ restaurant_id: restaurantId });
