import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { BlockedInfo } from './useCreateChatConversation';

type Notice = { isOpen: boolean; blockedInfo?: BlockedInfo; extraStyle?: StyleProp<ViewStyle> };
type Handler = Notice & {
  /** `extraStyle` places the notice on a layout of its own. What is left out is cleared. */
  dataHandler: (open: boolean, blockedInfo?: BlockedInfo, extraStyle?: StyleProp<ViewStyle>) => void;
};

const ChatBlockedErrorSnackbarContext = createContext<Handler>({ isOpen: false, dataHandler: () => {} });

/** The app's one notice that nothing can be sent, because the conversation is blocked. */
export const useChatBlockedErrorSnackbarHandler = () => use(ChatBlockedErrorSnackbarContext);

export function ChatBlockedSnackbarContextProvider({ children }: { children: ReactNode }) {
  const [notice, setNotice] = useState<Notice>({ isOpen: false });
  const handler = useMemo(
    (): Handler => ({
      ...notice,
      dataHandler: (isOpen, blockedInfo, extraStyle) => setNotice({ isOpen, blockedInfo, extraStyle }),
    }),
    [notice],
  );
  return <ChatBlockedErrorSnackbarContext value={handler}>{children}</ChatBlockedErrorSnackbarContext>;
}
