import type { ChatConversation } from '@chat/client/ChatConversation';
import { type ComponentProps, createContext, use } from 'react';

type ItemCallback = (conversation: ChatConversation, unreadCount: number) => void;

/** The callbacks for a shopper's actions in the list of conversations. */
export type ChatInstrumentation = {
  chatConversationListCb?: {
    conversationListItemAnalyticImpression?: ItemCallback;
    conversationListItemAnalyticClick?: ItemCallback;
    searchInputAnalyticClick?: () => void;
  };
};

export const ChatInstrumentationContext = createContext<ChatInstrumentation | null>(null);

export const ChatInstrumentationContextProvider = (
  props: ComponentProps<typeof ChatInstrumentationContext>,
) => <ChatInstrumentationContext {...props} />;

export const useChatInstrumentation = () => use(ChatInstrumentationContext);
