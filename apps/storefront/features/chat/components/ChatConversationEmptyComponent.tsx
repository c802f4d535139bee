import type { ChatRenderSlots } from '@chat/views/ChatRenderContext';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import type { ComponentProps } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { EMPTY_CONVERSATION_COPIES } from '../copies';

type Props = ComponentProps<NonNullable<ChatRenderSlots['renderConversationEmptyContent']>>;

/** Shows in a conversation without messages. */
export function ChatConversationEmptyComponent({
  participantDeleted,
  ChatInfoComponent,
  showPopup = false,
  closeInfoPopup,
}: Props) {
  const { value } = useTheme();
  const isSignedIn = useSignedIn();
  const { width } = useWindowDimensions();
  const side = participantDeleted ? Math.min(193.22, 0.52 * width) : Math.min(162.1, 0.43 * width);

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.page}>
      {ChatInfoComponent && <ChatInfoComponent showPopup={showPopup} closeInfoPopup={closeInfoPopup} />}
      <View style={[styles.box, { backgroundColor: value['color-basic-5'] }]}>
        <CdnImage
          id={participantDeleted ? 'doriv/empty_chat_participant_deleted' : 'doriv/empty_chat'}
          isImageKitEnabled
          width={side}
          height={(participantDeleted ? 0.63 : 0.9) * side}
          style={styles.picture}
        />
        {!participantDeleted && (
          <Text category="b2" color="medium" style={styles.text}>
            {isSignedIn ? EMPTY_CONVERSATION_COPIES.shopper : EMPTY_CONVERSATION_COPIES.guest}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  box: { flex: 1, alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  picture: { marginTop: '20%' },
  text: { textAlign: 'center' },
});
