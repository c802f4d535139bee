/** Smaller moves are added up until they exceed this. */
const LARGE_MOVE = 15;
const TOP = 5;

type Step = {
  isShown: boolean;
  /** The scroll position at which the last large move ended. */
  lastPos: number;
  /** How the bar moves: not at all, sliding, or at once. */
  motion: 'none' | 'slide' | 'jump';
};

/** The tab bar's state after a new scroll position: it hides on the way down, and returns on the way up. */
export function slideStep({ isShown, lastPos }: Omit<Step, 'motion'>, scrollPos: number): Step {
  // A list that is out of sight reports 0, too, so that is ignored.
  if (scrollPos === 0 || Math.abs(Math.abs(scrollPos) - Math.abs(lastPos)) <= LARGE_MOVE)
    return { isShown, lastPos, motion: 'none' };

  const goesDown = scrollPos > lastPos && scrollPos >= TOP;
  const changes = goesDown === isShown;
  return {
    isShown: !goesDown,
    lastPos: scrollPos,
    motion: !changes ? 'none' : scrollPos < TOP ? 'jump' : 'slide',
  };
}
