import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_INFO_COPIES } from '../copies';
import { useStoreInfo } from '../data/StoreContext';

/** Says when the seller takes a break. */
export function ShopOnlineStatus() {
  const { value } = useTheme();
  if (useStoreInfo().settings.online !== false) return null;
  return (
    <View
      style={[
        styles.pill,
        { borderColor: value['color-critical-400'], backgroundColor: value['color-critical-25'] },
      ]}
    >
      <SvgIcon icon="AlertCircle" width={14} height={14} color="color-critical-400" />
      <Text category="b3" weight="medium" color="color-critical-400">
        {DELIVERY_INFO_COPIES.OFFLINE}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginTop: SpacingValue['space-medium'],
    padding: 4,
    borderWidth: 1,
    borderRadius: 24,
  },
});
