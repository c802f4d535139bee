import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS_SF } from '../../testIds';

/** The seller takes a break. */
export const ShopOnlineStatus = () => (
  <View style={styles.row} testID={TEST_IDS_SF.SHOP_OFFLINE}>
    <SvgIcon icon="InfoFilled" width={14} height={14} color="color-critical-400" />
    <Text category="b2" weight="medium" color="color-critical-400">
      Currently not taking orders
    </Text>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
