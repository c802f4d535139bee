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
export { BlockedInput } from './views/BlockedInput';
export { ChatConversationContent } from './views/ChatConversationContent';
export { ChatConversationFooter } from './views/ChatConversationFooter';
export { ChatConversationHeader } from './views/ChatConversationHeader';
export { ChatConversationListScreen } from './views/ChatConversationListScreen';
export { ChatConversationListView } from './views/ChatConversationListView';
export { ChatConversationMessageView } from './views/ChatConversationMessageView';
export { ChatConversationScreen } from './views/ChatConversationScreen';
export { ChatConversationView } from './views/ChatConversationView';
export { type ChatKit, ChatKitProvider } from './views/ChatKit';
export { ChatMessageInputView } from './views/ChatMessageInputView';
export { ChatMessageViewFooter } from './views/ChatMessageViewFooter';
export * from './views/ChatRenderContext';
export {
  CHAT_SEARCH_DEBOUNE_TIME,
  CHAT_SEARCH_INPUT_PLACEHOLDER,
  ChatSearchInput,
} from './views/ChatSearchInput';
export { KebabMenu, MENU_ITEM_IDS, type MenuItem } from './views/KebabMenu';
export { formatAvatarUrl } from './views/mediaUrls';
export { ScreenLoader, styles } from './views/ScreenLoader';
