import { useChatState } from '@chat/state/ChatStateContext';
import { type SendResult, useSendImageMessage, useSendVideoMessage } from '@chat/state/useSendMessage';
import { ChatMessageInputView } from '@chat/views/ChatMessageInputView';
import type { ConversationFooterProps } from '@chat/views/ChatRenderContext';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useLayout } from '@storefront/design/layout/useLayout';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import type { UploadedMedia } from '@storefront/ui-kit/media-upload/MediaFile';
import { MediaUploadWrapperModal } from '@storefront/ui-kit/media-upload/MediaUploadWrapperModal';
import { useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CHAT_EVENTS } from '../../events';
import { checkIsBlockedByCustomer, isBlocked } from '../../logic/blocking';
import { messageEvent } from '../../logic/messageEvent';
import { BlockedChatFooter } from './BlockedChatFooter';

type Props = ConversationFooterProps & { style?: StyleProp<ViewStyle>; testID?: string };

const reportSent = (sent: NonNullable<SendResult>) =>
  Analytics.clickEvent({ category: CHAT_EVENTS.SEND, ...messageEvent(sent, 'customer') });

/** The field to write to the seller, or the reason why there is none. */
export function ChatFooter({ style, testID, ...input }: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isSignedIn = useSignedIn();
  const { id } = input.conversation;
  // From the chat's state, as a block may have changed since the conversation was opened.
  const { blockedInfo, chatBlockFeatureEnabled } = useChatState().conversations[id] ?? input.conversation;
  const [{ height }, measure] = useLayout();
  const [isUploading, setIsUploading] = useState(false);

  const attach = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.ATTACH });
    Keyboard.dismiss();
    requestAnimationFrame(() => setIsUploading(true));
  };
  const isUnavailable = isBlocked(blockedInfo) && !checkIsBlockedByCustomer(blockedInfo);

  return (
    <View
      onLayout={measure}
      style={[
        styles.bar,
        shadow(4),
        {
          backgroundColor: value[isUnavailable ? 'color-basic-15' : 'color-background-primary'],
          paddingBottom: bottom + SpacingValue['space-medium'],
        },
        style,
      ]}
    >
      {isSignedIn && chatBlockFeatureEnabled && isBlocked(blockedInfo) ? (
        <BlockedChatFooter />
      ) : (
        <ChatMessageInputView
          {...input}
          testID={testID}
          onMessageSent={reportSent}
          accessoryRight={({ send }) => <Buttons onAttach={attach} onSend={send} />}
        />
      )}
      {isUploading && <Upload conversationId={id} barHeight={height} onClose={() => setIsUploading(false)} />}
    </View>
  );
}

const HIT_SLOP = {
  top: SpacingValue['space-small'],
  bottom: SpacingValue['space-small'],
  left: SpacingValue['space-x-small'],
  right: SpacingValue['space-x-small'],
};
const ICON = { width: 20, height: 20, hitSlop: HIT_SLOP, accessibilityRole: 'button' } as const;

const Buttons = ({ onAttach, onSend }: { onAttach: () => void; onSend: () => void }) => (
  <View style={styles.buttons}>
    <SvgIcon {...ICON} icon="Gallery" color="color-basic-45" accessibilityLabel="Attach" onPress={onAttach} />
    <SvgIcon {...ICON} icon="SendFilled" color="color-primary" accessibilityLabel="Send" onPress={onSend} />
  </View>
);

type UploadProps = { conversationId: string; barHeight: number; onClose: () => void };

function Upload({ conversationId, barHeight, onClose }: UploadProps) {
  const sendImage = useSendImageMessage(conversationId);
  const sendVideo = useSendVideoMessage(conversationId);

  const finish = (uploaded: UploadedMedia[]) => {
    onClose();
    const [first] = uploaded;
    if (!first) return;
    const ids = uploaded.map(({ mediaId }) => mediaId);
    const sent =
      first.type === 'image'
        ? sendImage({ full: first.mediaId, thumbnail: first.mediaId, multiple: ids.length > 1 ? ids : [] })
        : sendVideo({ video: first.mediaId });
    if (sent) reportSent(sent);
  };
  return (
    <MediaUploadWrapperModal
      bottomOffset={barHeight + SpacingValue['space-x-small']}
      analytics={{
        category: CHAT_EVENTS.UPLOAD,
        context: isPlatform('android') ? 'Gallery' : 'Gallery,Camera',
      }}
      onUpload={finish}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: SpacingValue['space-small'] },
  buttons: { flexDirection: 'row', gap: SpacingValue['space-medium'] },
});
