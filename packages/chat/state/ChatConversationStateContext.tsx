import type { BlockedInfo, ChatConversation } from '@chat/client/ChatConversation';
import { createContext, type Dispatch, type ReactNode, use, useReducer } from 'react';

/** The state of a single open conversation. */
type ChatConversationState = {
  conversation: ChatConversation;
  newMessageContext?: unknown;
  blockedInfo?: BlockedInfo;
};

type ChatConversationAction =
  | { type: 'SET_CONVERSATION_ACTION'; payload: { conversation: ChatConversation } }
  | { type: 'SET_NEW_MESSAGE_CONTEXT_ACTION'; payload: { context: unknown } }
  | { type: 'SET_BLOCKED_INFO'; payload: { blockedInfo: BlockedInfo | undefined } };

function reducer(state: ChatConversationState, action: ChatConversationAction): ChatConversationState {
  switch (action.type) {
    case 'SET_CONVERSATION_ACTION':
      return { ...state, conversation: action.payload.conversation };
    case 'SET_NEW_MESSAGE_CONTEXT_ACTION':
      return { ...state, newMessageContext: action.payload.context };
    case 'SET_BLOCKED_INFO':
      return { ...state, blockedInfo: action.payload.blockedInfo };
    default:
      return state;
  }
}

export const ChatConversationStateContext = createContext<ChatConversationState | null>(null);
export const ChatConversationDispatchContext = createContext<Dispatch<ChatConversationAction>>(() => {});

export const useChatConversationReducer = (initialState: ChatConversationState) =>
  useReducer(reducer, initialState);

type Props = { initialState: ChatConversationState; children: ReactNode };

export function ChatConversationStateProvider({ initialState, children }: Props) {
  const [state, dispatch] = useChatConversationReducer(initialState);
  return (
    <ChatConversationDispatchContext value={dispatch}>
      <ChatConversationStateContext value={state}>{children}</ChatConversationStateContext>
    </ChatConversationDispatchContext>
  );
}

export function useChatConversationState(): ChatConversationState {
  const state = use(ChatConversationStateContext);
  if (!state) throw new Error('Missing chat conversation state context');
  return state;
}

export function useChatConversationDispatch(): Dispatch<ChatConversationAction> {
  const dispatch = use(ChatConversationDispatchContext);
  if (!dispatch) throw new Error('Missing chat conversation dispatch context');
  return dispatch;
}
