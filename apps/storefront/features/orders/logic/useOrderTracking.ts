import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import {
  getOrderTrackingInfo,
  type OrderTrackingInfo,
  retryTimeLeft,
  type TrackedOrder,
} from './orderTrackingTexts';

type Options = TrackedOrder & {
  /** The payment can no longer be repeated. */
  onTimeout?: () => void;
};

/** Where an order stands, in words that follow it; a status that has none leaves those of before. */
export const useOrderTracking = (order: Options) => useTrackingInfo(order, false);

/** The same for an order that was placed without a login. */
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
