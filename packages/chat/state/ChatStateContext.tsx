import type { ChatConversation } from '@chat/client/ChatConversation';
import { createContext, type Dispatch, type ReactNode, use, useCallback, useReducer, useState } from 'react';
import { useChatUserId } from './ChatSdkContext';
import {
  type ChatAction,
  type ChatState,
  type ChatUser,
  chatReducer,
  EMPTY_CHAT,
  type Indicators,
} from './chatReducer';

export const ChatStateContext = createContext<ChatState>(EMPTY_CHAT);
export const ChatDispatchContext = createContext<Dispatch<ChatAction>>(() => {});

export const useChatReducer = (initialState?: Partial<ChatState>) =>
  useReducer(chatReducer, initialState, fields => ({ ...EMPTY_CHAT, ...fields }));

type Props = { initialState?: Partial<ChatState>; children: ReactNode };

export function ChatStateProvider({ initialState, children }: Props) {
  const [state, change] = useChatReducer(initialState);
  const [user, setUser] = useState({ isGone: false });
  const dispatch = useCallback(
    (action: ChatAction) => {
      // Ignores answers that arrive after their user has left.
      if (user.isGone) return;
      change(action);
      if (action.type !== 'RESET') return;
      user.isGone = true;
      setUser({ isGone: false });
    },
    [user, change],
  );
  return (
    <ChatDispatchContext value={dispatch}>
      <ChatStateContext value={state}>{children}</ChatStateContext>
    </ChatDispatchContext>
  );
}

/** The state of all the shopper's conversations. */
export function useChatState(): ChatState {
  const state = use(ChatStateContext);
  if (!state) throw new Error('Missing chat state context');
  return state;
}

export function useChatDispatch(): Dispatch<ChatAction> {
  const dispatch = use(ChatDispatchContext);
  if (!dispatch) throw new Error('Missing chat dispatch context');
  return dispatch;
}

const NONE: Indicators = {};

/** Whether somebody is typing or online in a conversation. */
export const useConversationIndicators = (conversationId: string): Indicators =>
  useChatState().conversationsMeta[conversationId]?.indicators ?? NONE;

/** The other participant of a conversation. */
export function useGetChatUserDetailsFromConversation(
  conversation: ChatConversation | null | undefined,
): ChatUser | null {
  const { users } = useChatState();
  const own = useChatUserId();
  const other = own ? conversation?.participants.find(({ id }) => id !== own) : undefined;
  return users[other?.id ?? '0'] ?? null;
}
