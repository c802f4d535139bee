import type { SignalEvent } from '@chat/client/ChatProviderAdapter';
import { useEffect, useRef } from 'react';
import { useChatDispatch } from './ChatStateContext';

const TYPING_LASTS = 3000;

/**
 * Shows who is typing. The sign also ends by itself, as a user who leaves while typing doesn't report its
 * end.
 */
export function useOnTypingSignal() {
  const dispatch = useChatDispatch();
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const { current } = timers;
    return () => {
      for (const timer of current.values()) clearTimeout(timer);
    };
  }, []);

  return ({ conversationId, message }: SignalEvent) => {
    if (message !== 'typing_on' && message !== 'typing_off') return;
    const show = (typing: boolean) =>
      dispatch({ type: 'SET_INDICATOR_ACTION', payload: { conversationId, indicators: { typing } } });
    clearTimeout(timers.current.get(conversationId));
    show(message === 'typing_on');
    if (message === 'typing_on') {
      timers.current.set(
        conversationId,
        setTimeout(() => show(false), TYPING_LASTS),
      );
    }
  };
}
