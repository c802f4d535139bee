const GAP = 8;
/** The margins of the widget and of its card, both sides together. */
const MARGINS = 64;

/** Three pictures fill the width of the widget's card. */
export const getCollectionCardWidth = (windowWidth: number) => (windowWidth - 2 * GAP - MARGINS) / 3;

export const calculateCollectionCardLeftMargin = (index: number) => (index ? GAP : 0);

/** With fewer cards the row's end would come into view. */
const LEAST_CARDS = 8;

/**
 * Two rows of the same length. A few cards are repeated to fill them; so is the first one of an odd number.
 */
export function transformCollectionData<Card>(cards: readonly Card[]): [first: Card[], second: Card[]] {
  const total = cards.length && Math.max(LEAST_CARDS, cards.length + (cards.length % 2));
  const all = Array.from({ length: total }, (_, index) => cards[index % cards.length] as Card);
  return [all.slice(0, total / 2), all.slice(total / 2)];
}
