import type { ChatConversation } from '@chat/client/ChatConversation';
import {
  type ChatInstrumentation,
  ChatInstrumentationContextProvider,
} from '@chat/state/ChatInstrumentationContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import type { ReactNode } from 'react';
import { CHAT_EVENTS } from './events';

const rowEvent = ({ id, meta }: ChatConversation, unreadCount: number) => ({
  category: CHAT_EVENTS.ROW,
  context: { conversationId: id, storeId: meta?.storeId, unreadCount },
});

const instrumentation: ChatInstrumentation = {
  chatConversationListCb: {
    searchInputAnalyticClick: () => Analytics.clickEvent({ category: CHAT_EVENTS.SEARCH }),
    conversationListItemAnalyticImpression: (conversation, unreadCount) =>
      Analytics.impressionEvent(rowEvent(conversation, unreadCount)),
    conversationListItemAnalyticClick: (conversation, unreadCount) =>
      Analytics.clickEvent(rowEvent(conversation, unreadCount)),
  },
};

/** Tells analytics what the shopper does in the list of conversations. */
export const InstrumentationContextProvider = ({ children }: { children: ReactNode }) => (
  <ChatInstrumentationContextProvider value={instrumentation}>{children}</ChatInstrumentationContextProvider>
);
