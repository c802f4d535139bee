/** The number of dots for a number of pages. */
export function getActiveDotLength(count: number, isTopicalBanner?: boolean) {
  if (count === 1) return 0;
  const most = isTopicalBanner ? 5 : 3;
  return count > 1 ? Math.min(count, most) : most;
}
