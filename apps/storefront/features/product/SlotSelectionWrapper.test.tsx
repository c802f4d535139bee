import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const lune = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };
const lesson = {
  id: '1',
  storeId: '42',
  name: 'First cut',
  price: 900,
  inStock: true,
  productType: 'APPOINTMENT',
  productDuration: { value: 90, unit: 'MINS' },
};
const SLOTS = 'GET /stores/42/appointments/available-slots';
const { dispatch, cartOf } = LocalCartManager.getInstance();
const lines = () => cartOf('42').items;

const day = (later: number, hour = 0) => {
  const date = new Date();
  date.setHours(hour, 0, 0, 0);
  date.setDate(date.getDate() + later);
  return date.getTime() / 1000;
};

const book = (start: number) =>
  dispatch({
    type: 'UPDATE_CART_ITEM_ACTION',
    payload: {
      storeId: '42',
      item: { itemId: '1', variantId: 'a', productType: 'APPOINTMENT', increment: true, slot: { start } },
    },
  });

function open(answer: object, params: object = {}, product: object = lesson) {
  const service = serveConsumer({
    'GET /stores/lune': lune,
    'GET /stores/lune/catalog': { products: [product] },
    'GET /stores/42/cart': new Error('Offline'),
    'GET /stores/42/settings/appointments': { unavailableDays: [day(1)] },
    [SLOTS]: { duration: 90, ...answer },
  });
  return { service, drawn: renderScreen('SlotSelection', { id: '1', slug: 'lune', ...params }) };
}

beforeEach(() => dispatch({ type: 'BULK_CLEAR_CART_ACTION' }));

it('books a free time of another day, but none while the store is away', async () => {
  const { service, drawn } = open({ dateSlots: [] });
  await drawn;
  expect(await screen.findByText('All slots are booked')).toBeTruthy();
  expect(screen.queryByText('Tomorrow')).toBeNull();

  service.answers[SLOTS] = { duration: 90, dateSlots: [{ slots: [{ start: day(2, 11) }] }] };
  await fireEvent.press(screen.getAllByRole('radio')[1] as never);
  await fireEvent.press(await screen.findByText('11:00 AM'));
  await fireEvent.press(screen.getByText('Proceed'));
  expect(lines()).toMatchObject([{ id: '1', quantity: 1, slot: { start: day(2, 11) } }]);
});

it('books the offered time itself, whatever day it is on here', async () => {
  // On a phone in another time zone, a day of the seller's ends on the next one.
  await open({ dateSlots: [{ slots: [{ start: day(1, 1) }] }] }).drawn;
  await fireEvent.press(await screen.findByText('01:00 AM'));
  await fireEvent.press(screen.getByText('Proceed'));
  expect(lines()).toMatchObject([{ slot: { start: day(1, 1) } }]);
});

it('begins a new day at midnight', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-04T23:50'), advanceTimers: true });
  await open({ dateSlots: [] }).drawn;
  expect(await screen.findByRole('radio', { name: 'Today, 4th, March' })).toBeChecked();
  await act(async () => jest.advanceTimersByTime(11 * 60_000));
  // The store was away on that day.
  expect(screen.getByRole('radio', { name: 'Tomorrow, 6th, March' })).toBeTruthy();
  jest.useRealTimers();
});

it('takes the chosen time along to the seller’s questions', async () => {
  const form = [{ id: 'hair', question: 'How long is it?', answerType: 'TEXT' }];
  const { drawn } = open({ dateSlots: [{ slots: [{ start: day(2, 11) }] }] }, {}, { ...lesson, form });
  await drawn;
  await fireEvent.press(await screen.findByText('11:00 AM'));
  await fireEvent.press(screen.getByText('Proceed'));
  await fireEvent.press(await screen.findByText('Proceed to Cart'));
  expect(lines()).toMatchObject([{ itemForm: [{ id: 'hair' }], slot: { start: expect.any(Number) } }]);
});

it('moves an appointment of the cart in its place', async () => {
  book(day(2, 11));
  const { service, drawn } = open(
    { dateSlots: [{ slots: [{ start: day(2, 11) }, { start: day(2, 12) }] }] },
    { isEditMode: true },
  );
  await drawn;
  expect(await screen.findByRole('radio', { name: '11:00 AM' })).toBeChecked();
  expect(service.asked.join()).toContain(`date=${day(2, 11)}`);
  await fireEvent.press(screen.getByText('12:00 PM'));
  await fireEvent.press(screen.getByText('Proceed'));
  await waitFor(() => expect(lines()).toMatchObject([{ variantId: 'a', slot: { start: day(2, 12) } }]));
});

it('keeps no time that somebody else has taken', async () => {
  book(day(2, 11));
  await open({ dateSlots: [{ slots: [{ start: day(2, 12) }] }] }, { isEditMode: true }).drawn;
  expect(await screen.findByText('12:00 PM')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Proceed' })).toBeDisabled();
});

it('begins with today when the booked day is over', async () => {
  book(day(-1, 11));
  const { service, drawn } = open({ dateSlots: [] }, { isEditMode: true });
  await drawn;
  expect(await screen.findByRole('radio', { name: /^Today/ })).toBeChecked();
  expect(service.asked.join()).toContain(`date=${day(0)}`);
});

it('books no time that has passed while the shopper thought about it', async () => {
  await open({ dateSlots: [{ slots: [{ start: day(2, 11) }] }] }).drawn;
  await fireEvent.press(await screen.findByText('11:00 AM'));
  const clock = jest.spyOn(Date, 'now').mockReturnValue(day(2, 12) * 1000);
  await fireEvent.press(screen.getByText('Proceed'));
  clock.mockRestore();
  expect(screen.getByText('Please select a valid date')).toBeTruthy();
  expect(lines()).toEqual([]);
});

it('never books what is only asked about', async () => {
  await open({ dateSlots: [{ slots: [{ start: day(2, 11) }] }] }, { isEnquireMode: true }).drawn;
  await fireEvent.press(await screen.findByText('11:00 AM'));
  await fireEvent.press(screen.getByText('Proceed'));
  expect(await screen.findByText('What is your enquiry?')).toBeTruthy();
  expect(lines()).toEqual([]);
});
