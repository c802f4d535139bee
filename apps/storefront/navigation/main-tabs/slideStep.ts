/** Smaller moves add up until they pass this. */
const LARGE_MOVE = 15;
const TOP = 5;

type Step = {
  isShown: boolean;
  /** Where the last large move ended. */
  lastPos: number;
  /** How the bar gets there: nothing to do, sliding, or at once. */
  motion: 'none' | 'slide' | 'jump';
};

/** What a new scroll position means for the tab bar: it goes on the way down, and comes back on the way up. */
export function slideStep({ isShown, lastPos }: Omit<Step, 'motion'>, scrollPos: number): Step {
  // Also the position of a list that is out of sight.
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
