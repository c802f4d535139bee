import { storage } from '@storefront/shell/storage';

const _storageKey = '@doriv_isPaymentInProgress';

/** Remembers that the shopper left for a bank's page to pay, even if the app ends meanwhile. */
export const PaymentProgress = {
  _storageKey,
  load: async () => (await storage.getItem(_storageKey)) === 'true',
  save: () => storage.setItem(_storageKey, 'true'),
  clear: () => storage.removeItem(_storageKey),
};
