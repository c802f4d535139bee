import { endsWithSession } from '@storefront/shell/shopperSession';
import { storage } from '@storefront/shell/storage';

// What the app has seen itself. A link may open the same screens and say anything.

const STORAGE_KEY = '@doriv_startedPayment';

type StartedPayment = { orderId: string; transactionId: string };

/** The latest that went to the gateway. Stored, as the phone may end the app while the payment is approved elsewhere. */
export const startedPayment = {
  save: (started: StartedPayment) => storage.setJson(STORAGE_KEY, started),
  load: () => storage.getJson(STORAGE_KEY) as Promise<StartedPayment | null>,
};

/** Pages that the gateway sent the shopper to. */
export const bankPages = new Set<string>();
/** Transactions that the server has called paid. */
export const paidTransactions = new Set<string>();

endsWithSession(() => {
  bankPages.clear();
  paidTransactions.clear();
});
