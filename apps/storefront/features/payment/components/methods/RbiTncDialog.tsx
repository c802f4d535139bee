import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Stack } from '@storefront/design/layout/Stack';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ItemDivider } from '../ItemDivider';

const RBI_TNC_MODAL_BODY_COPIES = {
  TITLE: 'Securely save your card ',
  SUBTITLE:
    'As per the latest RBI guidelines, your card information will be saved with the card network (Visa/Mastercard/RuPay/DC)',
  CARD_PROTECTED: {
    TEXT: 'Protect your card from unauthorised access',
    IMAGE_ID: 'doriv/card_protected',
  },
  CREDIT_CARD: { TEXT: 'No need to enter your card details every time', IMAGE_ID: 'doriv/credit_cards' },
  PRIMARY_BTN: 'Ok, Got it',
};

type Props = { canShowDialog: boolean; onCloseDialog: () => void };

/** Explains who stores a saved card. */
export function RbiTncDialog({ canShowDialog, onCloseDialog }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isDesktop = useIsDesktop();
  const paddingBottom = Math.max(bottom + SpacingValue['space-xx-small'], SpacingValue['space-large']);
  return (
    <BottomSheet
      open={canShowDialog}
      onClose={onCloseDialog}
      style={[styles.sheet, isDesktop ? styles.large : { paddingBottom }]}
    >
      <DialogContent>
        <DialogBody onPressOkay={onCloseDialog} />
      </DialogContent>
    </BottomSheet>
  );
}

function DialogBody({ onPressOkay }: { onPressOkay: () => void }) {
  const { value } = useTheme();
  const { TITLE, SUBTITLE, CARD_PROTECTED, CREDIT_CARD, PRIMARY_BTN } = RBI_TNC_MODAL_BODY_COPIES;
  const positive = value['color-positive-500'];
  return (
    <Stack spacing="space-x-small">
      <View style={styles.title}>
        <Text category="h3" weight="bold" color="highest" role="heading" style={styles.text}>
          {TITLE}
        </Text>
        <SvgIcon
          icon="Close"
          width={16}
          height={16}
          color="color-basic-60"
          hitSlop={16}
          accessibilityLabel="Close"
          onPress={onPressOkay}
        />
      </View>
      <Text category="b2" color="medium">
        {SUBTITLE}
      </Text>
      <Benefit {...CARD_PROTECTED} />
      <ItemDivider />
      <Benefit {...CREDIT_CARD} />
      <Button
        onPress={onPressOkay}
        style={[styles.button, { backgroundColor: positive, borderColor: positive }]}
      >
        <Text category="btn2" color="color-basic-0">
          {PRIMARY_BTN}
        </Text>
      </Button>
    </Stack>
  );
}

const Benefit = ({ TEXT, IMAGE_ID }: { TEXT: string; IMAGE_ID: string }) => (
  <View style={styles.benefit}>
    <CdnImage id={IMAGE_ID} width={34} height={34} style={styles.picture} />
    <Text style={styles.text}>{TEXT}</Text>
  </View>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  large: { width: 420, borderRadius: 16, padding: SpacingValue['space-x-large'] },
  title: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'] },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-small'],
    paddingVertical: SpacingValue['space-x-small'],
  },
  picture: { borderRadius: 8 },
  text: { flex: 1 },
  button: { height: 52, marginTop: SpacingValue['space-x-small'] },
});
