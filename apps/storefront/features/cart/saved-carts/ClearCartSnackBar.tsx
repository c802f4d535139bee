import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SAVED_CARTS_EVENTS } from './events';
import { useSnackbarBottom } from './useSnackbarBottom';

type Props = { storeName: string; cartId: string; onUndo: () => void };

/** Says which cart was cleared, with an undo button. */
export function ClearCartSnackBar({ storeName, cartId, onUndo }: Props) {
  const bottom = useSnackbarBottom();
  useEffect(
    () => Analytics.impressionEvent({ category: SAVED_CARTS_EVENTS.UNDO_DELETE_CART_BTN, label: cartId }),
    [cartId],
  );
  return (
    <Portal>
      <Snackbar
        isActive
        accessoryLeft={<SvgIcon icon="InfoFilled" width={18} height={18} color="color-positive-500" />}
        touchableRight={
          <Pressable accessibilityRole="button" hitSlop={10} onPress={onUndo}>
            <Text category="b3" weight="bold" color="color-positive-200" style={styles.undo}>
              UNDO
            </Text>
          </Pressable>
        }
        style={[styles.bar, { bottom }]}
      >
        <Text category="b3" weight="medium" color="color-basic-0">
          {`Your "${storeName}" cart was removed`}
        </Text>
      </Snackbar>
    </Portal>
  );
}

const styles = StyleSheet.create({
  bar: { marginHorizontal: 24, borderRadius: 12 },
  undo: { fontSize: 11 },
});
