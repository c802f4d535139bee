import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { StyleSheet, View } from 'react-native';

export const DELIVERY_ACROSS_INDIA = 'Delivering pan India';

type Props = { interDeliveryConfigEnabled: boolean; city?: string };

export function StoreDeliveryInfo({ interDeliveryConfigEnabled, city }: Props) {
  if (!interDeliveryConfigEnabled && !city) return null;
  return (
    <View style={styles.row}>
      <SvgIcon icon="PackageFilled" width={12} height={12} color="color-basic-30" />
      <Text category="b3" color="color-basic-60" numberOfLines={1} style={styles.text}>
        {interDeliveryConfigEnabled ? DELIVERY_ACROSS_INDIA : `Delivery only in ${city}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  text: { flexShrink: 1 },
});
