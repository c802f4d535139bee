import type { ChatConversation } from '@chat/client/ChatConversation';
import { useMemo, useState } from 'react';
import { type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { ChatConversationListItemView } from './ChatConversationListItemView';
import { useChatKit } from './ChatKit';
import { type ConversationListViewProps, useChatRenderer } from './ChatRenderContext';
import { ChatSearchInput } from './ChatSearchInput';

/** The conversations with a search field. */
export function ChatConversationListView({
  conversations,
  ListEmptyComponent,
  onEndReached,
  onConversationPress,
  canShowGuestUserConversation,
  avatarPlaceholderImageId: _placeholder,
  searchWidgetStyles,
  iconSize,
  style,
  ...list
}: ConversationListViewProps) {
  const { IOFlatList } = useChatKit();
  const {
    renderConversationListSearchInput: SearchInput = ChatSearchInput,
    renderConversationList: List = IOFlatList,
    renderConversationListItem,
  } = useChatRenderer();
  const [wanted, setWanted] = useState('');

  const shown = useMemo(
    () => conversations.filter(({ title }) => !title || title.toLowerCase().includes(wanted)),
    [conversations, wanted],
  );
  const renderItem = ({ item }: ListRenderItemInfo<ChatConversation>) => (
    <ChatConversationListItemView
      conversation={item}
      onConversationPress={onConversationPress}
      isGuestUser={Boolean(canShowGuestUserConversation && item.meta?.isGuestUser)}
    />
  );

  return (
    <View style={styles.container}>
      {conversations.length > 0 && (
        <SearchInput
          onChangeText={text => setWanted((text ?? '').toLowerCase())}
          {...{ searchWidgetStyles, iconSize }}
          inputText={wanted}
        />
      )}
      <List
        {...list}
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={(renderConversationListItem ?? renderItem) as typeof renderItem}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={conversations.length ? undefined : ListEmptyComponent}
        onEndReached={({ distanceFromEnd }) => {
          if (distanceFromEnd >= 0 && !wanted) onEndReached?.();
        }}
        onEndReachedThreshold={2}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, style]}
      />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  gap: { height: 8 },
});
