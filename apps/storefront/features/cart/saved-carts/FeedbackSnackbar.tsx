import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Portal } from '@storefront/design/Portal';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { getFeedbackToastMsg } from './copies';
import { ALL_CARTS, SAVED_CARTS_EVENTS } from './events';
import { useSnackbarBottom } from './useSnackbarBottom';

type Props = { storeName?: string; onClose: () => void };

const SHOWN_FOR = 3000;

/** Thanks for feedback, for a while. */
export function FeedbackSnackbar({ storeName, onClose }: Props) {
  const bottom = useSnackbarBottom();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    Analytics.impressionEvent({ category: SAVED_CARTS_EVENTS.CARTS_CLEARED, context: ALL_CARTS });
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Portal>
      <Snackbar isActive isAutoDismiss={false} style={[styles.bar, { bottom }]} childrenStyle={styles.text}>
        {getFeedbackToastMsg(storeName)}
      </Snackbar>
    </Portal>
  );
}

const styles = StyleSheet.create({
  bar: { marginHorizontal: 16, paddingVertical: 8, borderRadius: 12, pointerEvents: 'none' },
  text: { textAlign: 'center' },
});
