import type { ChatConversation } from '@chat/client/ChatConversation';
import { useChatSdk } from '@chat/state/ChatSdkContext';
import { logError } from '@chat/state/log';
import { useFetchConversations, useFetchRecentConversations } from '@chat/state/useFetchConversations';
import { useFetchConversationUnreadCount } from '@chat/state/useFetchConversationUnreadCount';
import { useGetUserOnlineStatus } from '@chat/state/useGetUserOnlineStatus';
import { useLatest } from '@chat/state/useLatest';
import { useSortConversationsByLastMessageTime } from '@chat/state/useSortConversationsByLastMessageTime';
import { useCallback, useEffect, useMemo } from 'react';
import { type ListViewToken, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ChatConversationListView } from './ChatConversationListView';
import { useChatKit } from './ChatKit';
import { type ConversationListViewProps, useChatRenderer } from './ChatRenderContext';
import { ScreenLoader } from './ScreenLoader';

type Props = Pick<
  ConversationListViewProps,
  | 'ListEmptyComponent'
  | 'onConversationPress'
  | 'canShowGuestUserConversation'
  | 'searchWidgetStyles'
  | 'iconSize'
  | 'style'
  | 'onScroll'
  | 'testID'
  | 'avatarPlaceholderImageId'
> & {
  storeId?: string;
  /** Called whenever the conversations have changed. */
  onConversationListLoad?: () => void;
};

const MOST_SUBSCRIBED = 25;
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 500, waitForInteraction: false };

/** All conversations of the shopper. */
export function ChatConversationListScreen({ storeId, onConversationListLoad, style, ...rest }: Props) {
  const { ErrorView } = useChatKit();
  const { renderConversationListContainer: Container = ChatConversationListView } = useChatRenderer();
  const [held, { loading, error, fetch }] = useFetchConversations(storeId);
  const conversations = useSortConversationsByLastMessageTime(held);
  const followRows = useFollowRows();
  useFetchRecentConversations();
  useFetchConversationUnreadCount(useMemo(() => conversations.map(({ id }) => id), [conversations]));

  useEffect(() => {
    if (held.length) onConversationListLoad?.();
  }, [held, onConversationListLoad]);

  if (!conversations.length && loading) {
    return (
      <SafeAreaView style={styles.fill}>
        <ScreenLoader style={style} />
      </SafeAreaView>
    );
  }
  if (!conversations.length && error) return <ErrorView error={error} onRetry={() => fetch()} />;
  return (
    <Container
      {...rest}
      conversations={conversations}
      style={style}
      onEndReached={() => fetch(true)}
      ListFooterComponent={loading ? Loading : undefined}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={followRows}
    />
  );
}

function Loading() {
  const { ActivityIndicator } = useChatKit();
  return <ActivityIndicator style={styles.loading} />;
}

/** Loads the visible conversations, and subscribes to them. */
function useFollowRows() {
  const sdk = useChatSdk();
  const latest = useLatest({ sdk, askPresence: useGetUserOnlineStatus() });

  return useCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) => {
      const conversationIds = viewableItems.map(({ item }) => (item as ChatConversation).id);
      const client = latest.current.sdk;
      if (!client || !conversationIds.length) return;
      latest.current.askPresence(conversationIds).catch(logError);
      if (client.getSubscribedConversations().length < MOST_SUBSCRIBED) client.subscribe({ conversationIds });
    },
    [latest],
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, loading: { marginTop: 20 } });
