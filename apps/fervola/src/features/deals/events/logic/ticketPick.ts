import { localizedString } from '@fervola/graphql/localization';
import { amountOf, type DealInventory, roundToPaise } from '../../cards/logic/prepaidDeal';

/** The chosen tickets, all of one kind: choosing another kind replaces them. */
export type TicketPick = { dealId: string; count: number; totalAmount: string; savingsAmount: string };

export const isAtMost = (pick: TicketPick | undefined, dealId: string, { max }: DealInventory) =>
  pick?.dealId === dealId && pick.count === max;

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
  if (!isIncrement && count <= 0) return undefined;

  const { free, RUPEE_SYMBOL } = localizedString('COMMON');
  const { displayFee, strikeThroughFee } = inventory;
  const total = roundToPaise(amountOf(displayFee) * count);
  const savings = strikeThroughFee ? roundToPaise(amountOf(strikeThroughFee) * count - total) : 0;
  return {
    dealId,
    count,
    totalAmount: total ? `${RUPEE_SYMBOL}${total}` : free,
    savingsAmount: savings > 0 ? `${RUPEE_SYMBOL}${savings}` : '',
  };
}
