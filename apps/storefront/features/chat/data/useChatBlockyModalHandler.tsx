import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type Subject = {
  conversationId: string;
  /** The shopper has blocked it. */
  isBlocked: boolean;
  /** The store's name. */
  personName: string;
};

type Handler = Subject & {
  isOpen: boolean;
  modalViewHandler: (open: boolean) => void;
  /** What is left out stays as it is. */
  dataHandler: (conversationId?: string | null, isBlocked?: boolean, personName?: string | null) => void;
};

const NOBODY: Subject = { conversationId: '', isBlocked: false, personName: '' };

const ChatBlockModalContext = createContext<Handler>({
  ...NOBODY,
  isOpen: false,
  modalViewHandler: () => {},
  dataHandler: () => {},
});

/** The app's one dialog that blocks or unblocks a conversation: the one in front keeps its data current. */
export const useChatBlockyModalHandler = () => use(ChatBlockModalContext);

export function ChatBlockModalContextProvider({ children }: { children: ReactNode }) {
  const [isOpen, modalViewHandler] = useState(false);
  const [subject, setSubject] = useState(NOBODY);
  const [dataHandler] = useState(
    (): Handler['dataHandler'] => (conversationId, isBlocked, personName) =>
      setSubject(held => ({
        conversationId: conversationId === undefined ? held.conversationId : (conversationId ?? ''),
        isBlocked: isBlocked ?? held.isBlocked,
        personName: personName === undefined ? held.personName : (personName ?? ''),
      })),
  );
  const handler = useMemo(
    () => ({ ...subject, isOpen, modalViewHandler, dataHandler }),
    [subject, isOpen, dataHandler],
  );
  return <ChatBlockModalContext value={handler}>{children}</ChatBlockModalContext>;
}
