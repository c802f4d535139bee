import { localizedString, useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { ProceedBar } from '../cards/ProceedBar';
import { SlidingPanel } from '../cards/SlidingPanel';
import type { EventLanding } from './logic/eventWidget';
import { pricePick, type TicketPick } from './logic/ticketPick';

type Props = {
  landing: EventLanding;
  currentTicketState?: TicketPick;
  restaurantId?: string;
  ticketId?: string;
  dealCategory: string;
};

/** What the chosen tickets cost, and the way to their cart. */
export function EventProceedFooter({
  landing,
  currentTicketState,
  restaurantId,
  ticketId,
  dealCategory,
}: Props) {
  const { saved } = useUpdatedLocalization('COMMON');
  const { count = 0, dealId, totalAmount, savingsAmount } = pricePick(currentTicketState, landing) ?? {};

  function proceed() {
    handleNavigation(landing.payCta?.cta?.link, undefined, undefined, false, {
      restaurantId,
      itemId: ticketId,
      count,
      dealCategory,
      variantId: dealId,
    });
    logClickEvent(EVENTS.TICKETS_PROCEED_VIEW, {
      screen: LOG_SCREEN_NAME.TICKET_SELECTION,
      context: convertJsonToString({
        r_id: restaurantId,
        ticket_id: ticketId,
        no_of_guests: count,
        deal_id: dealId,
        amount: totalAmount,
      }),
    });
  }

  return (
    <SlidingPanel isShown={count > 0} height={90}>
      <ProceedBar
        summary={
          count > 0 ? `${count} ${localizedString('COMMON.ticket', { count })} | ${totalAmount}` : undefined
        }
        savings={savingsAmount && `${savingsAmount} ${saved}`.toLowerCase()}
        label={landing.payCta?.text}
        onPress={proceed}
      />
    </SlidingPanel>
  );
}
