import { useRef } from 'react';

/**
 * Reports the cards that come into sight while their row is in the window; each time that the row comes back, the one
 * seen last is reported again.
 */
export function useSeenCards(report: (index: number) => void) {
  const isRowInSight = useRef(false);
  const lastSeen = useRef(0);

  return {
    rowChanged(isInSight: boolean) {
      isRowInSight.current = isInSight;
      if (isInSight) report(lastSeen.current);
    },
    cardChanged(index: number, isInSight: boolean) {
      if (!isInSight || !isRowInSight.current) return;
      lastSeen.current = index;
      report(index);
    },
  };
}
