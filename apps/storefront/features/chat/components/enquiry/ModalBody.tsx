import type { BlockedInfo } from '@chat/client/ChatConversation';
import { Button } from '@storefront/design/controls/Button';
import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useKeyboardHeight } from '@storefront/ui-kit/hooks/useKeyboard';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ENQUIRY_COPIES } from '../../copies';
import { chatBlockedNotice } from '../../data/chatBlockedNotice';
import { isBlocked } from '../../logic/blocking';

type HeaderProps = {
  /** The subject of the question. */
  queryText: string;
  name?: string;
  variantText?: string;
  imageUrl?: string | null;
  closeModal: () => void;
};

type Props = HeaderProps & {
  /** Whether the conversation with the store is blocked, and by whom. */
  blockedInfo?: BlockedInfo;
  onSendMessage: (text: string) => void;
};

const MAX_LENGTH = 250;

/** The form for a question to a seller. */
export function ModalBody({ blockedInfo, onSendMessage, ...header }: Props) {
  const [query, setQuery] = useState('');
  const keyboardHeight = useKeyboardHeight();
  const showBlocked = useOpenDialog(chatBlockedNotice);

  const send = () => {
    if (isBlocked(blockedInfo)) showBlocked({ blockedInfo });
    else onSendMessage(query);
    header.closeModal();
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
      <SafeAreaView edges={['bottom']}>
        <DialogContent gap={16}>
          <ModalBodyHeader {...header} />
          <Input
            aria-label={ENQUIRY_COPIES.FIELD}
            multiline
            autoFocus
            maxLength={MAX_LENGTH}
            showCounter
            value={query}
            onChangeText={setQuery}
            style={styles.field}
          />
          <Button disabled={!query.trim()} disableElevation onPress={send} style={styles.button}>
            {ENQUIRY_COPIES.CTA_TEXT}
          </Button>
        </DialogContent>
        {isPlatform('ios') && <View style={{ height: keyboardHeight }} />}
      </SafeAreaView>
    </ScrollView>
  );
}

const ModalBodyHeader = ({ queryText, name, variantText, imageUrl, closeModal }: HeaderProps) => (
  <View style={styles.header}>
    {imageUrl ? <CdnImage id={imageUrl} width={40} height={40} style={styles.picture} /> : null}
    <View style={styles.texts}>
      <Text category="h5" weight="bold" role="heading">
        {queryText}
      </Text>
      <Text category="b2" color="medium" numberOfLines={2}>
        {name}
      </Text>
      {variantText ? (
        <Text category="b3" color="medium" numberOfLines={2}>
          {variantText}
        </Text>
      ) : null}
    </View>
    <Pressable accessibilityRole="button" accessibilityLabel="Close" hitSlop={16} onPress={closeModal}>
      <SvgIcon icon="Close" width={16} height={16} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  field: { height: 140 },
  button: { minHeight: 52 },
});
