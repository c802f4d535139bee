import type { BookedDealDetailQuery } from '@fervola/graphql/generated/bookedDealDetail';

export type BookedDeal = NonNullable<BookedDealDetailQuery['bookedDealDetail']>;
export type BookedWidget = NonNullable<NonNullable<BookedDeal['data']>[number]>;
export type BookedWidgetData<Name extends BookedWidget['__typename']> = NonNullable<
  Extract<BookedWidget, { __typename: Name; data: unknown }>['data']
>;
