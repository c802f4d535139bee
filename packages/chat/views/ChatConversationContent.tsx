import { SYSTEM_MESSAGE_PUBLISHER } from '@chat/state/ChatMessage';
import { useChatUserId } from '@chat/state/ChatSdkContext';
import { useChatState } from '@chat/state/ChatStateContext';
import type { MessageSection } from '@chat/state/chatReducer';
import { HeldMessages } from '@chat/state/HeldMessages';
import { isOwnMessage } from '@chat/state/isOwnMessage';
import { useLatest } from '@chat/state/useLatest';
import { elevation } from '@platform/elevation';
import { formatDate } from '@platform/formatDate';
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type FlatList, type ListViewToken, Pressable, StyleSheet, View } from 'react-native';
import {
  ChatConversationContentContextProvider,
  type VisibilityHandle,
} from './ChatConversationContentContext';
import { ChatConversationMessageView } from './ChatConversationMessageView';
import { useChatKit } from './ChatKit';
import { type ConversationContentProps, useChatRenderer } from './ChatRenderContext';

const singleUnreadMessageText = ' new message';
const multipleUnreadMessageText = ' new messages';

export const getNewMessageText = (count: number) =>
  `${count}${count === 1 ? singleUnreadMessageText : multipleUnreadMessageText}`;

type Row = {
  /** The message's id; for a day's heading, another key. */
  key: string;
  /** The neighbouring messages of the same day. */
  next?: string;
  previous?: string;
  /** The time of the day, for a heading. */
  day?: number;
};

/** Caches the rows of days that haven't changed. */
const rowsByDay = new WeakMap<MessageSection, Row[]>();

function rowsOf(section: MessageSection): Row[] {
  const { id, messages, timestamp } = section;
  const rows = rowsByDay.get(section) ?? [
    ...messages.map((key, at) => ({ key, next: messages[at - 1], previous: messages[at + 1] })),
    // The list is inverted, so the heading shows above the day's oldest message.
    { key: `day ${id}`, day: timestamp },
  ];
  rowsByDay.set(section, rows);
  return rows;
}

/** The rows of all days with their headings, newest first. */
export const buildMessageSectionListData = (sections: readonly MessageSection[]) => sections.flatMap(rowsOf);

/** -1 if the message isn't there. */
function countNewerThan(id: string | undefined, rows: readonly Row[]) {
  const at = rows.findIndex(({ key }) => key === id);
  return at < 0 ? at : rows.slice(0, at).filter(({ day }) => day === undefined).length;
}

const AT_BOTTOM = 16;
const HIDE_AFTER = 500;
const IN_SIGHT = { minimumViewTime: 100, waitForInteraction: false };
/**
 * A message counts as seen when most of it shows or, as one may be longer than the screen, when it fills the
 * list.
 */
const SIGHTS = [
  { ...IN_SIGHT, itemVisiblePercentThreshold: 90 },
  { ...IN_SIGHT, viewAreaCoveragePercentThreshold: 90 },
];

