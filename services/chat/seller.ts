import type { Chats, Entry } from './chats.ts';
import type { Conversation } from './conversations.ts';

const ANSWERS = [
  'Thank you for writing! Let me have a look.',
  'Yes, that works.',
  'I can have it ready by Friday.',
  'Of course. Anything else?',
];

const after = (milliseconds: number, act: () => void) => setTimeout(act, milliseconds).unref();

/** The seller gets the message, reads it, types and answers. */
export function letSellerAnswer(chats: Chats, { id, shop, blockedBy }: Conversation, { timetoken }: Entry) {
  if (blockedBy.size || shop.standing === 'DELETED') return;
  const seller = shop.id;
  const receive = (type: string) => chats.act(id, seller, timetoken, type, String(Date.now()));
  const text = ANSWERS[chats.entries(id).length % ANSWERS.length] ?? '';

  after(300, () => receive('ack'));
  after(2000, () => {
    receive('read');
    chats.tell('signal', id, seller, 'typing_on');
  });
  after(4000, () => {
    chats.tell('signal', id, seller, 'typing_off');
    const message = { id: crypto.randomUUID(), type: 'text', payload: { text }, timestamp: Date.now() };
    chats.publish(id, seller, message);
  });
}
