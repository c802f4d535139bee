import type { ChatSdk } from '@chat/client/ChatSdk';
import { createContext, type ReactNode, use, useSyncExternalStore } from 'react';

export const ChatSdkContext = createContext<ChatSdk | null>(null);

/** Why there is no client yet, and the function that tries again. */
export type ChatFailure = { error: unknown; retry: () => void };

export const ChatFailureContext = createContext<ChatFailure | null>(null);

type Props = { sdk: ChatSdk | null; failure?: ChatFailure | null; children: ReactNode };

export const ChatSdkProvider = ({ sdk, failure = null, children }: Props) => (
  <ChatSdkContext value={sdk}>
    <ChatFailureContext value={sdk ? null : failure}>{children}</ChatFailureContext>
  </ChatSdkContext>
);

/** The chat client; null until the chat has started. */
export const useChatSdk = () => use(ChatSdkContext);

/** The failure that keeps the chat from starting. */
export const useChatFailure = () => use(ChatFailureContext);

const NOBODY = () => () => {};

/** The shopper's id in the chat, which a sign-in may change while the client stays. */
export const useChatUserId = () => useUserIdOf(useChatSdk());

/** `useChatUserId` for components outside of the chat's provider. */
export function useUserIdOf(sdk: ChatSdk | null): string | null {
  const read = () => sdk?.getUUID() ?? null;
  return useSyncExternalStore(sdk?.followUser ?? NOBODY, read, read);
}
