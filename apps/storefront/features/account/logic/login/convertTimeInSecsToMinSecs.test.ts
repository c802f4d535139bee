import { convertTimeInSecsToMinSecs } from './convertTimeInSecsToMinSecs';

it.each([
  [0, '00:00'],
  [30, '00:30'],
  [75, '01:15'],
  [3600, '00:00'],
  [3725, '02:05'],
])('%d seconds are %s', (seconds, text) => {
  expect(convertTimeInSecsToMinSecs(seconds)).toBe(text);
});
