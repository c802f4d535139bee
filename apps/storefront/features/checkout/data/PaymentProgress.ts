import { storage } from '@storefront/shell/storage';

const _storageKey = '@doriv_isPaymentInProgress';

/** Remembers that a payment has left the app for a bank's page, whatever becomes of the app meanwhile. */
export const PaymentProgress = {
  _storageKey,
  load: async () => (await storage.getItem(_storageKey)) === 'true',
  save: () => storage.setItem(_storageKey, 'true'),
  clear: () => storage.removeItem(_storageKey),
};
