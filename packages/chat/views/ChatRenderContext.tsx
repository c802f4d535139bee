import type { ChatConversation, ConversationMeta } from '@chat/client/ChatConversation';
import type { ChatMessage } from '@chat/state/ChatMessage';
import type { MessageSection } from '@chat/state/chatReducer';
import type { SendMessage } from '@chat/state/useSendMessage';
import { type ComponentProps, type ComponentType, createContext, type ReactNode, type Ref, use } from 'react';
import type {
  FlatListProps,
  ListRenderItemInfo,
  NativeScrollEvent,
  NativeSyntheticEvent,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

/** Of a screen's navigator, as much as the chat needs. */
type ChatNavigation = { setOptions: (options: object) => void };

/** A text or a note that the app wants above the messages. */
type Info = {
  ChatInfoComponent?: ComponentType<{ showPopup: boolean; closeInfoPopup?: () => void }>;
  showPopup?: boolean;
  closeInfoPopup?: () => void;
};

/** What `ChatConversationScreen` hands on as it is. */
export type ConversationScreenProps = Info & {
  navigation?: ChatNavigation;
  onConversationLoad?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Stands in the field at first. */
  messageTemplate?: string;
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
  /** The other participant's. */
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
  /** Above the oldest message. */
  MessageListHeaderComponent?: FlatListProps<unknown>['ListHeaderComponent'];
  /** Below the newest. */
  MessageListFooterComponent?: FlatListProps<unknown>['ListFooterComponent'];
  MessageListEmptyComponent?: FlatListProps<unknown>['ListEmptyComponent'];
};

export type ConversationFooterProps = {
  onSend: SendMessage;
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
  conversation: ChatConversation;
  defaultValue?: string;
};

export type MessageViewProps = {
  message: ChatMessage;
  conversationId: string;
  conversationTitle?: string;
  conversationMeta?: ConversationMeta;
  /** The shopper's own. */
  isPublisher?: boolean;
  /** Sent by the chat service itself. */
  isSystemMessage?: boolean;
  blocked?: boolean;
  deleted?: boolean;
  /** Its neighbours within the day. */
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
  /** Of the list's content. */
  style?: StyleProp<ViewStyle>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

/** What an app may draw in place of the chat's own views. */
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
  /** Called while the footer is drawn; null where there is nothing to do. */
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

/** The app's own views; where one is missing, the chat draws its own. */
export const useChatRenderer = (): ChatRenderSlots => use(ChatRenderContext) ?? NO_SLOTS;
