import { Logger } from '@storefront/shell/Logger';
import { PAYMENT_API_ERRORS, type TransactionState } from '../data/paymentCalls';

export const POLL_INTERVAL = 2000;

export const wait = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time));

/**
 * Asks for a transaction until it is settled or its time is over. A phone that slept in the payment app asks once more:
 * what it last heard is from before. Fails when nothing was ever heard.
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