/** The messages of a conversation by days, the newest at the bottom. */
export function ChatConversationContent({
  ref,
  conversationId,
  messageSections,
  title,
  blocked,
  deleted,
  conversationMeta,
  onEndReached,
  style,
  MessageListHeaderComponent,
  MessageListFooterComponent,
  MessageListEmptyComponent,
  ChatInfoComponent,
  showPopup = false,
  closeInfoPopup,
}: ConversationContentProps) {
  const { IOFlatList, Text, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const { renderMessage: Message = ChatConversationMessageView } = useChatRenderer();
  const own = useChatUserId();
  const messages = useChatState().messages[conversationId] ?? HeldMessages.NONE;
  const latestMessages = useLatest(messages);
  const list = useRef<FlatList<Row>>(null);
  const visibility = useRef<VisibilityHandle>(null);

  const rows = useMemo(() => buildMessageSectionListData(messageSections), [messageSections]);
  const newest = messages.get(rows[0]?.key ?? '');
  const isNewestOwn = newest !== undefined && newest.publisher === own;
  const [isAtBottom, setIsAtBottom] = useState(true);
  const [lastSeen, setLastSeen] = useState(newest?.id);
  const isUpToDate = isAtBottom || isNewestOwn;
  if (isUpToDate && lastSeen !== newest?.id) setLastSeen(newest?.id);
  const newCount = isUpToDate ? 0 : countNewerThan(lastSeen, rows);

  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(hiding.current), []);
  const scrollToBottom = () => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    setLastSeen(newest?.id);
    clearTimeout(hiding.current);
    hiding.current = setTimeout(() => setIsAtBottom(true), HIDE_AFTER);
  };
  useImperativeHandle(ref, () => ({ scrollToBottom }));

  const [viewability] = useState(() => {
    const inSight: string[][] = [];
    return SIGHTS.map((viewabilityConfig, sight) => ({
      viewabilityConfig,
      onViewableItemsChanged({ viewableItems }: { viewableItems: ListViewToken[] }) {
        inSight[sight] = viewableItems.map(({ key }) => key);
        const seen = [...new Set(inSight.flat())].flatMap(id => latestMessages.current.get(id) ?? []);
        visibility.current?.setVisibleMessages(seen);
      },
    }));
  });

  const renderRow = ({ item: { key, next = '', previous = '', day } }: { item: Row }) => {
    const message = messages.get(key);
    return message ? (
      <View style={styles.message}>
        <Message
          conversationTitle={title}
          message={message}
          isPublisher={isOwnMessage(message, own)}
          isSystemMessage={message.publisher === SYSTEM_MESSAGE_PUBLISHER && !message.payload.senderId}
          {...{ blocked, deleted, conversationMeta, conversationId }}
          nextMessage={messages.get(next)}
          previousMessage={messages.get(previous)}
        />
      </View>
    ) : (
      <Text category="b2" weight="bold" color="color-basic-60" style={styles.day}>
        {formatDate(new Date(day ?? 0), 'do MMM yyyy')}
      </Text>
    );
  };

  return (
    <ChatConversationContentContextProvider ref={visibility}>
      {ChatInfoComponent && <ChatInfoComponent showPopup={showPopup} closeInfoPopup={closeInfoPopup} />}
      <View style={[styles.container, { backgroundColor: theme['color-basic-5'] }, style]}>
        <IOFlatList
          ref={list}
          inverted
          data={rows}
          keyExtractor={({ key }) => key}
          renderItem={renderRow}
          extraData={own}
          ListHeaderComponent={MessageListFooterComponent}
          ListFooterComponent={MessageListHeaderComponent}
          ListEmptyComponent={MessageListEmptyComponent}
          onEndReached={onEndReached}
          onEndReachedThreshold={1}
          maxToRenderPerBatch={4}
          removeClippedSubviews={false}
          keyboardShouldPersistTaps="handled"
          // Keeps the visible messages in place when new ones arrive below.
          maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: AT_BOTTOM }}
          onScroll={({ nativeEvent }) => setIsAtBottom(nativeEvent.contentOffset.y <= AT_BOTTOM)}
          scrollEventThrottle={16}
          viewabilityConfigCallbackPairs={viewability}
          style={(blocked || deleted) && styles.dimmed}
          contentContainerStyle={styles.content}
        />
        {!isAtBottom && newCount >= 0 && <WayDown newCount={newCount} onPress={scrollToBottom} />}
      </View>
    </ChatConversationContentContextProvider>
  );
}

function WayDown({ newCount, onPress }: { newCount: number; onPress: () => void }) {
  const { SvgIcon, Text, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  if (!newCount) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Newest message"
        onPress={onPress}
        style={[styles.button, elevation(4), { backgroundColor: theme['color-background-primary'] }]}
      >
        <SvgIcon icon="ChevronDown" />
      </Pressable>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.bar, { backgroundColor: theme['color-basic-100'] }]}
    >
      <SvgIcon icon="InfoFilled" width={20} height={20} color="color-basic-0" />
      <Text category="b3" color="color-basic-0" style={styles.count}>
        {getNewMessageText(newCount)}
      </Text>
      <Text category="b3" weight="bold" color="primary">
        VIEW
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { paddingHorizontal: 16, paddingVertical: 8 },
  message: { paddingVertical: 4 },
  day: { textAlign: 'center', paddingVertical: 12 },
  dimmed: { opacity: 0.3 },
  button: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: 16,
    padding: 8,
    borderRadius: 20,
  },
  bar: {
    position: 'absolute',
    bottom: 12,
    width: '95%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
  },
  count: { flex: 1 },
});
