import { useEffect } from 'react';
import { useChatSdk, useChatUserId } from './ChatSdkContext';

/** Subscribes to one or several conversations. */
export function useSubscribeConversation(ids: string | readonly string[]) {
  const sdk = useChatSdk();
  const own = useChatUserId();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another user begins without any
  useEffect(() => sdk?.subscribe({ conversationIds: [ids].flat() }), [sdk, own, ids]);
}
