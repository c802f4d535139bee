import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useDeliveryETAContextStatus } from '@storefront/features/orders/data/useDeliveryETAContextStatus';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';

type Props = { storeId: string; isLoading: boolean };

/** Who delivers the cart, and when. */
export function DeliveryInfo({ storeId, isLoading }: Props) {
  const { name, deliveryInfoViewEnabled } = useStoreInfo();
  const { addressId, deliveryEta } = useDeliveryETAContextStatus(storeId).selectedAddress;
  const dispatchTime = useCartViewData(storeId)?.store?.settings?.dispatchTime;

  if (!deliveryInfoViewEnabled) {
    return (
      <Text category="b3" color="medium">
        {`The order delivery is managed by ${name}${dispatchSentence(dispatchTime)}`}
      </Text>
    );
  }
  if (isLoading) return <Shimmer width="80%" height={20} />;
  return (
    <View style={styles.row}>
      <SvgIcon icon="Package" width={16} height={16} color="color-basic-60" />
      <Text category="b3" color="medium" style={styles.text}>
        {addressId && deliveryEta ? `Delivery by ${name} in ` : `Order delivered by ${name}`}
        {addressId && deliveryEta ? (
          <Text category="b3" weight="bold">
            {deliveryEta}
          </Text>
        ) : null}
      </Text>
    </View>
  );
}

function dispatchSentence(days?: { min: number; max: number }) {
  if (!days) return '';
  const { min, max } = days;
  return `. Orders are usually dispatched in ${min === max ? `${min} day(s)` : `${min} - ${max} days`}`;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
