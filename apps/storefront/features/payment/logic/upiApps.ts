type UpiApp = {
  /** Shown beside a UPI id of that app. */
  collectLogoUrl: string;
  /** Shown on the button that opens the app. */
  intentLogoUrl: string;
  name: string;
  label?: string;
};

export const CUSTOM_UPI_LABEL = 'CUSTOM_UPI';

export const UPI_APPS = {
  PHONEPE: {
    collectLogoUrl: 'doriv/upi_collect_phonepe',
    intentLogoUrl: 'doriv/upi_intent_phonepe',
    name: 'PhonePe',
  },
  PAYTM: {
    collectLogoUrl: 'doriv/upi_collect_paytm',
    intentLogoUrl: 'doriv/upi_intent_paytm',
    name: 'PayTM',
  },
  GOOGLE_PAY: {
    collectLogoUrl: 'doriv/upi_collect_gpay',
    intentLogoUrl: 'doriv/upi_intent_gpay',
    name: 'Google Pay',
  },
  AMAZON_PAY: {
    collectLogoUrl: 'doriv/upi_collect_amazonpay',
    intentLogoUrl: 'doriv/upi_intent_amazonpay',
    name: 'Amazon Pay',
  },
  BHIM_UPI: {
    collectLogoUrl: 'doriv/upi_collect_bhim',
    intentLogoUrl: 'doriv/upi_intent_bhim',
    name: 'BHIM',
  },
  CUSTOM_UPI: {
    collectLogoUrl: 'doriv/upi-collect-custom',
    intentLogoUrl: 'doriv/upi-collect-custom',
    name: 'Add new UPI ID',
    label: CUSTOM_UPI_LABEL,
  },
} satisfies Record<string, UpiApp>;

export type UpiAppKey = keyof typeof UPI_APPS;

/** One entry of the list of apps to pay with. */
export type UpiAppEntry = {
  label: string;
  packageName: string;
  /** A base64 PNG from the host, otherwise a media id. */
  icon: string;
};

/** The list's last entry, which opens the field for a UPI id. */
export const CUSTOM_UPI_HANDLER: UpiAppEntry = {
  label: CUSTOM_UPI_LABEL,
  packageName: UPI_APPS.CUSTOM_UPI.name,
  icon: UPI_APPS.CUSTOM_UPI.intentLogoUrl,
};

/** The app of a UPI id, by the part after its "@". */
export const UPI_HANDLER_MAP = new Map<string, UpiAppKey>([
  ['apl', 'AMAZON_PAY'],
  ['yapl', 'AMAZON_PAY'],
  ['okaxis', 'GOOGLE_PAY'],
  ['okhdfcbank', 'GOOGLE_PAY'],
  ['okicici', 'GOOGLE_PAY'],
  ['oksbi', 'GOOGLE_PAY'],
  ['ybl', 'PHONEPE'],
  ['ibl', 'PHONEPE'],
  ['axl', 'PHONEPE'],
  ['paytm', 'PAYTM'],
]);
export const DEFAULT_UPI_HANDLER: UpiAppKey = 'BHIM_UPI';

export const getUpiCollectLogoFromHandler = (handler: string) =>
  UPI_APPS[UPI_HANDLER_MAP.get(handler) ?? DEFAULT_UPI_HANDLER].collectLogoUrl;

/**
 * The first apps of the list, in this order; each entry holds the spellings of the app's name that hosts use.
 */
export const UPI_APPS_PRIORITY = ['googlepay_gpay', 'phonepe', 'paytm'];
