const DAY = 24 * 60 * 60 * 1000;
/** The restaurants' time zone, wherever the services run. */
const zone = { timeZone: 'Asia/Kolkata' } as const;

const dateOf = (time: number) => new Intl.DateTimeFormat('en-CA', zone).format(time);
const at = (date: string, clock = '12:00') => Date.parse(`${date}T${clock}:00+05:30`);

export const dayAfter = (days: number) => dateOf(Date.now() + days * DAY);

export const weekday = (date: string) =>
  new Intl.DateTimeFormat('en-IN', { ...zone, weekday: 'short' }).format(at(date));

export function dayName(date: string) {
  if (date === dayAfter(0)) return 'Today';
  return date === dayAfter(1) ? 'Tomorrow' : weekday(date);
}

export const dayAndMonth = (date: string) =>
  new Intl.DateTimeFormat('en-IN', { ...zone, day: 'numeric', month: 'short' }).format(at(date));

export const fullDate = (date: string) => `${dayAndMonth(date)} ${date.slice(0, 4)}`;

/** "19:30" → "7:30 PM" */
export function clockText(clock: string) {
  const [hours = 0, minutes] = clock.split(':');
  const hour = Number(hours);
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`;
}

export const hasPassed = (date: string, clock: string) => at(date, clock) < Date.now();
