import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { StyleSheet, View } from 'react-native';
import { useCartView } from '../data/useCartView';
import { useCartInset } from './CartLines';
import { getMessageDataToDisplay } from './getMessageDataToDisplay';

/** A line below the items: what is missing, or what follows the payment. */
export function CartErrorsV2() {
  const { value } = useTheme();
  const { cartStatus = '', cartViewData } = useCartView(useStoreInfo().storeId) ?? {};
  const padding = useCartInset();
  const message = getMessageDataToDisplay({
    cartStatus,
    cartType: cartViewData?.cartType,
    billTotal: cartViewData?.bill?.billTotal,
  });
  if (!message) return null;
  return (
    <View style={[styles.strip, { padding, backgroundColor: value[message.backgroundColor] }]}>
      <Text category="b2" color={message.textColor}>
        {message.message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
});
