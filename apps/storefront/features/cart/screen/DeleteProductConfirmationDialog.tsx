import { useIsRead } from '@platform/useIsRead';
import { Button } from '@storefront/design/controls/Button';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Dialog } from '@storefront/design/overlays/Dialog';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { StyleSheet, View } from 'react-native';
import { useCartViewData } from '../data/useCartView';
import { useLocalCartItemDelete } from '../data/useLocalCart';
import { CART_SCREEN_EVENTS } from '../events';

type Props = { showModal: boolean; closeModal: () => void; storeId: string; itemId: string };

const NARROW = 340;

/** Asks before a product is removed that only its seller can add again. */
export function DeleteProductConfirmationDialog({ showModal, closeModal, storeId, itemId }: Props) {
  const { value } = useTheme();
  const signedIn = useSignedIn();
  const cartId = useCartViewData(storeId)?.id;
  const deleteProduct = useLocalCartItemDelete({ storeId, itemId, custom: true });
  const width = useSelectScreen<number | '90%'>({ lg: NARROW, md: NARROW, default: '90%' });

  const isRead = useIsRead(showModal);

  const remove = () => {
    if (!isRead()) return;
    Analytics.clickEvent({
      category: CART_SCREEN_EVENTS.REMOVE_ITEM,
      label: signedIn ? cartId : '',
      context: itemId,
    });
    deleteProduct();
    closeModal();
  };
  return (
    <Dialog open={showModal} onClose={closeModal} disableBackdropClose style={[styles.dialog, { width }]}>
      <DialogContent style={styles.body}>
        <Text category="b1" weight="bold">
          Remove product from cart?
        </Text>
        <Text category="b2" color="medium">
          You may be required to chat with the seller again, if you change your mind later.
        </Text>
        <Text category="b2" color="medium">
          Are you sure you want to remove this product from your cart?
        </Text>
        <View style={styles.buttons}>
          <Button
            elevation={0}
            onPress={closeModal}
            style={[styles.button, { backgroundColor: value['color-positive-25'] }]}
            textStyle={{ color: value['color-positive'] }}
          >
            No, cancel
          </Button>
          <Button color="critical" elevation={0} onPress={remove} style={styles.button}>
            Yes, remove
          </Button>
        </View>
      </DialogContent>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  dialog: { borderRadius: 20 },
  body: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
  button: { flex: 1, paddingHorizontal: 8 },
});
