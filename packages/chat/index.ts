export type {
  BlockedInfo,
  ChatConversation,
  ChatParticipant,
  ConversationMeta,
} from './client/ChatConversation';
export { CHAT_PARTICIPANT_TYPE } from './client/ChatConversation';
export { ChatSdkError } from './client/ChatSdkError';
export { useInitializeChatSdk } from './client/useInitializeChatSdk';
export { ChatContextContainer } from './state/ChatContextContainer';
export {
  ChatConversationDispatchContext,
  ChatConversationStateContext,
  ChatConversationStateProvider,
  useChatConversationDispatch,
  useChatConversationState,
} from './state/ChatConversationStateContext';
export { ChatEvent } from './state/ChatEvent';
export {
  type ChatInstrumentation,
  ChatInstrumentationContext,
  ChatInstrumentationContextProvider,
} from './state/ChatInstrumentationContext';
export * from './state/ChatMessage';
export { ChatProvider } from './state/ChatProvider';
export { useChatSdk, useChatUserId } from './state/ChatSdkContext';
export { useChatService } from './state/ChatServiceContext';
export {
  useChatDispatch,
  useChatState,
  useConversationIndicators,
  useGetChatUserDetailsFromConversation,
} from './state/ChatStateContext';
export * from './state/messages';
export { useBlockConversation } from './state/useBlockConversation';
export { useChatListener, useChatMessageListener } from './state/useChatListener';
export {
  useChatUnreadCount,
  useConversationLastReadTime,
  useConversationMessageUnreadCount,
} from './state/useChatUnreadCount';
export { useConversationMarkUnread } from './state/useConversationMarkUnread';
export {
  useFetchConversationUnreadCount,
  useFetchConversationUnreadCountFromDb,
} from './state/useFetchConversationUnreadCount';
export { useFetchRecentMessages, useFetchRecentMessagesFromDb } from './state/useFetchRecentMessages';
export { useGetConversationFromNetwork } from './state/useGetConversationFromNetwork';
export { useGetUserOnlineStatus } from './state/useGetUserOnlineStatus';
export {
  type SendMessage,
  type SendResult,
  useSendImageMessage,
  useSendMessage,
  useSendVideoMessage,
} from './state/useSendMessage';
export { useSetChatUserDetails } from './state/useSetChatUserDetails';
export * from './views/ChatRenderContext';
