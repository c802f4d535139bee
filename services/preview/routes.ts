import { Hono } from 'hono';
import { chatsOf } from '../chat/chats.ts';
import { tellOfOrder } from '../chat/orderNews.ts';
import { eventsOf } from '../collector.ts';
import { addOnOtherPhone } from '../consumer/carts.ts';
import { heldOrder, moveOrder } from '../consumer/orders.ts';
import { accountWith, endSessions } from '../consumer/shoppers.ts';
import { diningChargesOf } from '../graphql/diners.ts';
import { chargesOf } from '../transactions.ts';
import { resetWorld, type Services } from '../worlds.ts';
import { type Fault, faultsOf } from './faults.ts';
import { orderedIn } from './ordered.ts';

/** The controls of the services for the preview's panel and the journeys. */
export const preview = new Hono<Services>();

preview.post('/reset', c => {
  resetWorld(c.get('world').name);
  return c.json({ done: true });
});

preview.get('/faults', c => c.json(faultsOf(c.get('world'))));

preview.post('/faults', async c => {
  const fault = await c.req.json<Fault>();
  faultsOf(c.get('world')).push(fault);
  return c.json(fault);
});

preview.delete('/faults', c => {
  faultsOf(c.get('world')).length = 0;
  return c.json({ done: true });
});

/**
 * Changes an order as the seller, the courier or the bank would: `{ "status": "ACCEPTED" }`, with any other
 * fields.
 */
preview.post('/orders/:id', async c => {
  const held = heldOrder(c.get('world'), c.req.param('id'));
  if (!held) return c.json({ done: false }, 404);
  const { status, ...more } = await c.req.json<{ status: string }>();
  moveOrder(held.order, status, more);
  tellOfOrder(c.get('world'), held);
  return c.json({ done: true });
});

/** Changes the cart as a second phone of the same shopper would. */
preview.post('/other-phone', c => {
  addOnOtherPhone(c.get('world'));
  return c.json({ done: true });
});

preview.post('/end-sessions', c => {
  endSessions(c.get('world'));
  return c.json({ done: true });
});

/** The token for a login at the host, which is a new one once the sessions have ended. */
preview.get('/token', c => c.json(accountWith(c.get('world'), c.req.query('mobile') ?? '')?.token));

/** Makes the realtime service refuse all tokens that the chat has so far. */
preview.post('/expire-chat-tokens', c => {
  chatsOf(c.get('world')).tokensValidFrom = Date.now();
  return c.json({ done: true });
});

preview.get('/events', c => c.json(eventsOf(c.get('world'))));

/** All charges of the gateway. */
preview.get('/charges', c => {
  const world = c.get('world');
  return c.json([...chargesOf(world), ...diningChargesOf(world)]);
});

preview.get('/ordered', c => c.json(orderedIn(c.get('world'))));
