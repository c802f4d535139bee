export type SavedMethodSeed =
  | { paymentMethodType: 'UPI'; vpa: string; disabled?: boolean; message?: string }
  | {
      paymentMethodType: 'CARD';
      /** Ends with the card's last digits. */
      name: string;
      cardId: string;
      cardScheme: string;
      disabled?: boolean;
      message?: string;
    };

/** Saved methods by the shopper's id. */
export const SAVED_METHODS: Record<string, SavedMethodSeed[]> = {
  '1001': [
    { paymentMethodType: 'UPI', vpa: 'meera@okaxis' },
    { paymentMethodType: 'CARD', name: '411111XXXXXX1111', cardId: 'card-visa', cardScheme: 'visa' },
    // Two cards with the same last digits.
    { paymentMethodType: 'CARD', name: '652850XXXXXX1111', cardId: 'card-rupay', cardScheme: 'rupay' },
    { paymentMethodType: 'UPI', vpa: 'meera.iyer@ybl', disabled: true },
  ],
  '1003': [
    { paymentMethodType: 'UPI', vpa: 'kavita@okicici' },
    { paymentMethodType: 'CARD', name: '555555XXXXXX4242', cardId: 'card-kavita', cardScheme: 'mastercard' },
  ],
};

type BankSeed = {
  /** The gateway's code for the bank. */
  bankCode: string;
  bankName?: string;
  name?: string;
  popular?: boolean;
  disabled?: boolean;
  message?: string;
};

export const BANKS: BankSeed[] = [
  { bankCode: '3021', bankName: 'HDFC Bank', popular: true },
  { bankCode: '3022', bankName: 'ICICI Bank', popular: true },
  { bankCode: '3044', bankName: 'State Bank of India', popular: true },
  { bankCode: '3003', bankName: 'Axis Bank', popular: true },
  { bankCode: '3032', bankName: 'Kotak Mahindra Bank', popular: true },
  { bankCode: '3005', bankName: 'Bank of Baroda' },
  { bankCode: '3009', bankName: 'Canara Bank' },
  { bankCode: '3020', bankName: 'Federal Bank' },
  { bankCode: '3024', name: 'IDFC FIRST Bank' },
  { bankCode: '3028', bankName: 'IndusInd Bank', disabled: true },
  {
    bankCode: '3038',
    bankName: 'Punjab National Bank',
    disabled: true,
    message: 'Closed for maintenance until 6 am',
  },
  { bankCode: '3058', bankName: 'Yes Bank' },
];
