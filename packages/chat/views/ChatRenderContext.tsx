import type { ChatConversation, ConversationMeta } from '@chat/client/ChatConversation';
import type { ChatMessage } from '@chat/state/ChatMessage';
import type { MessageSection } from '@chat/state/chatReducer';
import type { SendMessage } from '@chat/state/useSendMessage';
import {
  type ComponentProps,
  type ComponentType,
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
} from 'react';
import type {
  FlatListProps,
  ListRenderItemInfo,
  NativeScrollEvent,
  NativeSyntheticEvent,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

/** The part of a screen's navigation that the chat uses. */
type ChatNavigation = { setOptions: (options: object) => void };

/** A text or an element that the app shows above the messages. */
type Info = {
  ChatInfoComponent?: ComponentType<{ showPopup: boolean; closeInfoPopup?: () => void }>;
  showPopup?: boolean;
  closeInfoPopup?: () => void;
};

/** The props that `ChatConversationScreen` passes on. */
export type ConversationScreenProps = Info & {
  navigation?: ChatNavigation;
  onConversationLoad?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** The text field's initial text. */
  messageTemplate?: string;
  /** Keeps what is typed, for a host that replaces the conversation by another one with the same store. */
  draft?: RefObject<string>;
  shouldShowAdvanceFooterByDefault?: unknown;
};

export type ConversationViewProps = ConversationScreenProps & {
  conversation: ChatConversation;
  messageSections: readonly MessageSection[];
  loading?: boolean;
  sendMessage: SendMessage;
  onContentScrollEndReached: (end: { distanceFromEnd: number }) => void;
};

export type ConversationHeaderProps = {
  title?: string;
  active?: boolean;
  typing?: boolean;
  lastSeenAt?: number;
  navigation?: ChatNavigation;
  conversation?: ChatConversation;
  /** The other participant's id. */
  userId?: string;
};

export type ContentHandle = { scrollToBottom: () => void };

export type ConversationContentProps = Info & {
  ref?: Ref<ContentHandle>;
  conversationId: string;
  messageSections: readonly MessageSection[];
  title?: string;
  blocked?: boolean;
  deleted?: boolean;
  conversationMeta?: ConversationMeta;
  onEndReached?: (end: { distanceFromEnd: number }) => void;
  style?: StyleProp<ViewStyle>;
  /** Shows above the oldest message. */
  MessageListHeaderComponent?: FlatListProps<unknown>['ListHeaderComponent'];
  /** Shows below the newest message. */
  MessageListFooterComponent?: FlatListProps<unknown>['ListFooterComponent'];
  MessageListEmptyComponent?: FlatListProps<unknown>['ListEmptyComponent'];
};

export type ConversationFooterProps = {
  onSend: SendMessage;
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
  conversation: ChatConversation;
  defaultValue?: string;
  draft?: RefObject<string>;
};

export type MessageViewProps = {
  message: ChatMessage;
  conversationId: string;
  conversationTitle?: string;
  conversationMeta?: ConversationMeta;
  /** Whether the message is the shopper's own. */
  isPublisher?: boolean;
  /** Whether the chat service itself has sent the message. */
  isSystemMessage?: boolean;
  blocked?: boolean;
  deleted?: boolean;
  /** The neighbouring messages of the same day. */
  nextMessage?: ChatMessage;
  previousMessage?: ChatMessage;
};

export type MessageFooterProps = Pick<
  MessageViewProps,
  'message' | 'conversationId' | 'conversationTitle' | 'isPublisher' | 'isSystemMessage'
> & { time?: string; textColor?: string; style?: StyleProp<ViewStyle> };

export type CustomMessageProps = Pick<
  MessageViewProps,
  'message' | 'conversationId' | 'conversationMeta' | 'isPublisher' | 'blocked' | 'deleted'
> & { style?: StyleProp<ViewStyle>; textColor?: string };

type SearchWidgetStyles = {
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<ViewStyle>;
};

export type SearchInputProps = {
  onChangeText: (text: string) => void;
  searchWidgetStyles?: SearchWidgetStyles;
  iconSize?: number;
  inputText?: string;
  testID?: string;
};

export type ConversationListViewProps = Pick<
  FlatListProps<ChatConversation>,
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'refreshing'
  | 'viewabilityConfig'
  | 'viewabilityConfigCallbackPairs'
  | 'onViewableItemsChanged'
  | 'testID'
> & {
  conversations: readonly ChatConversation[];
  onEndReached?: () => void;
  onConversationPress?: (conversation: ChatConversation) => void;
  canShowGuestUserConversation?: boolean;
  avatarPlaceholderImageId?: string;
  searchWidgetStyles?: SearchWidgetStyles;
  iconSize?: number;
  /** The style of the list's content. */
  style?: StyleProp<ViewStyle>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

/** Components with which an app can replace the chat's own. */
export type ChatRenderSlots = {
  renderConversation?: ComponentType<ConversationViewProps>;
  renderConversationHeader?: ComponentType<ConversationHeaderProps>;
  renderConversationNudge?: ComponentType<{ conversation: ChatConversation }>;
  renderConversationContent?: ComponentType<ConversationContentProps>;
  renderConversationEmptyContent?: ComponentType<Info & { participantDeleted?: boolean }>;
  renderConversationFooter?: ComponentType<ConversationFooterProps>;
  renderConversationAdvanceFooter?: ComponentType<
    ConversationFooterProps & { shouldShowAdvanceFooterByDefault?: unknown }
  >;
  renderConversationInput?: ComponentType<ConversationFooterProps>;
  renderMessage?: ComponentType<MessageViewProps>;
  renderMessageFooter?: ComponentType<MessageFooterProps>;
  renderCustomMessage?: ComponentType<CustomMessageProps>;
  /** Called for each message's footer; return null for none. */
  renderFooterCta?: (
    message: Pick<MessageViewProps, 'message' | 'conversationTitle' | 'conversationId'>,
  ) => ReactNode;
  renderConversationListContainer?: ComponentType<ConversationListViewProps>;
  renderConversationListSearchInput?: ComponentType<SearchInputProps>;
  renderConversationList?: ComponentType<FlatListProps<ChatConversation>>;
  renderConversationListItem?: (row: ListRenderItemInfo<ChatConversation>) => ReactNode;
  renderConversationListItemTitleIcon?: ComponentType<{ item: ChatConversation }>;
};

export const ChatRenderContext = createContext<ChatRenderSlots | undefined>(undefined);

export const ChatRenderContextProvider = (props: ComponentProps<typeof ChatRenderContext>) => (
  <ChatRenderContext {...props} />
);

const NO_SLOTS: ChatRenderSlots = {};

/** The app's components; for missing ones the chat uses its own. */
export const useChatRenderer = (): ChatRenderSlots => use(ChatRenderContext) ?? NO_SLOTS;
