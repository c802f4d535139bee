import { isGuest, shopperOf, tidOf } from '../consumer/shoppers.ts';
import { badgesOf, logoOf } from '../consumer/storeRecord.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import { SHOPS } from '../seeds/shops.ts';
import { perWorld, type ServiceContext, type World } from '../worlds.ts';
import { chatsOf } from './chats.ts';
import { countedTalk, longTalk, offersTalk, shortTalk } from './talks.ts';

type Member = { id: string; name: string };
export type Conversation = {
  id: string;
  member: Member;
  shop: ShopSeed;
  blockedBy: Set<string>;
  /** The time up to which the shopper has read the conversation, in milliseconds. */
  lastReadAt: number;
};

/** Conversations by the id of the shopper's participant. */
const conversations = perWorld(() => new Map<string, Conversation[]>());

/** A shopper with conversations in many shops. */
const TALKATIVE = 'customer-1001';
const TALKS = 24;

/** A shopper with very long conversations; slug → number of messages. */
const TIRELESS = 'customer-1101';
const COUNTED: Record<string, number> = { 'two-drawers': 50, 'two-thousand-drawers': 10_000 };
/** A shop that offers its products in the chat. */
const OFFERS = 'carved-to-order';

/** The shopper as a participant of the chat. */
export function memberOf(c: ServiceContext): Member {
  const shopper = shopperOf(c);
  if (isGuest(shopper)) return { id: `guest-${tidOf(c)}`, name: 'Guest' };
  return { id: `customer-${shopper.id}`, name: shopper.name };
}

const conversationWith = (member: Member, shop: ShopSeed): Conversation => ({
  id: `chat-${member.id}-${shop.id}`,
  member,
  shop,
  blockedBy: new Set(),
  lastReadAt: 0,
});

function seed(world: World, member: Member) {
  if (member.id === TIRELESS) {
    const counted = SHOPS.filter(({ slug }) => COUNTED[slug]).map(shop => conversationWith(member, shop));
    for (const { id, shop } of counted)
      chatsOf(world).history.set(id, countedTalk(shop, member.id, COUNTED[shop.slug] ?? 0));
    return counted;
  }
  if (member.id !== TALKATIVE) return [];
  const isGone = ({ standing }: ShopSeed) => standing === 'DELETED';
  const shops = [
    ...SHOPS.filter(shop => !isGone(shop)).slice(0, TALKS),
    ...SHOPS.filter(shop => isGone(shop) || shop.slug === OFFERS),
  ];
  const seeded = shops.map(shop => conversationWith(member, shop));
  seeded[3]?.blockedBy.add('CUSTOMER');
  seeded[4]?.blockedBy.add('STORE');

  // There are no messages yet in the conversation with the last open shop.
  for (const [at, { id, shop }] of seeded.entries()) {
    if (at === TALKS - 1) continue;
    const talk =
      at === 0
        ? longTalk(shop, member.id)
        : shop.slug === OFFERS
          ? offersTalk(shop, member.id)
          : shortTalk(shop, member.id, at);
    chatsOf(world).history.set(id, talk);
  }
  return seeded;
}

export function conversationsOf(world: World, member: Member): Conversation[] {
  const held = conversations(world);
  const own = held.get(member.id) ?? seed(world, member);
  held.set(member.id, own);
  return own;
}

export function openConversation(world: World, member: Member, shop: ShopSeed) {
  const own = conversationsOf(world, member);
  const known = own.find(one => one.shop === shop);
  if (known) return known;
  const opened = conversationWith(member, shop);
  own.push(opened);
  return opened;
}

export function findConversation(world: World, id: string) {
  for (const own of conversations(world).values()) {
    const found = own.find(one => one.id === id);
    if (found) return found;
  }
}

/** The signed-in shopper's conversation with the shop, if there is one. */
export const conversationAbout = (world: World, shopperId: string, storeId: string) =>
  conversations(world)
    .get(`customer-${shopperId}`)
    ?.find(({ shop }) => shop.id === storeId);

export const lastMessageAt = (world: World, { id }: Conversation) =>
  chatsOf(world).entries(id).at(-1)?.message.timestamp ?? 0;

export const conversationRecord = (c: ServiceContext, conversation: Conversation) => {
  const { id, member, shop, blockedBy } = conversation;
  return {
    id,
    participants: [
      { ...member, avatarUrl: '', userId: member.id },
      {
        id: shop.id,
        name: shop.name,
        avatarUrl: shop.hasNoPictures
          ? ''
          : `${new URL(c.req.url).origin}/kivo/image/upload/kivo-assets/${logoOf(shop)}`,
        userId: shop.id,
      },
    ],
    lastMessageAt: lastMessageAt(c.get('world'), conversation),
    blockedInfo: { blockedBy: [...blockedBy] },
    blocked: blockedBy.size > 0,
    deleted: shop.standing === 'DELETED',
    chatBlockFeatureEnabled: true,
    vendorChannelId: id,
    meta: {
      storeId: shop.id,
      storeSlug: shop.slug,
      storeBadges: badgesOf(shop),
      storeBrandColor: shop.color,
      isGuestUser: false,
    },
  };
};
