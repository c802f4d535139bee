import { useEffect } from 'react';
import { useChatSdk, useChatUserId } from './ChatSdkContext';
import { logError } from './log';

/** Sets the user's public name and picture in the chat service. */
export function useSetChatUserDetails({ name, avatarUrl }: { name: string; avatarUrl?: string }) {
  const sdk = useChatSdk();
  const own = useChatUserId();

  useEffect(() => {
    if (own && name) sdk?.setUserDetails({ name, avatarUrl }).catch(logError);
  }, [sdk, own, name, avatarUrl]);
}
