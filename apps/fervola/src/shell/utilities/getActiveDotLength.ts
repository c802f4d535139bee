/** How many dots stand for so many pages. */
export function getActiveDotLength(count: number, isTopicalBanner?: boolean) {
  if (count === 1) return 0;
  const most = isTopicalBanner ? 5 : 3;
  return count > 1 ? Math.min(count, most) : most;
}
