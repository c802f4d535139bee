import { useEffect, useState } from 'react';
import { retryTimeLeft } from '../data/isAwaitingPayment';

/** The seconds in which a failed payment can still be repeated, counted down to 0. */
export function useRetryCountdown(isRunning: boolean, createdAt: number): number {
  const secondsLeft = () => (isRunning ? Math.max(0, Math.round(retryTimeLeft(createdAt) / 1000)) : 0);
  const [left, setLeft] = useState(secondsLeft);
  const hasEnded = left <= 0;

  useEffect(() => {
    if (hasEnded) return;
    // Computed from the clock, as timers stop while the phone sleeps.
    const timer = setInterval(() => setLeft(Math.max(0, Math.round(retryTimeLeft(createdAt) / 1000))), 1000);
    return () => clearInterval(timer);
  }, [hasEnded, createdAt]);

  return isRunning ? left : 0;
}
