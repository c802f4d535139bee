import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { retryTimeLeft } from '../data/isAwaitingPayment';
import { getOrderTrackingInfo, type OrderTrackingInfo, type TrackedOrder } from './orderTrackingTexts';

type Options = TrackedOrder & {
  /** Called when the payment can no longer be repeated. */
  onTimeout?: () => void;
};

/** An order's state as a text that follows its changes. A status without a text keeps the last one. */
export const useOrderTracking = (order: Options) => useTrackingInfo(order, false);

/** `useOrderTracking` for an order that was placed without a login. */
export const useGuestCheckoutOrderTracking = (order: Options) => useTrackingInfo(order, true);

const UNPAID = ['INITIATED', 'TRANSACTION_FAILED'];

function useTrackingInfo({ onTimeout, ...order }: Options, isGuest: boolean): OrderTrackingInfo | undefined {
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const { orderStatus, createdAt } = order;
  const close = useEffectEvent(() => {
    drawAnew();
    onTimeout?.();
  });
  useEffect(() => {
    const left = retryTimeLeft(createdAt);
    if (!UNPAID.includes(orderStatus) || left <= 0) return;
    const timer = setTimeout(close, left);
    return () => clearTimeout(timer);
  }, [orderStatus, createdAt]);

  const info = getOrderTrackingInfo(order, isGuest);
  const last = useRef(info);
  useEffect(() => {
    if (info) last.current = info;
  });
  return info ?? last.current;
}
