/** Smaller moves are added up until they exceed this. */
const BIG_MOVE = 10;

type Held = {
  isShown: boolean;
  /** Where the last big move ended. */
  lastOffset: number;
};

/** The state of a header that hides on the way down, after a new scroll offset. */
export function collapseStep({ isShown, lastOffset }: Held, offset: number, topThreshold: number) {
  const isBigMove = Math.abs(Math.abs(offset) - Math.abs(lastOffset)) > BIG_MOVE;
  const goesDown = offset > lastOffset;
  return {
    isShown: isShown ? !goesDown : !goesDown && isBigMove,
    lastOffset: isBigMove ? offset : lastOffset,
    /** The content moves up on the way down, and always near the top. */
    scrolledUp: goesDown || offset < topThreshold,
  };
}
