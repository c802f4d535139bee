import type { ThemeColor } from '@storefront/design/theme/colorOf';
import type { CartViewData } from '../data/CartView';

type Message = { message: string; textColor: ThemeColor; backgroundColor: ThemeColor };

const missing = (message: string): Message => ({
  message,
  textColor: 'negative',
  backgroundColor: 'negative_Sub',
});
const promised = (message: string): Message => ({
  message,
  textColor: 'color-positive-400',
  backgroundColor: 'color-positive-25',
});

const FILL_FORM = missing('* Please fill the form uploaded by the seller to proceed');

export const CART_V2_ERRORS_STATUS_DATA: Readonly<Record<string, Message | undefined>> = {
  ITEM_SLOT_NOT_SELECTED: missing('* Please select a slot to proceed'),
  ITEM_SLOT_EXPIRED: missing('* Slot is expired'),
  ITEM_SLOT_TOO_FAR: missing('* Slot is too far'),
  ITEM_FORM_BLANK: FILL_FORM,
  ITEM_FORM_INCOMPLETE: FILL_FORM,
};

export const CART_TYPE_MESSAGE_DATA = {
  APPOINTMENT: promised('* Slots will be confirmed after payment'),
  DIGITAL: promised('* Your file(s) will be available for download after payment'),
};

type Cart = { cartStatus: string; cartType?: CartViewData['cartType']; billTotal?: number };

/** The message about the whole cart, if any. */
export function getMessageDataToDisplay({ cartStatus, cartType, billTotal = 0 }: Cart): Message | undefined {
  if (cartStatus !== 'VALID_CART') return CART_V2_ERRORS_STATUS_DATA[cartStatus];
  if (cartType === 'APPOINTMENT') return CART_TYPE_MESSAGE_DATA.APPOINTMENT;
  if (cartType === 'DIGITAL' && billTotal !== 0) return CART_TYPE_MESSAGE_DATA.DIGITAL;
}
