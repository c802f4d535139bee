import { Logger } from '@storefront/shell/Logger';
import { PAYMENT_API_ERRORS, type TransactionState } from '../data/paymentCalls';

export const POLL_INTERVAL = 2000;

export const wait = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time));

/**
 * Asks for a transaction's state until it is settled or the time is over. Always asks once more after the
 * end, as the phone may have slept while the payment app was open. Fails when no request was answered.
 */
export async function pollTransaction(
  ask: () => Promise<TransactionState>,
  duration: number,
  isWanted: () => boolean,
): Promise<TransactionState> {
  const end = Date.now() + duration;
  let state: TransactionState | undefined;
  let isLast = false;
  do {
    isLast = Date.now() > end;
    try {
      state = await ask();
    } catch (failure) {
      Logger.recordError(failure);
    }
    await wait(POLL_INTERVAL);
  } while (!isLast && isWanted() && (!state || state.transactionStatus === 'PENDING'));

  if (!state) throw new Error(PAYMENT_API_ERRORS.CONFIRM_TRANSACTION);
  return state;
}
