/** Smaller moves add up until they pass this. */
const BIG_MOVE = 10;

type Held = {
  isShown: boolean;
  /** Where the last big move ended. */
  lastOffset: number;
};

/** What a new scroll offset means for a header that makes room on the way down. */
export function collapseStep({ isShown, lastOffset }: Held, offset: number, topThreshold: number) {
  const isBigMove = Math.abs(Math.abs(offset) - Math.abs(lastOffset)) > BIG_MOVE;
  const goesDown = offset > lastOffset;
  return {
    isShown: isShown ? !goesDown : !goesDown && isBigMove,
    lastOffset: isBigMove ? offset : lastOffset,
    /** The content moves up: on the way down, and near the top in any case. */
    scrolledUp: goesDown || offset < topThreshold,
  };
}
