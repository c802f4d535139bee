import { useOnMount } from '@platform/useOnMount';
import { CART_V2_ERRORS_STATUS } from '@storefront/features/cart/data/cartStatus';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { proceedEvent } from '../../logic/proceedEvent';
import { BillAmount } from './BillAmount';
import { CartSheet, type PaymentDowntime } from './CartSheet';

const DISPLAY_STRINGS = { VIEW_DETAILED_BILL: 'View detailed bill' };

type Props = PaymentDowntime &
  Pick<ViewProps, 'onLayout'> & {
    storeId: string;
    cartStatus: string;
    ctaText: string;
    onPressCta: () => void;
    showDetailedBill: () => void;
    /** The sheet is being reported as seen for the first time. */
    show: boolean;
    loading?: boolean;
  };

/** The next step to the order for a cart without a delivery. */
export function CartProceedBottomSheet({
  storeId,
  cartStatus,
  ctaText,
  onPressCta,
  showDetailedBill,
  show,
  loading = false,
  isPaymentDown = false,
  ...sheet
}: Props) {
  const cart = useCartViewData(storeId);
  const amount = cart?.bill?.billTotal ?? 0;

  useOnMount(() => {
    if (show) Analytics.impressionEvent(proceedEvent(cart));
  });

  return (
    <CartSheet isPaymentDown={isPaymentDown} {...sheet}>
      <View style={styles.row}>
        {amount > ZERO_PRICE && (
          <BillAmount
            amount={amount}
            linkText={DISPLAY_STRINGS.VIEW_DETAILED_BILL}
            onPress={showDetailedBill}
          />
        )}
        <ActionButton
          size="large"
          loading={loading}
          disabled={loading || isPaymentDown || CART_V2_ERRORS_STATUS.includes(cartStatus)}
          onPress={onPressCta}
          style={styles.button}
        >
          {ctaText}
        </ActionButton>
      </View>
    </CartSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // Leaves room for "Proceed to payment" on a narrow phone.
  button: { flex: 3, paddingHorizontal: 8 },
});
