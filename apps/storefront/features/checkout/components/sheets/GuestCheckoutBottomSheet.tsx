import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { proceedEvent } from '../../logic/proceedEvent';
import { CartSheet } from './CartSheet';

type Props = Pick<ViewProps, 'onLayout'> & {
  storeId: string;
  open: boolean;
  /** Without it, the guest checkout opens as a screen of its own. */
  setShowLoginFlow?: (isShown: boolean) => void;
};

/** The first step of a guest's checkout. */
export const GuestCheckoutBottomSheet = ({ open, ...rest }: Props) => open && <Sheet {...rest} />;

function Sheet({ storeId, setShowLoginFlow, onLayout }: Omit<Props, 'open'>) {
  const navigation = useNavigation<StorefrontNavigation>();
  const cart = useCartViewData(storeId);
  const total = cart?.bill?.finalBillTotal;

  useOnMount(() => Analytics.impressionEvent(proceedEvent(cart)));

  const checkOut = () => {
    Analytics.clickEvent(proceedEvent(cart));
    if (setShowLoginFlow) setShowLoginFlow(true);
    else navigation.navigate('GuestCheckout', {});
  };

  return (
    <CartSheet onLayout={onLayout}>
      <Button size="large" accessibilityLabel="Checkout" onPress={checkOut}>
        <View style={styles.label}>
          <View>
            <Text category="b3" color="color-basic-0" style={styles.total}>
              TOTAL
            </Text>
            <Text category="b1" weight="bold" color="color-basic-0">
              {`₹${total ?? '-'}`}
            </Text>
          </View>
          <View style={styles.checkout}>
            <Text category="btn2" weight="bold" color="color-basic-0">
              Checkout
            </Text>
            <SvgIcon icon="ArrowRight" width={20} height={20} color="color-basic-0" />
          </View>
        </View>
      </Button>
    </CartSheet>
  );
}

const styles = StyleSheet.create({
  label: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
  },
  total: { letterSpacing: 1 },
  checkout: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
