import { setTimeout as wait } from 'node:timers/promises';
import type { Chats, Entry } from './chats.ts';
import type { Conversation } from './conversations.ts';
import { offer, writings } from './talks.ts';

const ANSWERS = [
  'Thank you for writing! Let me have a look.',
  'Yes, that works.',
  'I can have it ready by Friday.',
  'Of course. Anything else?',
];

const after = (milliseconds: number, act: () => void) =>
  wait(milliseconds, undefined, { ref: false }).then(act).catch(console.error);

/**
 * The seller's answer. The name of a message type, such as "coupon", brings one of that type; a question
 * about a product brings an offer, and a return request its reply.
 */
function answerTo({ message: { type, payload } }: Entry, shop: Conversation['shop'], words: string) {
  // Without a product there is nothing to show.
  const wanted = shop.products.length && writings(shop)[type === 'text' ? String(payload.text) : type];
  if (type === 'productEnquire') {
    const asked = shop.products.findIndex(({ name }) => name === payload.productName);
    const { variantId } = payload;
    if (asked >= 0) return { type: 'productShare', payload: offer(shop, asked, { variantId }) };
  }
  if (!wanted || type === 'image') return { type: 'text', payload: { text: words } };
  const { orderId, itemsTitle } = payload;
  return {
    type: wanted[1],
    payload: { ...wanted[2], ...(type === 'returnOrder' && { orderId, itemsTitle }) },
  };
}

/** Simulates the seller, who comes online, receives and reads the message, types and answers. */
export function letSellerAnswer(chats: Chats, { id, shop, blockedBy }: Conversation, entry: Entry) {
  const { timetoken } = entry;
  if (blockedBy.size || shop.standing === 'DELETED') return;
  const seller = shop.id;
  const receive = (type: string) => chats.act(id, seller, timetoken, type, String(Date.now()));
  const words = ANSWERS[chats.entries(id).length % ANSWERS.length] ?? '';

  after(300, () => {
    const presence = { action: 'join', uuid: seller, timestamp: Math.floor(Date.now() / 1000), occupancy: 2 };
    chats.tell('presence', `${id}-pnpres`, '', presence);
    receive('ack');
  });
  after(2000, () => {
    receive('read');
    chats.tell('signal', id, seller, 'typing_on');
  });
  after(4000, () => {
    chats.tell('signal', id, seller, 'typing_off');
    const message = { id: crypto.randomUUID(), ...answerTo(entry, shop, words), timestamp: Date.now() };
    chats.publish(id, seller, message);
  });
}
