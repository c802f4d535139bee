import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { Pressable, StyleSheet, View } from 'react-native';
import { COPIES } from '../../copies';

type Props = { onSubmit: () => void; loading: boolean; isDetailsFilled: boolean; isPhysicalCart: boolean };

export function DeliveryFormFooter({ onSubmit, loading, isDetailsFilled, isPhysicalCart }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation();
  const isDesktop = useIsDesktop();
  const { storeId } = useStoreInfo();
  const bill = useCartViewData(storeId)?.bill;
  const isFree = (bill?.billTotal ?? ZERO_PRICE) <= ZERO_PRICE;

  return (
    <View style={isDesktop && styles.row}>
      {isDesktop && isPhysicalCart && (
        <Pressable
          accessibilityRole="link"
          onPress={() => navigation.canGoBack() && navigation.goBack()}
          style={styles.back}
        >
          <SvgIcon icon="ChevronLeft" width={12} height={12} />
          <Text category="b2">Return To Delivery</Text>
        </Pressable>
      )}
      <ActionButton
        size="large"
        loading={loading}
        disabled={loading || !isDetailsFilled || !bill?.items?.length}
        onPress={onSubmit}
        style={isDetailsFilled && { backgroundColor: value['color-positive-500'] }}
      >
        {isFree ? COPIES.BUY_FOR_FREE : 'Continue to Payment'}
      </ActionButton>
      <OverlayLoader visible={loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  back: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
