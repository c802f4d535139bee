import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { ServiceContext, Services } from '../worlds.ts';
import { productId, shopWithId } from './catalogue.ts';

const HALF_HOUR = 1800;
const DAY = 86_400;

/** The start of this day on the shopper's phone; both in seconds since the epoch. */
function midnight(c: ServiceContext, seconds: number) {
  const zone = { timeZone: c.req.header('x-preview-zone') };
  const clock = new Date(seconds * 1000).toLocaleTimeString('en-GB', zone);
  const [hours = 0, minutes = 0, rest = 0] = clock.split(':').map(Number);
  return Math.floor(seconds) - hours * 3600 - minutes * 60 - rest;
}

const now = () => Date.now() / 1000;

/** From 10 to 18, with a lunch break. */
function freeTimes(day: number) {
  return Array.from({ length: 16 }, (_, at) => ({ start: day + 10 * 3600 + at * HALF_HOUR })).filter(
    ({ start }, at) => at !== 6 && at !== 7 && start > now(),
  );
}

export const appointments = new Hono<Services>();

appointments.get('/:storeId/appointments/available-slots', c => {
  const shop = shopWithId(c.req.param('storeId'));
  const product = shop?.products.find((_, at) => productId(shop, at) === c.req.query('productId'));
  if (product?.kind !== 'APPOINTMENT') return refuse(c, 404, 'There is no such appointment');
  const { lasts, times = 'FIXED' } = product;
  const date = Number(c.req.query('date')) || now();
  return answer(c, {
    duration: lasts?.value ?? 60,
    availabilityMessage: 'Every day, 10 am to 6 pm',
    ...(times === 'FIXED' && { dateSlots: [{ slots: freeTimes(midnight(c, date)) }] }),
    ...(times === 'BOOKED' && { dateSlots: [] }),
  });
});

appointments.get('/:storeId/settings/appointments', c =>
  shopWithId(c.req.param('storeId'))
    ? answer(c, { unavailableDays: [3, 4].map(days => midnight(c, now() + days * DAY)) })
    : refuse(c, 404, 'There is no such store'),
);
