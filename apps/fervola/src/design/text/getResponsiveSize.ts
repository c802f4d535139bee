import { isIOS } from '@fervola/shell/platformFlags';

/** The number in a size such as "13px", one point more on iOS; none when there is no such number. */
export function getResponsiveSize(size?: string) {
  const points = Number(size?.split('px')[0]);
  if (!points) return undefined;
  return isIOS ? points + 1 : points;
}
