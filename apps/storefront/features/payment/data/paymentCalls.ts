import { assertSuccess, dataOf } from '@storefront/shell/api/dataOf';
import { OrderEndpoint, PaymentEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import type { PaymentGroup, PaymentMethods, PaymentServiceStatus } from './paymentMethods';

export const PAYMENT_API_ERRORS = {
  FETCH_METHODS: 'Could not fetch payment methods',
  MAKE_PAYMENT: 'Failed to create an order',
  CONFIRM_TRANSACTION: 'Failed to confirm the payment transaction',
  VERIFY_UPI: 'Could not verify UPI ID',
};

type MethodsParams = {
  storeId: string;
  addressId?: string | number;
  orderId?: string;
  getSavedCards?: boolean;
  lat?: string | number;
  lng?: string | number;
};

type PaymentMethodsAnswer = {
  /** Rupees. */
  paymentAmount: string | number;
  paymentMethods: PaymentMethods;
  payments: PaymentServiceStatus;
};

/** The payment methods for a store's cart, or for an order. */
export async function fetchPaymentMethodsApi({
  storeId,
  addressId = '',
  orderId = '',
  getSavedCards = true,
  lat = '',
  lng = '',
}: MethodsParams): Promise<PaymentMethodsAnswer> {
  const response = await getApiClient().get<Partial<PaymentMethodsAnswer>>({
    endpoint: `${PaymentEndpoint}/get-methods`,
    queryParams: { storeId, addressId, orderId, getSavedCards: getSavedCards ? '1' : '0', lat, lng },
  });
  const { paymentAmount = '', paymentMethods, payments } = dataOf(response, PAYMENT_API_ERRORS.FETCH_METHODS);
  return {
    paymentAmount,
    paymentMethods: { paymentGroup: readGroups(paymentMethods?.paymentGroup) },
    payments: payments ?? { active: true },
  };
}

const readGroups = (groups: unknown): PaymentGroup[] =>
  Array.isArray(groups)
    ? groups.map(group => ({
        ...group,
        paymentMethods: Array.isArray(group.paymentMethods) ? group.paymentMethods : [],
      }))
    : [];

export type PaymentDetails =
  | { paymentMethod: 'UPI'; upiMode: string; upiVpa?: string }
  | { paymentMethod: 'NETBANKING'; bankName: string; bankCode: string }
  /** A saved card's `cardId`, or the first six digits as `cardBin`; the other one is empty. */
  | { paymentMethod: 'CARD'; cardId: string; cardBin: string };

type MakePaymentParams = {
  orderId: string;
  /** Keeps the method for later payments. */
  savePaymentDetails: boolean;
  /** The address to which the gateway's page leads in the end. */
  redirectUrl: string;
  paymentDetails: PaymentDetails;
};

export type PaymentTransaction = {
  paymentMethod: string;
  transactionId: string;
  /** What the gateway requires before it takes the payment. */
  thirdPartyPaymentInfo?: { orderToken?: string };
};

/** Opens a transaction for an order. A card's secret data is never sent here. */
export async function makePaymentApi({
  orderId,
  savePaymentDetails,
  redirectUrl,
  paymentDetails,
}: MakePaymentParams) {
  const response = await getApiClient().post<PaymentTransaction>({
    endpoint: fillEndpoint(`${OrderEndpoint}/{%%orderId%%}/payment`, { orderId }),
    body: { savePaymentDetails, redirectUrl, paymentDetails },
  });
  return dataOf(response, PAYMENT_API_ERRORS.MAKE_PAYMENT);
}

export type TransactionState = {
  /** "SUCCESS", "PENDING", "FAILED" or another. */
  transactionStatus: string;
  /** The order's id. */
  referenceId: string;
};

export async function confirmPaymentTransactionApi({
  transactionId,
  paymentId,
}: {
  transactionId: string;
  /** The gateway's id. */
  paymentId?: string;
}) {
  const response = await getApiClient().post<TransactionState>({
    endpoint: `${PaymentEndpoint}/confirm-transaction`,
    queryParams: { transactionId, paymentId },
    body: {},
  });
  return dataOf(response, PAYMENT_API_ERRORS.CONFIRM_TRANSACTION);
}

/** Checks whether a UPI id exists. */
export async function verifyUPI({ vpa }: { vpa: string }): Promise<boolean> {
  const response = await getApiClient().get<boolean>({
    endpoint: `${PaymentEndpoint}/validate/upi`,
    queryParams: { vpa },
  });
  assertSuccess(response, PAYMENT_API_ERRORS.VERIFY_UPI);
  return Boolean(response.data);
}
