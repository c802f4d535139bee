import type { Order } from '@storefront/features/orders/data/Order';
import type { NewCard, SavedCard } from '../logic/isCardDetailsValid';
import type {
  PaymentMethodCategory,
  PaymentMethods,
  PaymentMethodType,
  PaymentServiceStatus,
} from './paymentMethods';

/** The selected method; each selection replaces the whole record. */
export type SelectedPaymentMethod = {
  category: PaymentMethodCategory | '';
  type: PaymentMethodType | '';
  /** An app's label, a bank's code, or a saved method's title. */
  value: string;
  /** A verified UPI id, or a bank's name. */
  extraData?: string;
  /** The package of a UPI app. */
  packageName?: string;
  /** Distinguishes saved cards with equal titles. */
  cardId?: string;
  /** Kept only here, and gone with the payment's screens. */
  cardDetails?: { newCard?: NewCard; oldCard?: SavedCard };
};

/** The state of one payment, from opening its screens to leaving them. */
export type PaymentState = {
  /** In rupees; empty until the methods have loaded. */
  paymentAmount: string | number;
  paymentMethods: PaymentMethods;
  /** Once set, further tries pay this order instead of creating another. */
  order: Order | null;
  paymentInProgress: boolean;
  payments: PaymentServiceStatus;
  selectedPaymentMethod: SelectedPaymentMethod;
};

export type PaymentAction =
  | { type: 'UPDATE_PAYMENT_AMOUNT'; payload: PaymentState['paymentAmount'] }
  | { type: 'UPDATE_PAYMENT_METHODS'; payload: PaymentMethods }
  | { type: 'UPDATE_PAYMENT_ORDER'; payload: { order: Order | null } }
  | { type: 'UPDATE_PAYMENT_PROGRESS'; payload: boolean }
  | { type: 'UPDATE_PAYMENT_SERVICE_STATUS'; payload: PaymentServiceStatus }
  | { type: 'UPDATE_SELECTED_PAYMENT_METHOD'; payload: SelectedPaymentMethod };

export const getInitialPaymentState = (): PaymentState => ({
  paymentAmount: '',
  paymentMethods: { paymentGroup: [] },
  order: null,
  paymentInProgress: false,
  payments: { active: true },
  selectedPaymentMethod: { category: '', type: '', value: '' },
});

export function paymentReducer(state: PaymentState, action: PaymentAction): PaymentState {
  switch (action.type) {
    case 'UPDATE_PAYMENT_AMOUNT':
      return { ...state, paymentAmount: action.payload };
    case 'UPDATE_PAYMENT_METHODS':
      return { ...state, paymentMethods: action.payload };
    case 'UPDATE_PAYMENT_ORDER':
      return { ...state, order: action.payload.order };
    case 'UPDATE_PAYMENT_PROGRESS':
      return { ...state, paymentInProgress: action.payload };
    case 'UPDATE_PAYMENT_SERVICE_STATUS':
      return { ...state, payments: action.payload };
    case 'UPDATE_SELECTED_PAYMENT_METHOD':
      return { ...state, selectedPaymentMethod: action.payload };
  }
}
