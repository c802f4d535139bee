import { endsWithSession } from '@storefront/shell/shopperSession';

// What this run of the app has seen itself. A link may open the same screens and say anything.

/** Pages that the gateway sent the shopper to. */
export const bankPages = new Set<string>();
/** Transactions that the server has called paid. */
export const paidTransactions = new Set<string>();

endsWithSession(() => {
  bankPages.clear();
  paidTransactions.clear();
});
