import AsyncStorage from '@react-native-async-storage/async-storage';
import { type RecentPayment, setPaymentSuccessData } from './clientState';
import { getStorageData, STORAGE_CONSTANTS, updateStorageData } from './deviceStorage';

/** Keeps the diner's last paid bill; that it can't be kept is no reason to disturb the diner. */
export async function pushRecentPaymentInfoToStore(record: RecentPayment) {
  if (!record.orderId) return;
  try {
    await updateStorageData(STORAGE_CONSTANTS.RECENT_PAYMENT, JSON.stringify(record));
    setPaymentSuccessData(record);
  } catch {}
}

/** Shows the stored payment again unless it is older than `maxAge` milliseconds; then it is dropped. */
export async function publishRecentPayment(maxAge: number, isWanted: () => boolean) {
  const stored = await getStorageData(STORAGE_CONSTANTS.RECENT_PAYMENT).catch(() => null);
  if (!stored || !isWanted()) return;
  const payment = readStored(stored);
  if (payment && Date.now() - payment.timestamp <= maxAge) {
    setPaymentSuccessData(payment);
    return;
  }
  // Another payment may have been stored meanwhile.
  const current = await getStorageData(STORAGE_CONSTANTS.RECENT_PAYMENT).catch(() => null);
  if (current === stored) AsyncStorage.removeItem(STORAGE_CONSTANTS.RECENT_PAYMENT).catch(() => {});
}

function readStored(text: string): RecentPayment | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

/** The next diner on this phone isn't shown what the last one paid. */
export function forgetRecentPayment() {
  setPaymentSuccessData(undefined);
  AsyncStorage.removeItem(STORAGE_CONSTANTS.RECENT_PAYMENT).catch(() => {});
}

/** The record of the host's JSON text; nothing when the text is none. */
export function readLastPayment(lastPaymentData: string): RecentPayment | undefined {
  try {
    const payment = JSON.parse(lastPaymentData);
    return {
      orderId: payment.orderId,
      restaurantId: payment.restaurantId ?? '',
      restaurantName: payment.restaurantName,
      locality: payment.address,
      timestamp: payment.time ?? Date.now(),
      webViewUrl: payment.webViewUrl ?? '',
    };
  } catch {
    return undefined;
  }
}
