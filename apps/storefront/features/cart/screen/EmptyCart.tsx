import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import type { Order } from '@storefront/features/orders/data/Order';
import { useUnpaidOrder } from '@storefront/features/orders/data/useUnpaidOrder';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CART_SCREEN_EVENTS } from '../events';

type Props = { storeId: string; goToShop: () => void };

/** Replaces an empty cart, with a button to the store, and one to the order that it has become until that is paid. */
export function EmptyCart({ storeId, goToShop }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const unpaid = useUnpaidOrder(storeId);
  const { width } = useWindowDimensions();
  const side = Math.min(250, 0.66 * width);
  useEffect(() => Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.EXPLORE }), []);

  const explore = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.EXPLORE });
    goToShop();
  };
  const pay = ({ id: orderId, orderKey }: Order) =>
    navigation.navigate('Payment', { screen: 'PaymentHome', params: { orderId, orderKey } });

  return (
    <View style={[styles.page, useIsDesktop() && styles.large]}>
      <CdnImage id="doriv/consumer_empty_cart" width={side} height={side} isImageKitEnabled />
      <View style={styles.texts}>
        <Text category="h5" weight="bold" style={styles.text}>
          It's lonely in here...
        </Text>
        <Text category="b2" color="medium" style={styles.text}>
          Why don't you check some products on our Kivo?
        </Text>
      </View>
      {unpaid && <Button onPress={() => pay(unpaid)}>Pay for your order</Button>}
      <Button color={unpaid && 'secondary'} onPress={explore}>
        Explore Kivo
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  large: { flex: 0, marginTop: '20%' },
  texts: { gap: 8 },
  text: { textAlign: 'center' },
});
