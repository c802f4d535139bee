import { useRef } from 'react';

/**
 * Reports the cards that come into sight while their row is in the window; each time that the row comes back, the one
 * seen last is reported again.
 */
export function useSeenCards<Card>(cards: readonly Card[], report: (card: Card, index: number) => void) {
  const isRowInSight = useRef(false);
  const lastSeen = useRef(0);

  const tell = (index: number) => {
    const card = cards[index];
    if (card) report(card, index);
  };

  return {
    rowChanged(isInSight: boolean) {
      isRowInSight.current = isInSight;
      if (isInSight) tell(lastSeen.current);
    },
    cardChanged(index: number, isInSight: boolean) {
      if (!isInSight || !isRowInSight.current) return;
      lastSeen.current = index;
      tell(index);
    },
  };
}
