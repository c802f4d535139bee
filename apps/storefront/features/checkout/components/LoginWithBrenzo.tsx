import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { BrenzoLoginButton } from '@storefront/features/account/BrenzoLoginButton';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { StyleSheet, View } from 'react-native';

/** Offers a guest at the checkout to log in. */
export function LoginWithBrenzo() {
  const { storeId } = useStoreInfo();
  const cartId = useCartViewData(storeId)?.id;
  const isDesktop = useIsDesktop();

  return (
    <Card style={[styles.card, isDesktop && styles.wide]}>
      <View style={!isDesktop && styles.middle}>
        <Text category="h5" weight="bold" color="highest" role="heading">
          Express checkout
        </Text>
        {!isDesktop && <DashBorderLine type="solid" borderColor="rgba(2, 6, 12, 0.15)" style={styles.line} />}
        <View style={styles.row}>
          <SvgIcon icon="BoltFilled" width={16} height={16} color="color-warning" />
          <Text category="b2">2 times faster</Text>
        </View>
      </View>
      <BrenzoLoginButton context={{ cartId }} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingValue['space-medium'] },
  wide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  middle: { alignItems: 'center' },
  line: { width: 48, marginTop: SpacingValue['space-x-small'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: SpacingValue['space-x-small'] },
});
