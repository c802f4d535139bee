const GAP = 8;
/** The sides of the widget and of its card. */
const MARGINS = 64;

/** Three cards span the inside of the widget's card. */
export const getCollectionCardWidth = (windowWidth: number) => (windowWidth - 2 * GAP - MARGINS) / 3;

export const calculateCollectionCardLeftMargin = (index: number) => (index ? GAP : 0);

/** Rows shorter than this would show their end. */
const LEAST_CARDS = 8;

/** Two rows of the same length; few cards come again, and so does the first of an odd number. */
export function transformCollectionData<Card>(cards: readonly Card[]): [first: Card[], second: Card[]] {
  const total = cards.length && Math.max(LEAST_CARDS, cards.length + (cards.length % 2));
  const all = Array.from({ length: total }, (_, index) => cards[index % cards.length] as Card);
  return [all.slice(0, total / 2), all.slice(total / 2)];
}
