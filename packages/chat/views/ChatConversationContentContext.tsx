import type { ChatMessage } from '@chat/state/ChatMessage';
import { createContext, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';

type Callback = (message: ChatMessage, isVisible: boolean) => void;

/** Tells a message's view when the message comes into sight and when it leaves. */
export const ChatConversationContentContext = createContext({
  /** Returns the function that stops it. */
  onVisibilityChange: (_messageId: string, _callback: Callback) => () => {},
});

function createVisibility() {
  const callbacks = new Map<string, Callback[]>();
  let visible: readonly ChatMessage[] = [];
  const tell = (message: ChatMessage, isVisible: boolean) => {
    for (const callback of callbacks.get(message.id) ?? []) callback(message, isVisible);
  };

  return {
    onVisibilityChange(messageId: string, callback: Callback) {
      callbacks.set(messageId, [...(callbacks.get(messageId) ?? []), callback]);
      return () => {
        const left = (callbacks.get(messageId) ?? []).filter(one => one !== callback);
        if (left.length) callbacks.set(messageId, left);
        else callbacks.delete(messageId);
      };
    },
    setVisibleMessages(messages: readonly ChatMessage[]) {
      const ids = new Set(messages.map(({ id }) => id));
      for (const message of visible) if (!ids.has(message.id)) tell(message, false);
      // Includes messages that were already visible, as their views may have mounted since.
      for (const message of messages) tell(message, true);
      visible = messages;
    },
  };
}

export type VisibilityHandle = Pick<ReturnType<typeof createVisibility>, 'setVisibleMessages'>;

type Props = { ref?: Ref<VisibilityHandle>; children: ReactNode };

export function ChatConversationContentContextProvider({ ref, children }: Props) {
  // Created once, so that it never causes messages to be drawn again.
  const [visibility] = useState(createVisibility);
  useImperativeHandle(ref, () => visibility, [visibility]);
  return <ChatConversationContentContext value={visibility}>{children}</ChatConversationContentContext>;
}
