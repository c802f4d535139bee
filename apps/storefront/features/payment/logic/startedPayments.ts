import { Session } from '@storefront/shell/Session';
import { storage } from '@storefront/shell/storage';

// Payments that this app has seen itself: a link may open the same screens and claim anything.

const STORAGE_KEY = '@doriv_startedPayment';

type StartedPayment = { orderId: string; transactionId: string };

/**
 * The latest payment that went to the gateway. Stored, as the phone may end the app while the payment is
 * approved elsewhere.
 */
export const startedPayment = {
  save: (started: StartedPayment) =>
    storage.setJson(STORAGE_KEY, { ...started, userId: Session.getInstance().userId }),
  async load() {
    const started = (await storage.getJson(STORAGE_KEY)) as (StartedPayment & { userId: string }) | null;
    // The payment may have been started in a session that has ended since.
    return started && { ...started, isOurs: started.userId === Session.getInstance().userId };
  },
};

/** Pages that the gateway sent the shopper to. */
export const bankPages = new Set<string>();
/** Transactions that the server has called paid. */
export const paidTransactions = new Set<string>();
