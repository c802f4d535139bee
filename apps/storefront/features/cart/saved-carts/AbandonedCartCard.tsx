import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cartSyncOf } from '../data/CartSync';
import { CART_API_ERRORS } from '../data/CartView';
import type { CartListItem } from '../data/SavedCarts';
import { AbandonedCartContent } from './AbandonedCartContent';
import { ClearCartSnackBar } from './ClearCartSnackBar';
import { SAVED_CARTS_EVENTS } from './events';
import { FlipCard } from './FlipCard';
import { GenericFeedbackCard } from './GenericFeedbackCard';

/** How long the clearing of a cart can be undone, in milliseconds. */
export const CLEAR_CART_API_DELAY_IN_MS = 4500;

type Props = {
  frontContent: CartListItem;
  cartOrderSequence: number;
  /** The cart is cleared, and the feedback card is done. */
  onClearCartCb: (cartId: string) => void;
  onSubmitFeedback: (storeName: string) => void;
  /** The shopper begins to write on the card. */
  onScrollToIndex: () => void;
};

/**
 * One saved cart. When the shopper clears it, the card turns over and asks for the reason; the server is told
 * once the undo has ended.
 */
export const AbandonedCartCard = memo(function AbandonedCartCard({
  frontContent: cart,
  cartOrderSequence,
  onClearCartCb,
  onSubmitFeedback,
  onScrollToIndex,
}: Props) {
  const { cartId, store } = cart;
  const [showToast] = useToast();
  const [stage, setStage] = useState<'SHOWN' | 'COUNTING_DOWN' | 'CLEARING' | 'CLEARED'>('SHOWN');
  const [isUndoShown, setIsUndoShown] = useState(false);
  const isCountingDown = stage === 'COUNTING_DOWN';

  useEffect(
    () => Analytics.impressionEvent({ category: SAVED_CARTS_EVENTS.SAVED_CART_WIDGET, label: cartId }),
    [cartId],
  );

  async function clear() {
    setStage('CLEARING');
    try {
      await cartSyncOf(store.id).clear();
      setStage('CLEARED');
    } catch (error) {
      Logger.recordError(error);
      showToast(CART_API_ERRORS.DELETE_CART);
      setIsUndoShown(false);
      setStage('SHOWN');
    }
  }
  const endCountdown = useEffectEvent(clear);
  useEffect(() => {
    if (!isCountingDown) return;
    const timer = setTimeout(() => endCountdown(), CLEAR_CART_API_DELAY_IN_MS);
    return () => clearTimeout(timer);
  }, [isCountingDown]);

  // The shopper has read that the cart was removed, so leaving the screen ends the undo.
  const leave = useEffectEvent(() => {
    if (isCountingDown) cartSyncOf(store.id).clear().catch(Logger.recordError);
  });
  useEffect(() => () => leave(), []);

  const start = () => {
    setIsUndoShown(true);
    setStage('COUNTING_DOWN');
  };
  /** Using the card further ends the undo. */
  const clearNow = () => {
    if (!isCountingDown) return;
    setIsUndoShown(false);
    clear();
  };
  const undo = () => {
    if (!isCountingDown) return;
    Analytics.clickEvent({ category: SAVED_CARTS_EVENTS.UNDO_DELETE_CART_BTN, label: cartId });
    setIsUndoShown(false);
    setStage('SHOWN');
  };

  return (
    <>
      {/* Not a button: it takes only presses that no control of the card takes. */}
      <View
        onStartShouldSetResponder={() => isCountingDown}
        onResponderRelease={clearNow}
        style={styles.card}
      >
        <FlipCard
          isTurned={stage !== 'SHOWN'}
          front={<AbandonedCartContent {...cart} cartOrderSequence={cartOrderSequence} onClearCart={start} />}
          back={
            <GenericFeedbackCard
              storeId={store.id}
              cartId={cartId}
              canEnableFeedbackCta={stage === 'CLEARED'}
              commonCb={clearNow}
              onScrollToIndex={onScrollToIndex}
              onPressClose={() => onClearCartCb(cartId)}
              onPressCta={() => {
                onSubmitFeedback(store.name);
                onClearCartCb(cartId);
              }}
            />
          }
        />
      </View>
      {isUndoShown && <ClearCartSnackBar storeName={store.name} cartId={cartId} onUndo={undo} />}
    </>
  );
});

const styles = StyleSheet.create({ card: { marginBottom: 20 } });
