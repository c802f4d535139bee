import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DELIVERY_INFO_COPIES } from '../copies';
import { useStoreInfo } from '../data/StoreContext';
import { TEST_IDS_SF } from '../testIds';

type Props = { style?: StyleProp<ViewStyle> };

/** Says when the seller takes a break. */
export function ShopOnlineStatus({ style }: Props) {
  if (useStoreInfo().settings.online !== false) return null;
  return (
    <View style={[styles.row, style]} testID={TEST_IDS_SF.SHOP_OFFLINE}>
      <SvgIcon icon="InfoFilled" width={14} height={14} color="color-critical-400" />
      <Text category="b2" weight="medium" color="color-critical-400">
        {DELIVERY_INFO_COPIES.OFFLINE}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
});
