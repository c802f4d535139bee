import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChatKitProvider, useChatKit } from './ChatKit';
import type { ConversationHeaderProps } from './ChatRenderContext';
import { timeSince } from './timeSince';

/** Shows the other participant, and whether they are online, in the navigator's header. */
export function ChatConversationHeader(props: ConversationHeaderProps) {
  const { navigation, title, active, typing, lastSeenAt } = props;
  const kit = useChatKit();
  useLayoutEffect(() => {
    navigation?.setOptions({
      // The header is drawn outside of these providers, so they are repeated here.
      headerTitle: () => (
        <ChatKitProvider value={kit}>
          <ChatConversationHeaderTitle {...{ title, active, typing, lastSeenAt }} />
        </ChatKitProvider>
      ),
    });
  }, [kit, navigation, title, active, typing, lastSeenAt]);
  return null;
}

type TitleProps = Pick<ConversationHeaderProps, 'title' | 'active' | 'typing' | 'lastSeenAt'>;

export function ChatConversationHeaderTitle({ title, active, typing, lastSeenAt }: TitleProps) {
  const { Text } = useChatKit();
  const status = typing
    ? 'Typing...'
    : active
      ? 'Online now'
      : lastSeenAt
        ? `Last seen ${timeSince(lastSeenAt)}`
        : 'Offline';
  return (
    <View>
      <Text category="b1" weight="bold" color="color-basic-100" numberOfLines={1} style={styles.title}>
        {title || 'Unknown'}
      </Text>
      <View style={styles.status}>
        {active && <View style={styles.dot} />}
        <Text category="b3" color="color-basic-45">
          {status}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'capitalize' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#1BA672' },
});
