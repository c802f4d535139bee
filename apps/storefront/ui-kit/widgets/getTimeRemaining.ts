/** What a steady movement over `distance` in `duration` still takes for the rest of its way. */
export const getTimeRemaining = (distance: number, duration: number, remainingDistance: number) =>
  (duration / distance) * remainingDistance;
