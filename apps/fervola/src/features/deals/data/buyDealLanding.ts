import type { BuyDealLandingQuery } from '@fervola/graphql/generated/buyDealLanding';

type Landing = NonNullable<BuyDealLandingQuery['buyDealLanding']>;
type Entry<List> = NonNullable<List> extends readonly (infer Item)[] ? NonNullable<Item> : never;

export type LandingWidget = Entry<Landing['data']>;
export type WidgetName = LandingWidget['__typename'];
type WidgetNamed<Name extends WidgetName> = Extract<LandingWidget, { __typename: Name }>;

type Content<Name extends WidgetName> = NonNullable<WidgetNamed<Name>['data']>;
export type TicketDetail = Content<'TicketDetail'>;
export type DealDates = Content<'BuyDealWidget'>;
export type DealDate = Entry<DealDates['dates']>;
export type SlotGroup = Entry<DealDate['slotGroups']>;
export type DealSlot = Entry<SlotGroup['slots']>;
export type SlotGroupLabels = WidgetNamed<'BuyDealWidget'>['slotGroupData'];
export type PayCta = NonNullable<Landing['payCta']>;

export type GuestLimits = { min?: number | null; max?: number | null };
type ReminderNote = { title?: string | null; text?: string | null };
type GenderRatio = { title?: string | null; subtitle?: string | null };

/** One way to book a slot; the server sends these as plain JSON. */
export type CombinedOffer = {
  ticketId?: string | number | null;
  slotId?: string | null;
  availableInventoryCount?: number | null;
  minMaxCover?: GuestLimits | null;
  displayFee?: string | null;
  offer?: {
    title?: string | null;
    /** Follows the number of seats left. */
    adjoiningSubtext?: string | null;
    cta?: { text?: string | null; link?: string | null } | null;
  } | null;
  /** Stands in place of the seats left when there are none. */
  inventoryDetails?: { title?: string | null; titleColor?: string | null } | null;
  menuImages?: Record<string, unknown> | null;
  dealNote?: object | null;
  genderRatioDetail?: GenderRatio | null;
  reminderNote?: ReminderNote | null;
  dealCategory?: string | null;
};

type Listings = Content<'CombinedTicketListingInfo'>;
export type OfferListing = Omit<Entry<Listings['ticketListings']>, 'ticketDetails'> & {
  ticketDetails: readonly (CombinedOffer | null)[] | null;
};
export type CombinedOffers = Omit<Listings, 'ticketListings'> & {
  /** Null for a listing without anything at the chosen slot, so that the others keep their places. */
  ticketListings: readonly (OfferListing | null)[] | null;
};

export const widgetNamed = <Name extends WidgetName>(landing: Landing | null | undefined, name: Name) =>
  landing?.data?.find((widget): widget is WidgetNamed<Name> => widget?.__typename === name);
