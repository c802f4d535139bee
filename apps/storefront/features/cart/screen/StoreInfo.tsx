import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import { StarSellerInfo } from '@storefront/features/store/StarSellerInfo';
import { useStarSellerInfo } from '@storefront/features/store/useStarSellerInfo';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { StyleSheet, View } from 'react-native';
import { useCartViewData } from '../data/useCartView';
import { KebabMenu } from './KebabMenu';

const LOGO = 40;

/** The store that the cart belongs to. */
export function StoreInfo() {
  const store = useStoreInfo();
  const { cartType = 'PHYSICAL' } = useCartViewData(store.storeId) ?? {};
  const isLarge = useIsDesktop();
  return (
    <View style={styles.store}>
      <View style={styles.row}>
        <ShopLogo
          url={getStoreBrandImageUrl(store, { height: LOGO }, true)}
          size={LOGO}
          borderRadius={10}
          isImageKitEnabled
        />
        <View style={styles.texts}>
          <Text category="btn2" numberOfLines={1}>
            {store.name}
          </Text>
          {cartType === 'PHYSICAL' && <Subtitle />}
        </View>
        {isLarge && <KebabMenu storeId={store.storeId} />}
      </View>
      <Divider />
    </View>
  );
}

/** The seller's rating, otherwise where the goods come from. */
function Subtitle() {
  const { storeId, badges } = useStoreInfo();
  const isStarSeller = useStarSeller(badges);
  const star = useStarSellerInfo(storeId);
  const { locality, city } = useCartViewData(storeId)?.pickupAddress ?? {};
  if (!isStarSeller)
    return (
      <Text category="b3" weight="medium" color="color-basic-60" numberOfLines={1}>
        {[locality, city].filter(Boolean).join(', ')}
      </Text>
    );
  return (
    <>
      <StarSellerBadge
        showPrimaryText
        showSecondaryText
        onMount={star.onStarSellerBadgeMount}
        onPress={star.onStarSellerBadgePress}
        outerGradientStyle={styles.badge}
      />
      <StarSellerInfo
        storeId={storeId}
        showDialog={star.showStarSellerInfo}
        closeDialog={star.onCloseStarSellerInfo}
      />
    </>
  );
}

const styles = StyleSheet.create({
  store: { gap: SpacingValue['space-medium'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-small'] },
  texts: { flex: 1, gap: 4 },
  // The badge's rim fades in from the left, so its text begins where the name does.
  badge: { alignSelf: 'flex-start', marginLeft: -SpacingValue['space-small'] },
});
