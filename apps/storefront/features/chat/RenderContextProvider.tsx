import { ChatKitProvider, ChatRenderContextProvider, type ChatRenderSlots } from '@chat/index';
import type { ReactNode } from 'react';
import { chatKit } from './chatKit';
import { Composer } from './components/Composer';

const slots: ChatRenderSlots = { renderConversationFooter: Composer };

/** The storefront's own views in the chat's places. */
export const RenderContextProvider = ({ children }: { children: ReactNode }) => (
  <ChatKitProvider value={chatKit}>
    <ChatRenderContextProvider value={slots}>{children}</ChatRenderContextProvider>
  </ChatKitProvider>
);
