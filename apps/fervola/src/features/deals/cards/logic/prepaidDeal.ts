import { getNumberFromString } from '@fervola/shell/utilities/getNumberFromString';

type Words = string | null;

export type DealInventory = {
  displayFee?: Words;
  displayFeeRaw?: number | string | null;
  strikeThroughFee?: Words;
  strikeThroughFeeRaw?: number | string | null;
  discountText?: Words;
  isSoldOut?: boolean | null;
  soldOutText?: Words;
  soldOutTextColor?: Words;
  min?: number | null;
  max?: number | null;
};

/** A dining voucher, as the catalogue sells it and as a booking shows it. */
export type PrepaidDeal = {
  offerId?: Words;
  title?: Words;
  subtitle?: Words;
  tags?: readonly ({ logo?: Words; text?: Words; textColor?: Words } | null)[] | null;
  inventoryDetails?: DealInventory | null;
  cta?: { text?: Words } | null;
  /** Deals of one group are valid on the same days and hours, and can only be bought together. */
  dealValidation?: Words;
  expiryText?: Words;
  expiryTextColor?: Words;
  inclusions?: { title?: Words; description?: Words } | null;
  tnc?: { title?: Words; description?: Words } | null;
};

type SelectedInventory = DealInventory & { dealValidation?: Words };
export type SelectedDeal = { count: number; inventoryDetail?: SelectedInventory };

/** By `offerId`. The validity of the chosen group is stored under this name, too. */
export type CatalogSelection = Record<string, SelectedDeal | string | null | undefined>;
export const GROUP_KEY = 'selectedDealValidation';

/** A count from the deal's sheet is set as it is; otherwise the count changes by one. */
export type ModifyDealValue = (
  isIncrement: boolean,
  offerId: string,
  inventoryDetail: SelectedInventory | undefined,
  count: number,
  isFromSheet: boolean,
) => void;

export function selectedDealOf(selection: CatalogSelection = {}, offerId?: Words) {
  const entry = offerId && Object.hasOwn(selection, offerId) ? selection[offerId] : undefined;
  return typeof entry === 'object' ? (entry ?? undefined) : undefined;
}

/** "1,299" → 1299: `parseFloat` alone would stop at the comma. */
export const amountOf = (fee?: number | string | null) =>
  getNumberFromString(String(fee ?? '').replaceAll(',', ''));

/** 3 × 99.9 is 299.7, not 299.70000000000005. */
export const roundToPaise = (amount: number) => Math.round(amount * 100) / 100;
