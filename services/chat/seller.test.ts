import assert from 'node:assert/strict';
import { it } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import { SHOPS } from '../seeds/shops.ts';
import { Chats } from './chats.ts';
import { letSellerAnswer } from './seller.ts';

it('answers for a shop that has nothing to sell yet', async () => {
  const shop = SHOPS.find(({ products }) => !products.length) as ShopSeed;
  const chats = new Chats();
  const message = { id: '1', type: 'text', payload: { text: 'Hello' }, timestamp: Date.now() };
  chats.publish('chat', 'arjun', message);
  const [entry] = chats.entries('chat');
  assert.ok(entry);
  const member = { id: 'arjun', name: 'Arjun' };
  letSellerAnswer(chats, { id: 'chat', member, shop, blockedBy: new Set(), lastReadAt: 0 }, entry);
  await wait(4500);
  assert.equal(chats.entries('chat')[1]?.message.type, 'text');
});
