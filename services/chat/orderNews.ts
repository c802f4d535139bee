import type { heldOrder } from '../consumer/orders.ts';
import type { World } from '../worlds.ts';
import { chatsOf } from './chats.ts';
import { conversationAbout } from './conversations.ts';
import { SERVICE } from './talks.ts';

type Held = NonNullable<ReturnType<typeof heldOrder>>;

const NEWS: Partial<Record<string, { title: string; text: string }>> = {
  ACCEPTED: { title: 'Order accepted', text: 'Your order is being packed.' },
  IN_TRANSIT: { title: 'Order shipped', text: 'Your order is on its way.' },
  DELIVERED: { title: 'Order delivered', text: 'Your order has arrived.' },
};

/** Adds a message to the conversation of the order's shopper with its shop, if there is one. */
function write(world: World, { owner, order }: Held, type: string, more: Record<string, unknown>) {
  const { id: orderId, storeDetails } = order;
  const conversation = conversationAbout(world, owner, storeDetails.id);
  if (!conversation) return;
  const payload = { orderId, storeId: storeDetails.id, ...more };
  const message = { id: crypto.randomUUID(), type, payload, timestamp: Date.now() };
  chatsOf(world).publish(conversation.id, SERVICE, message);
}

/** Sends news about an order, and asks for a rating once it has arrived. */
export function tellOfOrder(world: World, held: Held) {
  const { status: orderStatus, orderType, storeDetails, items } = held.order;
  const news = NEWS[orderStatus];
  if (news) write(world, held, 'orderUpdate', { orderType, orderStatus, ...news });
  if (orderStatus === 'DELIVERED') {
    const description = `How was your order from ${storeDetails.name}?`;
    write(world, held, 'initiateReview', { description, imageIds: items[0]?.item.imageIds });
  }
}

/** Sends the shopper's review of an order to the seller. */
export const tellOfReview = (world: World, held: Held, review: Record<string, unknown>) =>
  write(world, held, 'submittedReview', { ...review, senderId: held.owner });
