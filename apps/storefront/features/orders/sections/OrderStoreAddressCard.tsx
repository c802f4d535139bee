import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { displayAddressNameAndIcon } from '@storefront/features/address/data/displayAddressNameAndIcon';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useShopNavigation } from '@storefront/navigation/useShopNavigation';
import { useIsDesktop, useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChatButton } from '../components/ChatButton';
import { STORE_DELETED_TEXT } from '../copies';
import type { OrderAddress } from '../data/Order';
import { placeName } from '../logic/placeName';

type Props = {
  slug?: string;
  storeName?: string;
  storeId: string;
  /** Media id. */
  storeBrandImageId?: string;
  pickupAddress?: OrderAddress;
  dropAddress?: OrderAddress;
  isStoreEnabled: boolean;
  isStarSeller: boolean;
  isChatEnabled?: boolean;
  chatAnalyticsEvent: () => void;
};

/** The store that the order comes from, and its delivery address. */
export function OrderStoreAddressCard({
  slug,
  storeName = '',
  storeId,
  storeBrandImageId,
  pickupAddress,
  dropAddress,
  isStoreEnabled,
  isStarSeller,
  isChatEnabled = true,
  chatAnalyticsEvent,
}: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const openShop = useShopNavigation();
  const isDesktopWeb = useIsDesktopWeb();
  const openStore = () => openShop(slug);

  return (
    <Card style={styles.card}>
      <View style={styles.columns}>
        <OrderStoreAddressIcons
          isStoreEnabled={isStoreEnabled}
          storeBrandImageId={storeBrandImageId}
          hasAddress={Boolean(dropAddress)}
          onShopLogoPress={openStore}
        />
        <View style={styles.lines}>
          <View style={styles.store}>
            <View style={styles.wide}>
              <OrderAddressLine
                annotation={storeName}
                place={placeName(pickupAddress)}
                isDimmed={!isStoreEnabled}
                isStarSeller={isStarSeller}
                onPress={openStore}
              />
            </View>
            {isStoreEnabled && isChatEnabled && !isDesktopWeb && (
              <ChatButton
                onPress={() => {
                  chatAnalyticsEvent();
                  navigation.navigate('ChatConversation', { storeId });
                }}
              />
            )}
          </View>
          {dropAddress && (
            <>
              <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
              <OrderAddressLine
                annotation={displayAddressNameAndIcon(dropAddress).addressTag}
                place={placeName(dropAddress)}
              />
            </>
          )}
        </View>
      </View>
      {!isStoreEnabled && (
        <View style={[styles.closed, { backgroundColor: value['color-critical-25'] }]}>
          <Text category="b3" color="color-critical-500">
            {STORE_DELETED_TEXT}
          </Text>
        </View>
      )}
    </Card>
  );
}

type IconsProps = {
  isStoreEnabled: boolean;
  storeBrandImageId?: string;
  hasAddress: boolean;
  onShopLogoPress: () => void;
};

function OrderStoreAddressIcons({
  isStoreEnabled,
  storeBrandImageId,
  hasAddress,
  onShopLogoPress,
}: IconsProps) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const size = isLarge ? 60 : 40;
  const borderRadius = isLarge ? 16 : 10;
  const tile = [
    styles.tile,
    { width: size, height: size, borderRadius, borderColor: value['color-basic-15'] },
  ];

  return (
    <View style={styles.icons}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        hitSlop={12}
        onPress={onShopLogoPress}
        style={!isStoreEnabled && styles.dimmed}
      >
        {storeBrandImageId ? (
          <ShopLogo url={storeBrandImageId} size={size} borderRadius={borderRadius} />
        ) : (
          <Surface style={tile}>
            <SvgIcon icon="Store" color="color-basic-60" />
          </Surface>
        )}
      </Pressable>
      {hasAddress && (
        <>
          <View style={{ height: isLarge ? 48 : 32 }}>
            <Divider horizontal={false} color="color-basic-30" />
          </View>
          <Surface style={tile}>
            <SvgIcon
              icon="LocationPinFilled"
              width={isLarge ? 30 : 20}
              height={isLarge ? 30 : 20}
              color="color-primary"
            />
          </Surface>
        </>
      )}
    </View>
  );
}

type LineProps = {
  annotation: string;
  place: string;
  isDimmed?: boolean;
  isStarSeller?: boolean;
  onPress?: () => void;
};

const WIDER = { left: 4, top: 12, bottom: 12, right: 16 };

function OrderAddressLine({ annotation, place, isDimmed, isStarSeller, onPress }: LineProps) {
  const isLarge = useIsDesktop();
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      hitSlop={WIDER}
      onPress={onPress}
      style={isDimmed && styles.dimmed}
    >
      <View style={styles.name}>
        <Text
          category={isLarge ? 'h4' : 'h5'}
          color="color-basic-100"
          numberOfLines={1}
          style={styles.shrink}
        >
          {annotation}
        </Text>
        {isStarSeller && <StarSellerBadge />}
      </View>
      <Text category="b2" color="color-basic-60" numberOfLines={1}>
        {place}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  columns: { flexDirection: 'row', gap: 12 },
  icons: { alignItems: 'center' },
  tile: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  lines: { flex: 1, justifyContent: 'space-between' },
  store: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { marginTop: 0 },
  wide: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  dimmed: { opacity: 0.5 },
  closed: { alignItems: 'center', padding: 8, marginTop: 16, marginHorizontal: -24, marginBottom: -16 },
});
