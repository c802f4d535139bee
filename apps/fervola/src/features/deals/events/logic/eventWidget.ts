import type { BuyEventLandingQuery } from '@fervola/graphql/generated/buyEventLanding';

export type EventLanding = NonNullable<BuyEventLandingQuery['buyEventLanding']>;
type EventWidget = NonNullable<NonNullable<EventLanding['data']>[number]>;
export type EventWidgetOf<Name extends EventWidget['__typename']> = Extract<
  EventWidget,
  { __typename: Name }
>;
