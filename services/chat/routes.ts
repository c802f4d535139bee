import { Hono } from 'hono';
import { shopWithId } from '../consumer/catalogue.ts';
import { answer, refuse } from '../envelope.ts';
import type { Services } from '../worlds.ts';
import { chatsOf } from './chats.ts';
import {
  conversationRecord,
  conversationsOf,
  findConversation,
  lastMessageAt,
  memberOf,
  openConversation,
} from './conversations.ts';
import { TOKEN_MINUTES, tokenFor } from './tokens.ts';

/** The chat service: conversations and participants. */
export const chat = new Hono<Services>().basePath('/api/v1/chat');

chat.get('/launch', c => {
  const user = memberOf(c);
  conversationsOf(c.get('world'), user);
  const metaData = { unreadChatCountEndpoint: 'DURIV_UVOZIDA', saveLastReadTimeEndpoint: 'DURIV_UVOZIDA' };
  return answer(c, { token: tokenFor(c.get('world'), user.id), ttl: TOKEN_MINUTES, user, metaData });
});

chat.post('/grant-token', c =>
  answer(c, { token: tokenFor(c.get('world'), memberOf(c).id), ttl: TOKEN_MINUTES }),
);

chat.get('/get-user', c => answer(c, memberOf(c)));
chat.post('/update-user', c => answer(c, {}));

chat.get('/conversations', c => {
  const world = c.get('world');
  const from = Number(c.req.query('nextPage') ?? 0);
  const to = from + Number(c.req.query('limit'));
  const all = conversationsOf(world, memberOf(c)).toSorted(
    (one, other) => lastMessageAt(world, other) - lastMessageAt(world, one),
  );
  return answer(c, {
    conversations: all.slice(from, to).map(one => conversationRecord(c, one)),
    ...(to < all.length && { nextPage: String(to) }),
  });
});

chat.post('/conversations', async c => {
  const { uuid } = await c.req.json<{ uuid: string }>();
  const shop = shopWithId(uuid);
  if (!shop) return refuse(c, 404, 'There is no such store');
  return answer(c, conversationRecord(c, openConversation(c.get('world'), memberOf(c), shop)));
});

chat.post('/users/unread-count', async c => {
  const { channelIds } = await c.req.json<{ channelIds: string[] }>();
  const own = memberOf(c).id;
  const world = c.get('world');
  const counts = channelIds.map(id => {
    const lastReadAt = findConversation(world, id)?.lastReadAt ?? 0;
    const unread = chatsOf(world)
      .entries(id)
      .filter(
        ({ publisher, actions, message }) =>
          publisher !== own && !('read' in actions) && message.timestamp > lastReadAt,
      );
    return [id, unread.length];
  });
  return answer(c, Object.fromEntries(counts));
});

chat.use('/conversations/:id/*', async (c, next) => {
  const found = findConversation(c.get('world'), c.req.param('id'));
  if (found?.member.id !== memberOf(c).id) return refuse(c, 404, 'There is no such conversation');
  await next();
});

chat.get('/conversations/:id', c => {
  const found = findConversation(c.get('world'), c.req.param('id'));
  return found ? answer(c, conversationRecord(c, found)) : refuse(c, 404, 'There is no such conversation');
});

chat.patch('/conversations/:id', async c => {
  const { blocked } = await c.req.json<{ blocked: boolean }>();
  const found = findConversation(c.get('world'), c.req.param('id'));
  if (!found) return refuse(c, 404, 'There is no such conversation');
  if (blocked) found.blockedBy.add('CUSTOMER');
  else found.blockedBy.delete('CUSTOMER');
  return answer(c, conversationRecord(c, found));
});

chat.patch('/conversations/:id/users/save-last-read', async c => {
  const { lastReadAt } = await c.req.json<{ lastReadAt: number }>();
  const found = findConversation(c.get('world'), c.req.param('id'));
  if (found) found.lastReadAt = Math.max(found.lastReadAt, lastReadAt);
  return answer(c, {});
});
