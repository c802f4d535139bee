import { useIsShown } from '@platform/useIsShown';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { readData, sendChange } from '@storefront/shell/dataCache/dataCache';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useEffect, useRef, useState } from 'react';
import { CANCEL_ORDER } from '../copies';
import { OrderCancel, OrderDetail } from '../data/orders';
import { ORDER_EVENTS } from '../events';

const TOAST_IS_READ_MS = 800;

/**
 * Cancels an order once the shopper has confirmed it twice. `onEnd` leads on afterwards, whatever the
 * outcome.
 */
export function useCancelOrderUtil({ id: label }: { id: string }, onEnd?: () => void) {
  const [showModal, setShowModal] = useState(false);
  const [showToast] = useToast();
  const isShown = useIsShown();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const [onCancelPress, loading] = useRun(async () => {
    Analytics.clickEvent({ category: ORDER_EVENTS.CANCEL_DIALOG_CONFIRM, label });
    const isCancelled = await sendChange(OrderCancel(label)).then(
      () => true,
      // Perhaps only the answer was lost; the order has been loaded again since.
      () => readData(OrderDetail(label))?.status === 'CANCELLED_USER',
    );
    if (!isShown()) return;
    setShowModal(false);
    if (isCancelled) return onEnd?.();
    showToast(CANCEL_ORDER.FAILED);
    timer.current = setTimeout(() => onEnd?.(), TOAST_IS_READ_MS);
  });

  return {
    showModal,
    loading,
    onCancelPress,
    showCancelOrderDialog() {
      Analytics.clickEvent({ category: ORDER_EVENTS.TRACKING_CANCEL, label });
      setShowModal(true);
    },
    closeDialog() {
      Analytics.clickEvent({ category: ORDER_EVENTS.CANCEL_DIALOG_DISMISS, label });
      setShowModal(false);
    },
    dialogImpressionEvent: () => Analytics.impressionEvent({ category: ORDER_EVENTS.CANCEL_DIALOG, label }),
  };
}
