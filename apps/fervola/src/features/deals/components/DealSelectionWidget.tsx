import type { ComponentProps } from 'react';
import type { LandingWidget } from '../data/buyDealLanding';
import { CombinedOffersList } from './CombinedOffersList';
import { DealGuestCounter } from './DealGuestCounter';
import { DealSelectionNote } from './DealSelectionNote';
import { DealSlotSelection } from './DealSlotSelection';

type Props = Omit<ComponentProps<typeof DealSlotSelection>, 'data' | 'slotGroupData' | 'backgroundImage'> & {
  widget: LandingWidget;
  ticketId?: string;
  /** Plain JSON, which the schema doesn't describe. */
  assets?: unknown;
};

type Assets = { dpBuyDealBgImage?: { url?: string | null } | null } | null | undefined;

/** Draws one entry of a deal's page. An unknown entry still holds its place in the list. */
export function DealSelectionWidget({ widget, ticketId, assets, ...dates }: Props) {
  const { restaurantId, dealCategory, source } = dates;
  switch (widget.__typename) {
    case 'TicketDetail':
      return (
        widget.data && (
          <DealGuestCounter
            data={widget.data}
            ticketId={ticketId}
            {...{ restaurantId, dealCategory, source }}
          />
        )
      );
    case 'BuyDealWidget':
      return (
        widget.data && (
          <DealSlotSelection
            {...dates}
            data={widget.data}
            slotGroupData={widget.slotGroupData}
            backgroundImage={(assets as Assets)?.dpBuyDealBgImage?.url}
          />
        )
      );
    case 'DealNote':
      return <DealSelectionNote widget={widget} restaurantId={restaurantId} dealCategory={dealCategory} />;
    case 'CombinedTicketListingInfo':
      return <CombinedOffersList restaurantId={restaurantId} source={source} />;
    default:
      return null;
  }
}
