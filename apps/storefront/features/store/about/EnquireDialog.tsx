import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Dialog } from '@storefront/design/overlays/Dialog';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PHOTO_COPIES } from './copies';

type Props = { imgUrl: string; open: boolean; setOpen: (open: boolean) => void; onMakeAnEnquiry: () => void };

/** One photo in large. */
export function EnquireDialog({ imgUrl, open, setOpen, onMakeAnEnquiry }: Props) {
  const width = Math.min(0.84 * useWindowDimensions().width, 304);
  const close = () => setOpen(false);
  return (
    <Dialog open={open} onClose={close} maxWidth={width + 32} style={styles.dialog}>
      <View>
        <CdnImage id={imgUrl} width={width} height={0.75 * width} isImageKitEnabled style={styles.photo} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={8}
          onPress={close}
          style={styles.close}
        >
          <SvgIcon icon="CrossFilled" width={32} height={32} />
        </Pressable>
      </View>
      <Button onPress={onMakeAnEnquiry}>{PHOTO_COPIES.ENQUIRE}</Button>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  dialog: { gap: 16, padding: 16, borderRadius: 16 },
  photo: { borderRadius: 8 },
  close: { position: 'absolute', top: -24, right: -24 },
});
