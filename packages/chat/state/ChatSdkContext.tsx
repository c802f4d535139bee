import type { ChatSdk } from '@chat/client/ChatSdk';
import { createContext, type ReactNode, use, useSyncExternalStore } from 'react';

export const ChatSdkContext = createContext<ChatSdk | null>(null);

type Props = { sdk: ChatSdk | null; children: ReactNode };

export const ChatSdkProvider = ({ sdk, children }: Props) => (
  <ChatSdkContext value={sdk}>{children}</ChatSdkContext>
);

/** The chat client; null until the chat has started. */
export const useChatSdk = () => use(ChatSdkContext);

const NOBODY = () => () => {};

/** The shopper's id in the chat. A sign-in may change it while the client stays. */
export function useChatUserId(): string | null {
  const sdk = useChatSdk();
  const read = () => sdk?.getUUID() ?? null;
  return useSyncExternalStore(sdk?.followUser ?? NOBODY, read, read);
}
