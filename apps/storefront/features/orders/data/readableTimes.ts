import { formatDate } from '@platform/formatDate';

/** Formats seconds since the epoch as a text; empty for an invalid time. */
export function convertToReadableDateAndTime(seconds?: number, pattern = 'MMM d, hh:mm a'): string {
  const date = new Date(typeof seconds === 'number' ? seconds * 1000 : Number.NaN);
  return Number.isNaN(date.getTime()) ? '' : formatDate(date, pattern);
}

const UNITS = {
  year: 31_536_000,
  month: 2_592_000,
  week: 604_800,
  day: 86_400,
  hour: 3_600,
  minute: 60,
};

/** How long ago it was, in the largest unit that fits: "2 hours ago". */
export function getTimeElapsed(seconds?: number): string {
  if (!seconds || !Number.isFinite(seconds)) return '';
  const age = Math.floor(Date.now() / 1000 - seconds);
  for (const [unit, length] of Object.entries(UNITS)) {
    const count = Math.floor(age / length);
    if (count > 0) return `${count} ${unit}${count > 1 ? 's' : ''} ago`;
  }
  return 'just now';
}

/** Combines a day and a time of day, both in milliseconds, to seconds since the epoch; 0 for invalid ones. */
export function getSlotFromDateAndTime(day?: number, time?: number): number {
  if (!day || !time) return 0;
  const moment = new Date(day);
  const clock = new Date(time);
  moment.setHours(clock.getHours(), clock.getMinutes(), clock.getSeconds(), 0);
  return moment.getTime() / 1000 || 0;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** 90 → "01:30". */
export const convertSecondsToMinutesAndSeconds = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
