import { Text } from '@fervola/design/text/Text';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DealCategory, ORDER_TYPE } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import type { CatalogSelection } from '../cards/logic/prepaidDeal';
import { ProceedBar } from '../cards/ProceedBar';
import { SlidingPanel } from '../cards/SlidingPanel';
import { selectedItemsOf, totalsOf } from './logic/catalogSelection';
import type { CatalogWidgetOf } from './logic/catalogWidget';

type Props = {
  payCta: CatalogWidgetOf<'ActionWidget'>['data'];
  currentTickets: CatalogSelection;
  restaurantId?: string;
};

/** What the chosen vouchers cost, and the way to their cart. */
export function CatalogProceedFooter({ payCta, currentTickets, restaurantId }: Props) {
  const { quantity, total, savings } = totalsOf(currentTickets);
  const { RUPEE_SYMBOL, saved } = useUpdatedLocalization('COMMON');
  const { one, other } = useUpdatedLocalization('COMMON').deal;

  function proceed() {
    handleNavigation(payCta?.cta?.link, undefined, undefined, false, {
      restaurantId,
      dealCategory: DealCategory.Prepaid,
      selectedItems: selectedItemsOf(currentTickets, restaurantId),
      cartType: ORDER_TYPE.DEAL_TICKET_PAYMENT,
      count: quantity,
    });
    logClickEvent(EVENTS.DEALS_PROCEED_VIEW, {
      screen: LOG_SCREEN_NAME.PREPAID_DEAL_SELECTION,
      context: convertJsonToString({ r_id: restaurantId, amount: total }),
    });
  }

  const deals = `${quantity} ${quantity === 1 ? one : other} | ${RUPEE_SYMBOL} ${total}`;
  if (!quantity) return null;
  return (
    <SlidingPanel isShown height={100}>
      <Text variant="captionText" textAlign="center" numberOfLines={1} style={{ fontSize: 12 }}>
        {`🤩 ${payCta?.title ?? ''}`}
      </Text>
      <ProceedBar
        summary={total ? deals : undefined}
        savings={savings > 0 ? `${RUPEE_SYMBOL} ${savings} ${saved}`.toLowerCase() : undefined}
        label={payCta?.text}
        onPress={proceed}
      />
    </SlidingPanel>
  );
}
