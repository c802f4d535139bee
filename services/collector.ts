import { Hono } from 'hono';
import { perWorld, type Services } from './worlds.ts';

const MOST_EVENTS = 500;

/** Newest first. */
export const eventsOf = perWorld((): unknown[] => []);

export const collector = new Hono<Services>();

collector.post('/message-set', async c => {
  const batch: unknown = await c.req.json();
  const events = eventsOf(c.get('world'));
  events.unshift(...(Array.isArray(batch) ? batch : [batch]).reverse());
  events.length = Math.min(events.length, MOST_EVENTS);
  return c.json({ statusCode: 0, statusMessage: 'OK' });
});
