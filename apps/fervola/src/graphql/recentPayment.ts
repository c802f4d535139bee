import { recordFromHost } from '@fervola/shell/host/fromHost';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { dinerVariable } from './ApolloContext';
import { lastPaymentsDataVariable, type RecentPayment } from './clientState';
import { getStorageData, STORAGE_CONSTANTS, updateStorageData } from './deviceStorage';

/** Orders that this phone has seen succeed in this run. */
const successfulOrders = new Set<string>();

export function noteSuccess(orderId?: string) {
  if (orderId) successfulOrders.add(orderId);
}

/**
 * Any link can name an order, so the app shows a success without the server only for orders that this phone
 * has paid.
 */
export const hasSucceeded = (orderId?: string) =>
  !!orderId && (successfulOrders.has(orderId) || lastPaymentsDataVariable()?.orderId === orderId);

/** Stores the diner's last paid bill. A failure to do so isn't worth disturbing the diner. */
export async function pushRecentPaymentInfoToStore(record: RecentPayment) {
  if (!record.orderId) return;
  const diner = dinerVariable();
  try {
    await updateStorageData(STORAGE_CONSTANTS.RECENT_PAYMENT, JSON.stringify(record));
    if (diner === dinerVariable()) lastPaymentsDataVariable(record);
  } catch {}
}

/** Publishes the stored payment, or deletes it when it is older than `maxAge` milliseconds. */
export async function publishRecentPayment(maxAge: number, isWanted: () => boolean) {
  const diner = dinerVariable();
  const stored = await getStorageData(STORAGE_CONSTANTS.RECENT_PAYMENT).catch(() => null);
  if (!stored || !isWanted() || diner !== dinerVariable()) return;
  const payment = readStored(stored);
  if (payment && Date.now() - payment.timestamp <= maxAge) {
    lastPaymentsDataVariable(payment);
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

/** The next diner on this phone must not see the last one's payments. */
export function forgetPayments() {
  lastPaymentsDataVariable(undefined);
  successfulOrders.clear();
}

type HostPayment = Omit<RecentPayment, 'locality' | 'timestamp'> & { address: string; time: number };

/** The payment in the host's JSON text; undefined when the text can't be read. */
export function readLastPayment(lastPaymentData: string): RecentPayment | undefined {
  const payment = recordFromHost<HostPayment>(lastPaymentData);
  if (!payment) return undefined;
  const { orderId, restaurantId = '', restaurantName, address, time = Date.now(), webViewUrl = '' } = payment;
  return { orderId, restaurantId, restaurantName, locality: address, timestamp: time, webViewUrl };
}
