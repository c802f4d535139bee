/** The server's groups have the same names. */
export const PAYMENT_GROUP_METHOD = { UPI: 'UPI', CARD: 'CARD', NETBANKING: 'NETBANKING' } as const;
export const PAYMENT_GROUP_CATEGORY = { NEW: 'NEW', SAVED: 'SAVED' } as const;

export type PaymentMethodType = keyof typeof PAYMENT_GROUP_METHOD;
export type PaymentMethodCategory = keyof typeof PAYMENT_GROUP_CATEGORY;

export type Bank = {
  /** The gateway's code for the bank. */
  bankCode: string;
  bankName?: string;
  name?: string;
  popular?: boolean;
  disabled?: boolean;
  /** Why the method can't be used. */
  message?: string;
};

export type SavedMethod = {
  paymentMethodType?: string;
  vpa?: string;
  /** A card's name, which ends in its last four digits. */
  name?: string;
  cardId?: string;
  cardScheme?: string;
  disabled?: boolean;
  message?: string;
};

export type PaymentGroup =
  | { groupName: 'SAVED_OPTIONS'; disabled?: boolean; paymentMethods: SavedMethod[] }
  | { groupName: 'NETBANKING'; disabled?: boolean; paymentMethods: Bank[] }
  | { groupName: 'UPI' | 'CARD'; disabled?: boolean; paymentMethods: object[] };

export type PaymentMethods = { paymentGroup: PaymentGroup[] };

/** While payments are down, `message` may say why. */
export type PaymentServiceStatus = { active: boolean; message?: string };
