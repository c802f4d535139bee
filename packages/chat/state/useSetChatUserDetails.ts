import { useEffect } from 'react';
import { useChatSdk, useChatUserId } from './ChatSdkContext';
import { logError } from './log';

/** Tells the chat service how others see the user. */
export function useSetChatUserDetails({ name, avatarUrl }: { name: string; avatarUrl?: string }) {
  const sdk = useChatSdk();
  const own = useChatUserId();

  useEffect(() => {
    if (own && name) sdk?.setUserDetails({ name, avatarUrl }).catch(logError);
  }, [sdk, own, name, avatarUrl]);
}
