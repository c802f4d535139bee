import { formatDate } from './formatDate';
import { FUTURE_SLOT_ERROR_MESSAGE, PAST_SLOT_ERROR_MESSAGE, proposedSlot } from './proposedSlot';
import { formatSelectedSlot, generateDateRange, generateSubHeaderText, getSelectedTitles } from './slotDates';

const at = (text: string) => new Date(text).getTime() / 1000;

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-02-26T10:02') }));
afterEach(() => jest.useRealTimers());

it('offers thirty days that go on over the end of the month', () => {
  const days = generateDateRange();
  expect(days).toHaveLength(30);
  expect(days.slice(0, 4).map(({ label, date }) => `${label}, ${date}`)).toEqual([
    'Today, 26th, February',
    'Tomorrow, 27th, February',
    'Sunday, 28th, February',
    'Monday, 1st, March',
  ]);
  expect(getSelectedTitles(days, at('2027-03-01T00:00'))).toEqual({
    title: 'March',
    subtitle: 'Monday, 1st, March',
  });
  expect(getSelectedTitles(days, at('2027-05-03T00:00'))).toEqual({ title: 'May', subtitle: '3rd, May' });
});

it('writes a slot for the shopper and for the seller', () => {
  expect(formatSelectedSlot(at('2027-03-05T09:05'))).toBe('09:05 AM, Fri, 5 Mar');
  expect(formatDate(at('2027-03-01T00:05'))).toBe('12:05 AM, 1st Mar');
  expect(formatDate(at('2027-03-22T13:30'))).toBe('1:30 PM, 22nd Mar');
  expect(formatDate(0)).toBe('');
});

it('says how long a meeting takes only where the seller has said it', () => {
  const name = 'First lesson';
  expect(generateSubHeaderText({ name, productDuration: { value: 30, unit: 'MINS' } })).toBe(
    'for First lesson • 30 mins',
  );
  expect(generateSubHeaderText({ name, productDuration: { unit: 'MINS' } as never })).toBe(
    'for First lesson',
  );
});

it.each([
  { name: 'the next five minutes', day: '2027-02-26', time: '10:05', error: undefined },
  { name: 'a time that has just passed', day: '2027-02-26', time: '10:00', error: PAST_SLOT_ERROR_MESSAGE },
  { name: 'an earlier time tomorrow', day: '2027-02-27', time: '06:00', error: undefined },
  { name: 'yesterday', day: '2027-02-25', time: '18:00', error: PAST_SLOT_ERROR_MESSAGE },
  { name: 'the last day, too late', day: '2028-02-21', time: '10:30', error: FUTURE_SLOT_ERROR_MESSAGE },
])('knows what can be proposed: $name', ({ day, time, error }) => {
  const proposed = proposedSlot(at(`${day}T15:45`), at(`2027-02-26T${time}`));
  expect(proposed).toEqual({ start: at(`${day}T${time}`), error });
});
