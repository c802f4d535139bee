import { useCallback } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { logError } from './log';
import { useDebounced } from './useDebounced';

const PAUSE = 300;

export function useSendSignal() {
  const sdk = useChatSdk();
  return useCallback(
    async (signal: { message: string; conversationId: string }) => {
      await sdk?.sendSignal(signal).catch(logError);
    },
    [sdk],
  );
}

/** Returns a function that tells the other participant whether the shopper is typing, after each pause. */
export function useSendTypingSignal(conversationId: string) {
  const send = useSendSignal();
  const [tell] = useDebounced<boolean>(
    isTyping => void send({ message: isTyping ? 'typing_on' : 'typing_off', conversationId }),
    PAUSE,
  );
  return tell;
}
