import {
  convertSecondsToMinutesAndSeconds,
  convertToReadableDateAndTime,
  getSlotFromDateAndTime,
  getTimeElapsed,
} from './readableTimes';

const at = (...parts: [number, number, number, number?, number?]) => new Date(...parts).getTime() / 1000;

it.each([
  { seconds: at(2026, 2, 5, 21, 7), pattern: undefined, text: 'Mar 5, 09:07 PM' },
  { seconds: at(2026, 2, 5, 0, 0), pattern: 'dd MMM, yyyy, hh:mm a', text: '05 Mar, 2026, 12:00 AM' },
  { seconds: at(2026, 5, 1, 12, 0), pattern: 'eee, d MMM hh:mm a', text: 'Mon, 1 Jun 12:00 PM' },
  { seconds: at(2026, 9, 9), pattern: 'dd/MM/yyyy', text: '09/10/2026' },
  { seconds: at(2026, 9, 22), pattern: 'EEEE, do MMM yyyy', text: 'Thursday, 22nd Oct 2026' },
  { seconds: at(2026, 9, 12), pattern: 'do', text: '12th' },
  { seconds: undefined, pattern: undefined, text: '' },
])('writes $text', ({ seconds, pattern, text }) => {
  expect(convertToReadableDateAndTime(seconds, pattern)).toBe(text);
});

const DAY = 86_400;

it.each([
  [59, 'just now'],
  [60, '1 minute ago'],
  [7200, '2 hours ago'],
  [29 * DAY, '4 weeks ago'],
  [35 * DAY, '1 month ago'],
  [400 * DAY, '1 year ago'],
  [-600, 'just now'],
])('calls %s seconds ago “%s”', (age, text) => {
  expect(getTimeElapsed(Date.now() / 1000 - age)).toBe(text);
});

it('puts a time of day on a day', () => {
  const time = new Date(2001, 0, 31, 10, 30).getTime();
  expect(getSlotFromDateAndTime(new Date(2026, 5, 2).getTime(), time)).toBe(at(2026, 5, 2, 10, 30));
  expect(getSlotFromDateAndTime(undefined, time)).toBe(0);
});

it.each([
  [9, '00:09'],
  [60, '01:00'],
  [3600, '60:00'],
])('counts %s seconds as %s', (seconds, text) => {
  expect(convertSecondsToMinutesAndSeconds(seconds)).toBe(text);
});
