import type { SelectedPaymentMethod } from '../data/PaymentState';
import type { CardDetails } from './getCashfreeOrderPayBody';
import { isCardDetailsValid, type NewCard } from './isCardDetailsValid';
import { CUSTOM_UPI_LABEL, UPI_APPS } from './upiApps';

/** The card in the gateway's format. */
export const cleanCard = (card: NewCard): Extract<CardDetails, { type: 'NEW' }> => ({
  type: 'NEW',
  cardHolderName: card.cardHolderName?.trim() ?? '',
  cardNumber: card.cardNumber?.replace(/\s/g, '') ?? '',
  cvv: card.cvv?.trim() ?? '',
  cardExpiryMM: card.cardExpiryMM ?? '',
  cardExpiryYY: card.cardExpiryYY ?? '',
});

/** Whether everything that the selected method needs has been entered. */
export function canPayWith({ category, type, value, extraData, cardDetails = {} }: SelectedPaymentMethod) {
  const { oldCard, newCard } = cardDetails;
  switch (`${category} ${type}`) {
    case 'SAVED CARD':
      return isCardDetailsValid(oldCard, true);
    case 'NEW CARD':
      return Boolean(newCard) && isCardDetailsValid(cleanCard(newCard as NewCard), false);
    case 'NEW UPI':
      return value !== CUSTOM_UPI_LABEL || Boolean(extraData);
    case 'SAVED UPI':
    case 'NEW NETBANKING':
      return true;
    default:
      return false;
  }
}

const UPI_MODES = new Map([
  [UPI_APPS.BHIM_UPI.name, 'BHIM'],
  [UPI_APPS.GOOGLE_PAY.name, 'GPAY'],
  [UPI_APPS.PAYTM.name, 'PAYTM'],
  [UPI_APPS.PHONEPE.name, 'PHONEPE'],
  [CUSTOM_UPI_LABEL, 'CUSTOM'],
]);

/** The services' name for an app, by its label. */
export const upiModeOf = (label: string) => UPI_MODES.get(label) ?? 'OTHERS';
