const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);
const DAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');

const twoDigits = (value: number) => String(value).padStart(2, '0');

function ordinal(day: number) {
  const ending = Math.floor(day / 10) === 1 ? undefined : ['', 'st', 'nd', 'rd'][day % 10];
  return `${day}${ending || 'th'}`;
}

/** Formats by their Unicode (CLDR) letters; `do` is the day with its suffix. */
const FIELDS: Record<string, (date: Date) => string | number | undefined> = {
  yyyy: date => date.getFullYear(),
  MMMM: date => MONTHS[date.getMonth()],
  MMM: date => MONTHS[date.getMonth()]?.slice(0, 3),
  MM: date => twoDigits(date.getMonth() + 1),
  M: date => date.getMonth() + 1,
  do: date => ordinal(date.getDate()),
  dd: date => twoDigits(date.getDate()),
  d: date => date.getDate(),
  EEEE: date => DAYS[date.getDay()],
  eee: date => DAYS[date.getDay()]?.slice(0, 3),
  hh: date => twoDigits(date.getHours() % 12 || 12),
  h: date => date.getHours() % 12 || 12,
  mm: date => twoDigits(date.getMinutes()),
  a: date => (date.getHours() < 12 ? 'AM' : 'PM'),
};

/** Formats a date in the phone's time zone, in English whatever the phone's language. */
export const formatDate = (date: Date, pattern: string) =>
  pattern.replace(/yyyy|M{1,4}|do|dd?|EEEE|eee|hh?|mm|a/g, field => String(FIELDS[field]?.(date) ?? field));
