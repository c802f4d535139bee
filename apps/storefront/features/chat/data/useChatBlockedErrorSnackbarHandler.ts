import { createContext } from '@storefront/shell/createContext';
import { use } from 'react';
import type { BlockedInfo } from './useCreateChatConversation';

type Notice = { isOpen: boolean; dataHandler: (open: boolean, blockedInfo?: BlockedInfo) => void };

/** Says that a conversation is blocked. There is no conversation to block before the chat is built. */
export const ChatBlockedErrorSnackbarContext = createContext<Notice>({
  isOpen: false,
  dataHandler: () => {},
});

export const useChatBlockedErrorSnackbarHandler = () => use(ChatBlockedErrorSnackbarContext);
