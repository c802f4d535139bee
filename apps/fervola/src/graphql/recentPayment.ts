import AsyncStorage from '@react-native-async-storage/async-storage';
import { type RecentPayment, setPaymentSuccessData } from './clientState';
import { STORAGE_CONSTANTS, updateStorageData } from './deviceStorage';

/** Keeps the diner's last paid bill; that it can't be kept is no reason to disturb the diner. */
export async function pushRecentPaymentInfoToStore(record: RecentPayment) {
  if (!record.orderId) return;
  try {
    await updateStorageData(STORAGE_CONSTANTS.RECENT_PAYMENT, JSON.stringify(record));
    setPaymentSuccessData(record);
  } catch {}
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
