import type { ChatSdk } from '@chat/client/ChatSdk';
import type { LocalChatService } from '@chat/client/LocalChatService';
import { toTimetoken } from '@chat/client/toTimetoken';
import { Logger } from '@storefront/shell/Logger';

const LATEST = 5;
/** In ms. In a conversation that was never read on this phone, the last message may be new. */
const BEFORE_LAST_MESSAGE = 10_000;

/**
 * The unread messages in the latest conversations that aren't followed live; undefined when they can't be
 * counted. Also marks them as delivered.
 */
export async function fetchUnreadCounts(
  sdk: ChatSdk,
  service: LocalChatService,
): Promise<Record<string, number> | undefined> {
  const page = await sdk.listConversations({ limit: LATEST }).catch(() => undefined);
  const subscribed = sdk.getSubscribedConversations();
  const candidates = (page?.conversations ?? []).filter(
    ({ id, lastMessageAt }) => lastMessageAt && !subscribed.includes(id),
  );
  if (!candidates.length) return;

  const ids = candidates.map(({ id }) => id);
  const lastRead = await service.getConversationLastReadTime(ids).catch(() => ({}) as Record<string, null>);
  for (const conversation of candidates) {
    await service.putConversation(conversation).catch(Logger.recordError);
  }

  const timetokens: Record<string, string> = {};
  for (const { id, lastMessageAt = 0 } of candidates) {
    const since = lastRead[id] ?? lastMessageAt - BEFORE_LAST_MESSAGE;
    if (since < lastMessageAt) timetokens[id] = toTimetoken(since);
  }
  const asked = Object.keys(timetokens);
  if (!asked.length) return;

  const counts = await sdk.fetchUnreadMessagesCount(asked, timetokens).catch(() => undefined);
  if (!counts) return;
  const corrected: Record<string, number> = {};
  for (const [id, count = 0] of Object.entries(counts)) {
    corrected[id] = count && (await countUnread(sdk, id, count, timetokens[id]));
  }
  return corrected;
}

/** The service's own number includes messages that the shopper wrote, or read elsewhere. */
async function countUnread(sdk: ChatSdk, id: string, count: number, endTimetoken?: string) {
  const history = await sdk
    .fetchMessages({ conversationIds: [id], count, endTimetoken })
    .catch(() => undefined);
  const entries = history?.conversations[id] ?? [];
  if (!entries.length) return count;
  const received = entries.filter(({ publisher }) => publisher !== sdk.getUUID());
  for (const { timetoken, actions } of received) {
    if (actions?.ack) continue;
    const action = { type: 'ack', value: String(Date.now()) };
    sdk
      .addMessageAction({ conversationId: id, messageTimetoken: timetoken, action })
      .catch(Logger.recordError);
  }
  return received.filter(({ actions }) => !actions?.read).length;
}
