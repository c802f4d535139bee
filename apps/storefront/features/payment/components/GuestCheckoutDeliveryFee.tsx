import { LinearGradient } from '@platform/LinearGradient';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { StyleSheet, View } from 'react-native';
import { usePaymentOrder } from '../data/usePaymentOrder';
import { usePaymentStoreId } from '../data/usePaymentStore';

/** Tells a guest, who chose no address in the cart, the delivery fee. */
export function GuestCheckoutDeliveryFee() {
  const { value } = useTheme();
  const cart = useCartViewData(usePaymentStoreId() ?? '');
  const deliveryFee = (usePaymentOrder() ?? cart)?.bill?.deliveryFee;
  if (!deliveryFee) return null;

  if (deliveryFee.finalValue) {
    return (
      <View
        style={[
          styles.banner,
          styles.charged,
          { backgroundColor: value['color-warning-25'], borderBottomColor: value['color-warning-50'] },
        ]}
      >
        <Text category="b3" style={styles.text}>
          {'Delivery charge of '}
          <Text category="b3" weight="bold" color="color-warning-800">
            {`₹${deliveryFee.finalValue}`}
          </Text>
          {' added to total'}
        </Text>
      </View>
    );
  }
  const strong = { category: 'b3', weight: 'bold', color: 'color-positive-800' } as const;
  return (
    <LinearGradient colors={GREEN} locations={[0, 0.38, 1]} start={[0, 0]} end={[1, 1]} style={styles.banner}>
      <Text category="b3" style={styles.text}>
        <Text {...strong}>Yay!</Text>
        {' Enjoy '}
        <Text {...strong}>FREE</Text>
        {' delivery on this order!'}
      </Text>
    </LinearGradient>
  );
}

const GREEN = ['#DFF5DB', '#BCECD9', '#BCECD9'] as const;

const styles = StyleSheet.create({
  banner: { height: 38, alignItems: 'center', justifyContent: 'center' },
  charged: { borderBottomWidth: 1 },
  text: { textAlign: 'center' },
});
