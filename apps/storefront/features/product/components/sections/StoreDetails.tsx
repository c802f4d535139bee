import { useIsShown } from '@platform/useIsShown';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { SF_COPIES } from '@storefront/features/store/copies';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import { getStoreShortAddress } from '@storefront/features/store/getStoreShortAddress';
import { StarSellerInfo } from '@storefront/features/store/StarSellerInfo';
import { useFollowUnfollowStore } from '@storefront/features/store/useFollowUnfollowStore';
import { useStarSellerInfo } from '@storefront/features/store/useStarSellerInfo';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { useEffect } from 'react';
import { Linking, Pressable, StyleSheet, View } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { getStoreMapImageUrl, getStoreMapUrl } from '../../logic/storeMap';

type Props = { productId: string; isPhysical: boolean; goToShop: () => void };

const LOGO_SIZE = 60;
const MAP_HEIGHT = 80;

/** The product's seller and their location. */
export function StoreDetails({ productId, isPhysical, goToShop }: Props) {
  const store = useStoreInfo();
  const { storeId, name, categories, settings } = store;
  const isLarge = useIsDesktop();
  const isStarSeller = useStarSeller(store.badges);
  const starSeller = useStarSellerInfo(storeId);
  const logoSize = { width: LOGO_SIZE, height: LOGO_SIZE };

  useEffect(
    () => Analytics.impressionEvent({ category: ARD_EVENTS.STORE_DETAILS, label: productId }),
    [productId],
  );

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={`Open ${name}`}
          onPress={goToShop}
          style={({ pressed }) => [styles.row, styles.grow, pressed && styles.pressed]}
        >
          {settings.brandImageId && (
            <ShopLogo url={getStoreBrandImageUrl(store, logoSize, true)} size={LOGO_SIZE} borderRadius={10} />
          )}
          <View style={[styles.grow, styles.texts]}>
            <Text category={isLarge ? 'b2' : 'b1'} weight="bold" numberOfLines={1}>
              {name}
            </Text>
            {categories?.length ? (
              <Text category="b3" color="color-basic-45" numberOfLines={1}>
                {categories.join(' • ')}
              </Text>
            ) : null}
            {isStarSeller && (
              <View style={styles.badge}>
                <StarSellerBadge
                  showPrimaryText
                  showSecondaryText
                  rootContainerStyle={styles.badgeText}
                  onMount={starSeller.onStarSellerBadgeMount}
                  onPress={starSeller.onStarSellerBadgePress}
                />
              </View>
            )}
          </View>
        </Pressable>
        {!isLarge && <StoreDetailsFollowButton productId={productId} />}
      </View>
      {isPhysical && <DeliversFrom />}
      <StarSellerInfo
        showDialog={starSeller.showStarSellerInfo}
        closeDialog={starSeller.onCloseStarSellerInfo}
        storeId={storeId}
      />
    </View>
  );
}

function DeliversFrom() {
  const { value } = useTheme();
  const store = useStoreInfo();
  const [showToast] = useToast();
  const isShown = useIsShown();
  const address = getStoreShortAddress(store);
  const map = getStoreMapImageUrl(store, value['color-primary'], MAP_HEIGHT);
  const link = getStoreMapUrl(store);

  const openMaps = async () => {
    try {
      if (link) await Linking.openURL(link);
    } catch {
      if (isShown()) showToast('Could not open maps');
    }
  };
  return (
    <View style={styles.from}>
      <Text category="b2" weight="medium" color="color-basic-60">
        {store.interDeliveryConfig?.enabled ? 'Pan-India delivery from' : 'Delivery only in'}
      </Text>
      {map && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Open store location on map"
          onPress={openMaps}
          style={[styles.map, { backgroundColor: value['color-basic-5'] }]}
        >
          <CdnImage id={map} resizeMode="cover" style={StyleSheet.absoluteFill} />
        </Pressable>
      )}
      {address && (
        <Text category="b3" color="color-basic-60">
          {address}
        </Text>
      )}
    </View>
  );
}

/** The follow button; hidden for guests. */
function StoreDetailsFollowButton({ productId }: { productId: string }) {
  const { value } = useTheme();
  const { following, trigger, loading, canFollow } = useFollowUnfollowStore();
  if (!canFollow) return null;

  const press = () => {
    const category = following ? ARD_EVENTS.UNFOLLOW_STORE : ARD_EVENTS.FOLLOW_STORE;
    Analytics.clickEvent({ category, label: productId });
    trigger();
  };
  return (
    <Button
      size="small"
      color="tertiary"
      accessibilityLabel={SF_COPIES.LOVE_THIS}
      role="switch"
      aria-checked={following}
      disabled={loading}
      onPress={press}
      style={{ backgroundColor: value['color-primary-25'] }}
    >
      {loading ? (
        <ThreeDotsLoader color="color-primary" />
      ) : following ? (
        <SvgIcon icon="HeartFilled" width={16} height={16} color="color-primary-400" />
      ) : (
        SF_COPIES.LOVE_THIS
      )}
    </Button>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  pressed: { opacity: 0.6 },
  texts: { gap: 2 },
  // Aligns the badge's text with the texts above.
  badge: { alignSelf: 'flex-start', marginTop: 4, marginLeft: -8 },
  badgeText: { paddingHorizontal: 8 },
  from: { gap: 8 },
  map: { height: MAP_HEIGHT, borderRadius: 10, overflow: 'hidden' },
});
