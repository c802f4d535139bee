import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { chatBlockedNotice } from '@storefront/features/chat/data/chatBlockedNotice';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useKeyboardHeight } from '@storefront/ui-kit/hooks/useKeyboard';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStoreInfo } from '../data/StoreContext';
import { PHOTO_COPIES } from './copies';
import { useEnquiryChat } from './useEnquiryChat';

type Props = { show: boolean; onShow: (show: boolean) => void; imgUrl: string };

const MAX_LENGTH = 250;

/** The sheet for a question about a photo. */
export function SendEnquiryBottomSheet({ show, onShow, imgUrl }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { storeId } = useStoreInfo();
  const { sendEnquiryMessage, blockedInfo } = useEnquiryChat(storeId);
  const showBlocked = useOpenDialog(chatBlockedNotice);
  const isDesktop = useIsDesktop();
  const close = () => onShow(false);

  const send = (text: string) => {
    if (blockedInfo?.blockedBy?.length) {
      showBlocked({ blockedInfo });
      return close();
    }
    sendEnquiryMessage({ text, imageUrl: imgUrl });
    close();
    if (!isDesktop) navigation.navigate('ChatConversation', { storeId });
  };

  return (
    <BottomSheet open={show} onClose={close} disableBackdropClose style={isDesktop && styles.desktop}>
      <EnquiryForm imgUrl={imgUrl} onClose={close} onSend={send} />
    </BottomSheet>
  );
}

type FormProps = { imgUrl: string; onClose: () => void; onSend: (text: string) => void };

function EnquiryForm({ imgUrl, onClose, onSend }: FormProps) {
  const [typed, setTyped] = useState('');
  const keyboardHeight = useKeyboardHeight();
  const text = typed.trim();

  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
      <SafeAreaView edges={['bottom']}>
        <DialogContent gap={16}>
          <View style={styles.header}>
            <CdnImage id={imgUrl} width={40} height={40} isImageKitEnabled style={styles.photo} />
            <View style={styles.titles}>
              <Text category="b3" color="medium">
                {PHOTO_COPIES.ENQUIRY_FOR}
              </Text>
              <Text category="b1" weight="bold">
                {PHOTO_COPIES.INSTAGRAM_PHOTO}
              </Text>
            </View>
            <Pressable accessibilityRole="button" accessibilityLabel="Close" hitSlop={16} onPress={onClose}>
              <SvgIcon icon="Close" width={16} height={16} />
            </Pressable>
          </View>
          <Input
            aria-label={PHOTO_COPIES.PLACEHOLDER}
            placeholder={PHOTO_COPIES.PLACEHOLDER}
            multiline
            autoFocus
            autoCorrect={false}
            autoCapitalize="none"
            spellCheck={false}
            maxLength={MAX_LENGTH}
            showCounter
            value={typed}
            onChangeText={setTyped}
            style={styles.field}
          />
          <Button disabled={!text} disableElevation onPress={() => onSend(text)}>
            {PHOTO_COPIES.SEND}
          </Button>
        </DialogContent>
        {isPlatform('ios') && <View style={{ height: keyboardHeight }} />}
      </SafeAreaView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  desktop: { width: 360 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { borderRadius: 8 },
  titles: { flex: 1 },
  field: { height: 140 },
});
