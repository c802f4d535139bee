import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { Services } from '../worlds.ts';
import { productId, shopWithId } from './catalogue.ts';

const HALF_HOUR = 1800;

/** The start of a day in the local time zone, in seconds since the epoch; `later` is in days. */
function midnight(seconds: number, later = 0) {
  const day = new Date(seconds * 1000);
  day.setHours(0, 0, 0, 0);
  day.setDate(day.getDate() + later);
  return day.getTime() / 1000;
}

const now = () => Date.now() / 1000;

/** From 10 to 18, with a lunch break. */
function freeTimes(date: number) {
  const day = midnight(date);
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
    ...(times === 'FIXED' && { dateSlots: [{ slots: freeTimes(date) }] }),
    ...(times === 'BOOKED' && { dateSlots: [] }),
  });
});

appointments.get('/:storeId/settings/appointments', c =>
  shopWithId(c.req.param('storeId'))
    ? answer(c, { unavailableDays: [midnight(now(), 3), midnight(now(), 4)] })
    : refuse(c, 404, 'There is no such store'),
);
