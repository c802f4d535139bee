import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CART_API_ERRORS } from './data/CartView';
import type { ClearCartRequest } from './data/clearCartDialog';
import { CART_EVENTS } from './data/events';
import { useCartClearWithoutHardDelete } from './data/useCartClearWithoutHardDelete';

export const DISPLAY_STRINGS = {
  TITLE: 'Clear cart to add this item?',
  CLEAR_CART: 'Clear and Proceed',
  CANCEL: 'Cancel',
};

type Props = ClearCartRequest & { close: () => boolean };

export function ClearCartDialog(props: Props) {
  const { width } = useWindowDimensions();
  return (
    <Modal
      showModal
      setShowModal={props.close}
      component={<Body {...props} />}
      modalStyles={{ modalBodyStyle: { width: isPlatform('web') ? 300 : 0.8 * width, maxWidth: '100%' } }}
    />
  );
}

function Body({ storeId, descriptionPrefix, onClearCartCallback, close }: Props) {
  const { value } = useTheme();
  const [showToast] = useToast();
  const isRead = useIsRead();
  const clearCart = useCartClearWithoutHardDelete(storeId);

  useOnMount(() => Analytics.impressionEvent({ category: CART_EVENTS.CLEAR_DIALOG, context: { storeId } }));

  const [clear, isClearing] = useRun(async () => {
    Analytics.clickEvent({ category: CART_EVENTS.CLEAR, context: { storeId } });
    const isCleared = await clearCart();
    if (!close()) return;
    if (isCleared) onClearCartCallback?.();
    else showToast(CART_API_ERRORS.DELETE_CART);
  });
  const cancel = () => {
    Analytics.clickEvent({ category: CART_EVENTS.CLEAR_CANCELLED, context: { storeId } });
    close();
  };
  return (
    <View style={styles.body}>
      <Text category="b1" weight="bold" color="high">
        {DISPLAY_STRINGS.TITLE}
      </Text>
      <Text category="b2" color="medium">
        {descriptionPrefix}
      </Text>
      <View style={styles.buttons}>
        <Button color="tertiary" onPress={cancel} disabled={isClearing}>
          {DISPLAY_STRINGS.CANCEL}
        </Button>
        <Button
          color="tertiary"
          onPress={() => isRead() && clear()}
          disabled={isClearing}
          textStyle={{ color: value['color-critical-400'] }}
        >
          {isClearing ? <ThreeDotsLoader /> : DISPLAY_STRINGS.CLEAR_CART}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap', marginTop: 8 },
});
