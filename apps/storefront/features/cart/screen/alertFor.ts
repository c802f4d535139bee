export type CartAlertRecord = { type: 'CRITICAL' | 'WARNING'; text: string; ctaText?: string };

type Cart = {
  cartStatus: string;
  storeName?: string;
  /** The seller added a product more than a day ago. */
  hasOldItems: boolean;
};

const CHAT_TO_CONFIRM = 'Chat to confirm';

/**
 * The problem that keeps the whole cart from being ordered, if any. Problems of a single line show beside it.
 */
export function alertFor({ cartStatus, storeName = 'seller', hasOldItems }: Cart): CartAlertRecord | null {
  switch (cartStatus) {
    case 'STORE_INACTIVE':
      return {
        type: 'CRITICAL',
        text: "Whooops! This Ravirurev isn't available anymore.\nIt has been permenantly closed by the seller. ",
      };
    case 'STORE_BLOCKED':
      return {
        type: 'CRITICAL',
        text: 'This store is temporarily blocked and is no longer accepting orders',
      };
    case 'SELLER_PAYMENT_NOT_CONFIGURED':
      return {
        type: 'CRITICAL',
        text: `Please ask ${storeName} to set up their payment details.`,
        ctaText: CHAT_TO_CONFIRM,
      };
    case 'ITEM_SLOT_NOT_SELECTED':
    case 'ITEM_SLOT_EXPIRED':
    case 'ITEM_SLOT_TOO_FAR':
    case 'ITEM_FORM_BLANK':
    case 'ITEM_FORM_INCOMPLETE':
      return null;
  }
  if (!hasOldItems) return null;
  return {
    type: 'WARNING',
    text: 'Please confirm the availability of custom products before proceeding.',
    ctaText: CHAT_TO_CONFIRM,
  };
}
