import { Hono } from 'hono';
import type { ServiceContext, Services } from '../worlds.ts';
import { chatsOf, type Entry, EVENT_TYPES, type Event, type Message } from './chats.ts';
import { findConversation } from './conversations.ts';
import { letSellerAnswer } from './seller.ts';
import { isValid, readToken } from './tokens.ts';

const LONGEST_POLL = 25_000;

const listOf = (names = '') => names.split(',').filter(Boolean);
const done = (c: ServiceContext, data: unknown = {}) => c.json({ status: 200, data });

/**
 * The part of the realtime service's protocol that the chat uses. A token contains the user and the world.
 */
export const realtime = new Hono<Services>();

const uuidOf = (c: ServiceContext) => readToken(c.req.query('auth'))?.uuid ?? '';

realtime.use(async (c, next) => {
  if (isValid(c.get('world'), readToken(c.req.query('auth')))) return next();
  return c.json({ status: 403, error: true, message: 'Token is expired.', service: 'Access Manager' }, 403);
});

const envelope = ({ type, channel, timetoken, publisher, data }: Event) => ({
  a: '1',
  f: 0,
  i: publisher,
  p: { t: timetoken, r: 1 },
  k: 'local',
  c: channel,
  d: data,
  ...(EVENT_TYPES[type] !== null && { e: EVENT_TYPES[type] }),
});

realtime.get('/v2/subscribe/:key/:channels/0', async c => {
  const chats = chatsOf(c.get('world'));
  const channels = listOf(c.req.param('channels'));
  const since = c.req.query('tt') ?? '0';
  if (since === '0') {
    for (const channel of channels) {
      if (channel.endsWith('-pnpres')) continue;
      const data = {
        action: 'join',
        uuid: uuidOf(c),
        timestamp: Math.floor(Date.now() / 1000),
        occupancy: 2,
      };
      chats.tell('presence', `${channel}-pnpres`, '', data);
    }
    return c.json({ t: { t: chats.timetoken(), r: 1 }, m: [] });
  }
  const events = await chats.next(channels, since, LONGEST_POLL, c.req.raw.signal);
  const last = events.at(-1)?.timetoken ?? since;
  return c.json({ t: { t: last, r: 1 }, m: events.map(envelope) });
});

function publish(c: ServiceContext, channel: string, message: Message) {
  const world = c.get('world');
  const chats = chatsOf(world);
  const timetoken = chats.publish(channel, uuidOf(c), message);
  const conversation = findConversation(world, channel);
  const entry = chats.entries(channel).at(-1);
  if (conversation && entry) letSellerAnswer(chats, conversation, entry);
  return c.json([1, 'Sent', timetoken]);
}

realtime.post('/publish/:publishKey/:key/0/:channel/0', async c =>
  publish(c, c.req.param('channel'), await c.req.json()),
);

realtime.get('/signal/:publishKey/:key/0/:channel/0/:text', c => {
  const { channel, text } = c.req.param();
  const timetoken = chatsOf(c.get('world')).tell('signal', channel, uuidOf(c), JSON.parse(text));
  return c.json([1, 'Sent', timetoken]);
});

const historyEntry = ({ message, timetoken, publisher, actions }: Entry) => ({
  message,
  timetoken,
  uuid: publisher,
  message_type: null,
  actions,
});

/** With `start` the newest messages before it, otherwise those from `end` on. */
function history(c: ServiceContext, channel: string, withActions: boolean) {
  const { start, end = '', max = 100 } = c.req.query();
  const entries = chatsOf(c.get('world'))
    .entries(channel)
    .filter(({ timetoken }) => timetoken >= end && (!start || timetoken < start));
  const page = start ? entries.slice(-Number(max)) : entries.slice(0, Number(max));
  return page.map(historyEntry).map(({ actions, ...entry }) => (withActions ? { ...entry, actions } : entry));
}

for (const kind of ['history', 'history-with-actions']) {
  realtime.get(`/v3/${kind}/sub-key/:key/channel/:channels`, c => {
    const channels = listOf(c.req.param('channels')).map(id => [
      id,
      history(c, id, kind === 'history-with-actions'),
    ]);
    return c.json({ status: 200, error: false, error_message: '', channels: Object.fromEntries(channels) });
  });
}

realtime.get('/v3/history/sub-key/:key/message-counts/:channels', c => {
  const ids = listOf(c.req.param('channels'));
  const since = listOf(c.req.query('channelsTimetoken') ?? c.req.query('timetoken'));
  const counts = ids.map((id, at) => [
    id,
    chatsOf(c.get('world'))
      .entries(id)
      .filter(({ timetoken }) => timetoken > (since[at] ?? since[0] ?? '')).length,
  ]);
  return c.json({ status: 200, error: false, error_message: '', channels: Object.fromEntries(counts) });
});

realtime.post('/v1/message-actions/:key/channel/:channel/message/:timetoken', async c => {
  const { channel, timetoken } = c.req.param();
  const { type, value } = await c.req.json<{ type: string; value: string }>();
  return done(c, chatsOf(c.get('world')).act(channel, uuidOf(c), timetoken, type, value));
});

const person = (id: string, custom: unknown) => ({
  id,
  name: null,
  externalId: null,
  profileUrl: null,
  email: null,
  custom,
  updated: new Date().toISOString(),
  eTag: '',
});

realtime.patch('/v2/objects/:key/uuids/:uuid', async c => {
  const { custom } = await c.req.json<{ custom: Record<string, unknown> }>();
  chatsOf(c.get('world')).users.set(uuidOf(c), custom);
  return done(c, person(uuidOf(c), custom));
});

/** Every third seller is online; the others were a while ago. */
const sellerPresence = (id: string) => {
  const isHere = Number(id) % 3 === 0;
  return { online: isHere, lastSeenAt: Date.now() - (isHere ? 5000 : 3 * 3600_000) };
};

realtime.get('/v2/objects/:key/uuids', c => {
  const ids = [...(c.req.query('filter') ?? '').matchAll(/"([^"]*)"/g)].map(([, id = '']) => id);
  const { users } = chatsOf(c.get('world'));
  return done(
    c,
    ids.map(id => person(id, users.get(id) ?? sellerPresence(id))),
  );
});

realtime.patch('/v2/objects/:key/uuids/:uuid/channels', c => done(c, []));

realtime.get('/v2/presence/sub-key/:key/channel/:channels/:change', c => {
  for (const channel of c.req.param('change') === 'leave' ? listOf(c.req.param('channels')) : []) {
    const data = { action: 'leave', uuid: uuidOf(c), timestamp: Math.floor(Date.now() / 1000), occupancy: 1 };
    chatsOf(c.get('world')).tell('presence', `${channel}-pnpres`, '', data);
  }
  return c.json({ status: 200, message: 'OK', service: 'Presence' });
});

realtime.get('/v1/push/sub-key/:key/devices/:device', c => {
  chatsOf(c.get('world')).devices.set(c.req.param('device'), listOf(c.req.query('add')));
  return c.json([1, 'Modified Channels']);
});

realtime.get('/v1/push/sub-key/:key/devices/:device/remove', c => {
  chatsOf(c.get('world')).devices.delete(c.req.param('device'));
  return c.json([1, 'Removed Device']);
});
