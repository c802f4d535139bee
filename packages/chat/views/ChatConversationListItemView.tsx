import type { ChatConversation } from '@chat/client/ChatConversation';
import { useChatInstrumentation } from '@chat/state/ChatInstrumentationContext';
import {
  useConversationIndicators,
  useGetChatUserDetailsFromConversation,
} from '@chat/state/ChatStateContext';
import { useConversationMessageUnreadCount } from '@chat/state/useChatUnreadCount';
import { formatDate } from '@platform/formatDate';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useChatKit } from './ChatKit';
import { useChatRenderer } from './ChatRenderContext';
import { formatAvatarUrl } from './mediaUrls';

type Props = {
  conversation: ChatConversation;
  onConversationPress?: (conversation: ChatConversation) => void;
  isGuestUser?: boolean;
};

const DAY = 86_400_000;

function timeStamp(time: number | undefined) {
  if (!time) return '';
  const age = Date.now() - time;
  return formatDate(new Date(time), age < DAY ? 'h:mm a' : age < 7 * DAY ? 'EEEE' : 'd/M/yyyy');
}

export const ChatConversationListItemView = memo(function ChatConversationListItemView({
  conversation,
  onConversationPress,
  isGuestUser = false,
}: Props) {
  const { InView, Text, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const { renderConversationListItemTitleIcon: TitleIcon } = useChatRenderer();
  const { conversationListItemAnalyticImpression, conversationListItemAnalyticClick } =
    useChatInstrumentation()?.chatConversationListCb ?? {};
  const { id, title, lastMessageText, lastMessageTimestamp } = conversation;
  const user = useGetChatUserDetailsFromConversation(conversation);
  const unreadCount = useConversationMessageUnreadCount(id);
  const isOnline = Boolean(useConversationIndicators(id).online || user?.online);
  const isUnread = unreadCount > 0;
  const time = timeStamp(lastMessageTimestamp);

  return (
    <InView
      onChange={isInView => isInView && conversationListItemAnalyticImpression?.(conversation, unreadCount)}
    >
      <Pressable
        accessibilityRole="button"
        style={styles.row}
        onPress={() => {
          conversationListItemAnalyticClick?.(conversation, unreadCount);
          onConversationPress?.(conversation);
        }}
      >
        <Avatar name={user?.name} url={user?.avatarUrl} isGuestUser={isGuestUser} isOnline={isOnline} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <View style={styles.name}>
              <Text category="b1" weight="bold" color="high" numberOfLines={1} style={styles.title}>
                {user?.name || title}
              </Text>
              {TitleIcon && <TitleIcon item={conversation} />}
            </View>
            {time !== '' && (
              <Text category="b3" color="color-basic-45">
                {time}
              </Text>
            )}
          </View>
          <View style={styles.line}>
            <Text
              category={isUnread ? 'b2' : 'b3'}
              weight={isUnread ? 'bold' : 'regular'}
              color={isUnread ? 'high' : 'medium'}
              numberOfLines={2}
              style={styles.message}
            >
              {lastMessageText || ' '}
            </Text>
            {isUnread && (
              <View style={[styles.badge, { backgroundColor: theme['color-primary'] }]}>
                <Text category="b2" weight="bold" color="color-basic-0">
                  {unreadCount}
                </Text>
              </View>
            )}
          </View>
          <View style={[styles.divider, { backgroundColor: theme['color-basic-5'] }]} />
        </View>
      </Pressable>
    </InView>
  );
});

const AVATAR_COLORS = [
  '#1abc9c',
  '#3498db',
  '#f1c40f',
  '#8e44ad',
  '#1D8796',
  '#d35400',
  '#2c3e50',
  '#A66F59',
];

/** Always the same colour for the same name. */
export function getRandomAvatarColor(name: string | undefined) {
  const text = name || 'U';
  let sum = 0;
  for (let at = 0; at < text.length; at += 1) sum += text.charCodeAt(at);
  return AVATAR_COLORS[sum % AVATAR_COLORS.length];
}

type AvatarProps = { name?: string; url?: string; isGuestUser: boolean; isOnline: boolean };

function Avatar({ name, url, isGuestUser, isOnline }: AvatarProps) {
  const { CdnImage, SvgIcon, Text, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const picture = formatAvatarUrl(url);

  return (
    <View>
      {isGuestUser ? (
        <View style={[styles.avatar, styles.guest, { backgroundColor: theme['color-basic-75'] }]}>
          <SvgIcon icon="AccountFilled" width={20} height={20} color="color-basic-0" />
        </View>
      ) : picture ? (
        <CdnImage
          id={picture}
          width={SIDE}
          height={SIDE}
          style={[
            styles.avatar,
            styles.picture,
            { borderColor: theme['color-basic-15'], backgroundColor: theme['color-basic-5'] },
          ]}
        />
      ) : (
        <View style={[styles.avatar, { backgroundColor: getRandomAvatarColor(name) }]}>
          <Text category="h2" color="color-basic-0" adjustsFontSizeToFit numberOfLines={1}>
            {(name || 'M').charAt(0).toUpperCase()}
          </Text>
        </View>
      )}
      {isOnline && <View style={[styles.online, { backgroundColor: theme['color-positive-400'] }]} />}
    </View>
  );
}

const SIDE = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingTop: 8 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, textTransform: 'capitalize' },
  message: { flex: 1 },
  divider: { height: 1, marginTop: 8 },
  badge: {
    minWidth: 20,
    minHeight: 20,
    borderRadius: 10,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  avatar: {
    width: SIDE,
    height: SIDE,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  guest: { borderRadius: SIDE / 2 },
  picture: { borderWidth: 1 },
  online: {
    position: 'absolute',
    right: -4,
    top: SIDE - 12,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: '#fff',
  },
});
