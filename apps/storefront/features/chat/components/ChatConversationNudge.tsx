import type { ChatConversation } from '@chat/client/ChatConversation';
import { Text } from '@storefront/design/text/Text';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NUDGE_COPIES } from '../copies';
import { CHAT_EVENTS } from '../events';

/** Tells a guest that the conversation won't be kept. */
export function ChatConversationNudge({ conversation }: { conversation: ChatConversation }) {
  const [, openLogin] = useAuthHandler();
  if (useSignedIn()) return null;
  return (
    <ChatConversationNudgeContent
      storeName={conversation.title ?? ''}
      storeId={conversation.meta?.storeId ?? ''}
      onPress={() => openLogin(true)}
    />
  );
}

type Props = { storeName: string; storeId: string; onPress: () => void };

function ChatConversationNudgeContent({ storeName, storeId, onPress }: Props) {
  const { value } = useTheme();
  const { PRIMARY_TEXT, CTA_TEXT, SECONDARY_TEXT_PREFIX, SECONDARY_TEXT_SUFFIX } = NUDGE_COPIES;
  useEffect(
    () => Analytics.impressionEvent({ category: CHAT_EVENTS.GUEST_LOGIN, context: { store_id: storeId } }),
    [storeId],
  );

  const logIn = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.GUEST_LOGIN, context: { store_id: storeId } });
    onPress();
  };
  return (
    <View
      style={[
        styles.strip,
        shadow(2),
        { backgroundColor: value['color-warning-25'], borderColor: value['color-warning-50'] },
      ]}
    >
      <Text category="b3" style={styles.text}>
        {PRIMARY_TEXT}
      </Text>
      <Text category="b3" style={styles.text}>
        <Text category="b3" weight="bold" color="color-positive-500" accessibilityRole="link" onPress={logIn}>
          {CTA_TEXT}
        </Text>
        {` ${SECONDARY_TEXT_PREFIX} ${storeName} ${SECONDARY_TEXT_SUFFIX}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { zIndex: 1, paddingHorizontal: 16, paddingVertical: 8, borderBottomWidth: 1 },
  text: { textAlign: 'center' },
});
