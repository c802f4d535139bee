import type { LocalChatService } from '@chat/client/LocalChatService';
import { type ComponentProps, createContext, use } from 'react';

export const ChatServiceContext = createContext<LocalChatService | null>(null);

export const ChatServiceContextProvider = (props: ComponentProps<typeof ChatServiceContext>) => (
  <ChatServiceContext {...props} />
);

/** The phone's copy of the signed-in shopper's chat; null for a guest. */
export const useChatService = () => use(ChatServiceContext);
