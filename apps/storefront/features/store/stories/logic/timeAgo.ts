const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * The time since `createdAt`, in its largest whole unit up to months of 30 days: "3 hours ago". Empty when
 * unknown.
 */
export function timeAgo(createdAt?: number): string {
  if (!createdAt) return '';
  // Never negative, even if the phone's clock is behind.
  const seconds = Math.max(0, Math.floor((Date.now() - createdAt) / 1000));
  const [size, unit] =
    seconds < MINUTE
      ? [1, 'sec']
      : seconds < HOUR
        ? [MINUTE, 'min']
        : seconds < DAY
          ? [HOUR, 'hour']
          : seconds < 7 * DAY
            ? [DAY, 'day']
            : seconds < 30 * DAY
              ? [7 * DAY, 'week']
              : [30 * DAY, 'month'];
  const count = Math.floor(seconds / size);
  return `${count} ${unit}${count === 1 ? '' : 's'} ago`;
}
