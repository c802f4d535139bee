import { randomUUID } from 'node:crypto';
import { heldOrder, moveOrder } from './consumer/orders.ts';
import { perWorld, type World } from './worlds.ts';

export type PaymentDetails = {
  paymentMethod: 'UPI' | 'CARD' | 'NETBANKING';
  upiVpa?: string;
  bankName?: string;
  cardId?: string;
  cardBin?: string;
};

/** One attempt to pay an order, which the consumer service and the gateway share. */
export type Transaction = {
  id: string;
  orderId: string;
  amount: number;
  /** The recipient of the money. */
  payee: string;
  details: PaymentDetails;
  /** Lets everybody who has it pay this transaction at the gateway. */
  orderToken: string;
  redirectUrl: string;
  status: 'PENDING' | 'SUCCESS' | 'FAILED';
  /** The gateway's id, once the payment has been requested there. */
  paymentId?: number;
  /** In milliseconds since the epoch; afterwards the transaction can't be paid. */
  expiresAt?: number;
  /** Saves the method for later payments. */
  keep?: () => void;
};

const transactionsOf = perWorld(() => [] as Transaction[]);

/** Completed payments by the ids of their orders. */
export const chargesOf = (world: World) =>
  transactionsOf(world)
    .filter(({ status }) => status === 'SUCCESS')
    .map(({ id, orderId, amount, payee }) => ({ transactionId: id, orderId, amount, payee }));

export function findTransaction(world: World, key: Partial<Transaction>) {
  const found = transactionsOf(world).find(one =>
    Object.entries(key).every(([name, value]) => one[name as keyof Transaction] === value),
  );
  if (found?.expiresAt && Date.now() > found.expiresAt) settle(world, found, 'FAILED');
  return found;
}

export const pendingRequests = (world: World) =>
  transactionsOf(world).filter(
    ({ status, paymentId, details }) => status === 'PENDING' && paymentId && details.upiVpa,
  );

type Opened = Pick<Transaction, 'orderId' | 'amount' | 'payee' | 'details' | 'redirectUrl' | 'keep'>;

/**
 * Starts an attempt to pay, which ends earlier ones. A request in a UPI app can't be taken back, so approving
 * it late pays twice.
 */
export function openTransaction(world: World, opened: Opened): Transaction {
  const transactions = transactionsOf(world);
  for (const earlier of transactions) {
    const isRequest = earlier.paymentId && earlier.details.paymentMethod === 'UPI';
    if (earlier.orderId === opened.orderId && earlier.status === 'PENDING' && !isRequest) {
      earlier.status = 'FAILED';
    }
  }
  const transaction: Transaction = {
    ...opened,
    id: `txn-${opened.orderId}-${transactions.length + 1}`,
    orderToken: randomUUID(),
    status: 'PENDING',
  };
  transactions.push(transaction);
  return transaction;
}

/** In ms. The gateway then notifies the shop by itself, in case the app doesn't. */
const NOTICE_MS = 20_000;

/** Records the shopper's choice in the payment app or on the bank's page. Only the first one counts. */
export function settle(world: World, transaction: Transaction, status: 'SUCCESS' | 'FAILED') {
  if (transaction.status !== 'PENDING') return;
  transaction.status = status;
  const held = heldOrder(world, transaction.orderId);
  if (!held) return;
  if (status === 'FAILED') {
    const latest = transactionsOf(world).findLast(({ orderId }) => orderId === transaction.orderId);
    if (transaction === latest && !held.isPaid) moveOrder(held.order, 'TRANSACTION_FAILED');
    return;
  }

  const { paymentMethod } = transaction.details;
  held.isPaid = true;
  Object.assign(held.order, { txnId: transaction.id, paymentMethod });
  transaction.keep?.();
  setTimeout(() => {
    if (/^(INITIATED|TRANSACTION)/.test(held.order.status)) moveOrder(held.order, 'PENDING');
  }, NOTICE_MS).unref();
}
