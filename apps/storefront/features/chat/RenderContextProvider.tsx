import { ChatKitProvider } from '@chat/views/ChatKit';
import { ChatRenderContextProvider, type ChatRenderSlots } from '@chat/views/ChatRenderContext';
import { MessageFooterCta } from '@storefront/features/returns-reviews/MessageFooterCta';
import type { ReactNode } from 'react';
import { chatKit } from './chatKit';
import { ChatConversationEmptyComponent } from './components/ChatConversationEmptyComponent';
import { ChatConversationNudge } from './components/ChatConversationNudge';
import { ChatRenderMessage } from './components/ChatRenderMessage';
import { ConversationListItemTitleIcon } from './components/ConversationListItemTitleIcon';
import { ConversationCustomMessage } from './components/cards/ConversationCustomMessage';
import { ChatFooter } from './components/composer/ChatFooter';
import { ChatConversationHeader } from './components/header/ChatConversationHeader';

const slots: ChatRenderSlots = {
  renderConversationFooter: ChatFooter,
  renderCustomMessage: ConversationCustomMessage,
  renderConversationEmptyContent: ChatConversationEmptyComponent,
  renderConversationHeader: ChatConversationHeader,
  renderMessage: ChatRenderMessage,
  renderConversationListItemTitleIcon: ConversationListItemTitleIcon,
  renderConversationNudge: ChatConversationNudge,
  renderFooterCta: MessageFooterCta,
};

/** The storefront's own components for the chat's slots. */
export const RenderContextProvider = ({ children }: { children: ReactNode }) => (
  <ChatKitProvider value={chatKit}>
    <ChatRenderContextProvider value={slots}>{children}</ChatRenderContextProvider>
  </ChatKitProvider>
);
