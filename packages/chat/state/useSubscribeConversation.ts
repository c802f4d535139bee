import { useEffect } from 'react';
import { useChatSdk } from './ChatSdkContext';

/** Hears one conversation, or several, from now on. */
export function useSubscribeConversation(ids: string | readonly string[]) {
  const sdk = useChatSdk();
  useEffect(() => sdk?.subscribe({ conversationIds: [ids].flat() }), [sdk, ids]);
}
