import { Session } from '@storefront/shell/Session';
import { storage } from '@storefront/shell/storage';

// What the app has seen itself. A link may open the same screens and say anything.

const STORAGE_KEY = '@doriv_startedPayment';

type StartedPayment = { orderId: string; transactionId: string };

/** The latest that went to the gateway. Stored, as the phone may end the app while the payment is approved elsewhere. */
export const startedPayment = {
  save: (started: StartedPayment) =>
    storage.setJson(STORAGE_KEY, { ...started, userId: Session.getInstance().userId }),
  async load() {
    const started = (await storage.getJson(STORAGE_KEY)) as (StartedPayment & { userId: string }) | null;
    // A payment goes on when the session of whoever began it ends.
    return started && { ...started, isOurs: started.userId === Session.getInstance().userId };
  },
};

/** Pages that the gateway sent the shopper to. */
export const bankPages = new Set<string>();
/** Transactions that the server has called paid. */
export const paidTransactions = new Set<string>();
