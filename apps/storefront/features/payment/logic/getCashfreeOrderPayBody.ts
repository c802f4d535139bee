import type { PaymentDetails, PaymentTransaction } from '../data/paymentCalls';
import type { SavedCard } from './isCardDetailsValid';

export type CardDetails =
  | SavedCard
  | {
      type: 'NEW';
      /** Without spaces. */
      cardNumber: string;
      cvv: string;
      cardHolderName: string;
      cardExpiryMM: string;
      cardExpiryYY: string;
    };

export type PaymentRequest = {
  paymentDetails: PaymentDetails;
  /** Keeps the method for later payments. */
  savePaymentDetails?: boolean;
  /** Sent to the gateway only. */
  cardDetails?: CardDetails;
};

const UPI_EXPIRY_MINUTES = 5;

/** The request by which the gateway takes a payment. */
export function getCashfreeOrderPayBody(transaction: PaymentTransaction, request: PaymentRequest) {
  const { savePaymentDetails = false } = request;
  return {
    order_token: transaction.thirdPartyPaymentInfo?.orderToken ?? '',
    save_instrument: savePaymentDetails,
    save_payment_method: savePaymentDetails,
    payment_method: methodOf(request),
  };
}

function methodOf({ paymentDetails, cardDetails }: PaymentRequest) {
  switch (paymentDetails.paymentMethod) {
    case 'UPI': {
      const { upiVpa = '' } = paymentDetails;
      const channel = upiVpa ? 'collect' : 'link';
      return { upi: { channel, upi_expiry_minutes: UPI_EXPIRY_MINUTES, upi_id: upiVpa } };
    }
    case 'NETBANKING':
      return {
        netbanking: { channel: 'link', netbanking_bank_code: Number(paymentDetails.bankCode) },
      };
    case 'CARD':
      return cardDetails ? { card: { channel: 'link', ...cardFields(cardDetails) } } : {};
  }
}

const cardFields = (card: CardDetails) =>
  card.type === 'SAVED'
    ? { card_cvv: card.cvv, card_alias: card.cardId }
    : {
        card_cvv: card.cvv,
        card_number: card.cardNumber,
        card_holder_name: card.cardHolderName,
        card_expiry_mm: card.cardExpiryMM,
        card_expiry_yy: card.cardExpiryYY,
      };
