import { ORDER_TYPE } from '@fervola/shell/constants';
import { shouldResetDealValidation } from '@fervola/shell/utilities/shouldResetDealValidation';
import {
  amountOf,
  type CatalogSelection,
  GROUP_KEY,
  type ModifyDealValue,
  roundToPaise,
  selectedDealOf,
} from '../../cards/logic/prepaidDeal';
import { stepVoucher } from '../../cards/logic/stepVoucher';

/** The selection's change after a press. A deal that is stepped down to none stays, with a count of 0. */
export function changeOf(
  selection: CatalogSelection,
  ...[isIncrement, offerId, inventoryDetail, count, isFromSheet]: Parameters<ModifyDealValue>
): CatalogSelection {
  const group = inventoryDetail?.dealValidation;
  if (isFromSheet) return { [offerId]: { count, inventoryDetail }, [GROUP_KEY]: group };

  const least = inventoryDetail?.min ?? 0;
  const next = stepVoucher(selectedDealOf(selection, offerId)?.count ?? 0, isIncrement, least);
  const isLast = !isIncrement && shouldResetDealValidation(selection, offerId, least);
  return {
    [offerId]: { count: next, inventoryDetail },
    [GROUP_KEY]: isIncrement ? group : isLast ? undefined : selection[GROUP_KEY],
  };
}

const chosenIn = (selection: CatalogSelection) =>
  Object.keys(selection).flatMap(offerId => {
    const deal = offerId === GROUP_KEY ? undefined : selectedDealOf(selection, offerId);
    return deal && deal.count > 0 ? [{ offerId, ...deal }] : [];
  });

export function totalsOf(selection: CatalogSelection) {
  let [quantity, total, before] = [0, 0, 0];
  for (const { count, inventoryDetail } of chosenIn(selection)) {
    quantity += count;
    total += amountOf(inventoryDetail?.displayFeeRaw) * count;
    before += amountOf(inventoryDetail?.strikeThroughFeeRaw) * count;
  }
  return { quantity, total: roundToPaise(total), savings: roundToPaise(before - total) };
}

/** The chosen vouchers in the form that the cart takes. */
export const selectedItemsOf = (selection: CatalogSelection, restaurantId = '') =>
  chosenIn(selection).map(({ offerId, count }) => ({
    itemId: `${restaurantId}-${offerId}`,
    meta: {},
    quantity: count,
    serviceLine: ORDER_TYPE.FERVOLA,
  }));
