import { localizedString } from '@fervola/graphql/localization';
import { amountOf, type DealInventory, roundToPaise } from '../../cards/logic/prepaidDeal';
import type { EventLanding } from './eventWidget';

/** The chosen tickets, all of one kind: choosing another kind replaces them. */
export type TicketPick = { dealId: string; count: number };

export const isAtMost = (pick: TicketPick | undefined, dealId: string, { max }: DealInventory) =>
  pick?.dealId === dealId && pick.count >= (max ?? Infinity);

function countAfter(
  pick: TicketPick | undefined,
  isIncrement: boolean,
  dealId: string,
  inventory: DealInventory,
) {
  const { min } = inventory;
  if (!isIncrement) {
    const left = (pick?.count ?? 0) - 1;
    return left < (min ?? 0) ? 0 : left;
  }
  if (pick?.dealId !== dealId) return min ?? 1;
  return isAtMost(pick, dealId, inventory) ? pick.count : pick.count + 1;
}

export function changePick(
  pick: TicketPick | undefined,
  isIncrement: boolean,
  dealId: string,
  inventory: DealInventory,
): TicketPick | undefined {
  const count = countAfter(pick, isIncrement, dealId, inventory);
  return !isIncrement && count <= 0 ? undefined : { dealId, count };
}

/** What the chosen tickets cost now; undefined when they are no longer sold. */
export function pricePick(pick: TicketPick | undefined, { data }: EventLanding) {
  const tickets = data?.flatMap(widget =>
    widget?.__typename === 'TicketListingEvents' ? (widget.data?.tickets ?? []) : [],
  );
  const inventory = tickets?.find(ticket => ticket?.offerId === pick?.dealId)?.inventoryDetails;
  if (!pick || !inventory || inventory.isSoldOut) return undefined;

  const { free, RUPEE_SYMBOL } = localizedString('COMMON');
  const { displayFee, strikeThroughFee } = inventory;
  const total = roundToPaise(amountOf(displayFee) * pick.count);
  const savings = strikeThroughFee ? roundToPaise(amountOf(strikeThroughFee) * pick.count - total) : 0;
  return {
    ...pick,
    totalAmount: total ? `${RUPEE_SYMBOL}${total}` : free,
    savingsAmount: savings > 0 ? `${RUPEE_SYMBOL}${savings}` : '',
  };
}
