import { useOnMount } from '@platform/useOnMount';
import { Dialog } from '@storefront/design/overlays/Dialog';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { Pressable, StyleSheet } from 'react-native';
import { useCartViewData } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';

type BodyProps = { closeDialog: () => void; storeId: string };

/** Celebrates a coupon's savings. */
export function CelebrationModalDialog({ showDialog, ...body }: BodyProps & { showDialog: boolean }) {
  const width = useIsDesktop() ? 310 : 270;
  return (
    <Dialog open={showDialog} onClose={body.closeDialog} style={[styles.dialog, { width }]}>
      <DialogBody {...body} />
    </Dialog>
  );
}

function DialogBody({ closeDialog, storeId }: BodyProps) {
  const { id, appliedCoupon } = useCartViewData(storeId) ?? {};
  const saving = formatNumberWithIndianSystem(appliedCoupon?.discountAmount, { showRupeeSymbol: true });

  useOnMount(() =>
    Analytics.impressionEvent({
      category: CART_SCREEN_EVENTS.COUPON_CELEBRATION,
      label: `cartId: ${id}`,
      context: `couponCode: ${appliedCoupon?.code}`,
    }),
  );
  return (
    <DialogContent style={styles.body}>
      <CdnImage id="doriv/celebration_modal" width={70} height={70} isImageKitEnabled />
      <Text category="h5" weight="bold" style={styles.text}>
        {`Yay! You've saved ${saving} with this coupon`}
      </Text>
      <Text category="b2" color="medium" style={styles.text}>
        Supporting small businesses has never been so rewarding!
      </Text>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={closeDialog}>
        <Text category="b1" weight="bold" color="color-primary">
          Awesome!
        </Text>
      </Pressable>
    </DialogContent>
  );
}

const styles = StyleSheet.create({
  dialog: { borderRadius: 16 },
  body: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center' },
});
