import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useShopNavigation } from '@storefront/navigation/useShopNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop, useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { ShopLogo } from '@storefront/ui-kit/widgets/ShopLogo';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Order } from '../data/Order';
import { ORDER_EVENTS } from '../events';
import { placeName } from '../logic/placeName';
import { ChatButton } from './ChatButton';

/** The store that an order comes from. */
export function TrackingStoreSection({ order }: { order: Order }) {
  const { id: label, storeDetails, pickupAddress } = order;
  const { id: storeId, name, slug, badges, settings, enabled } = storeDetails;
  const navigation = useNavigation<StorefrontNavigation>();
  const openShop = useShopNavigation();
  const isLarge = useIsDesktop();
  const isStarSeller = useStarSeller(badges);
  const isOpen = enabled !== false;
  const isDesktopWeb = useIsDesktopWeb();
  const hasChat = isOpen && !isDesktopWeb;
  const event = { category: ORDER_EVENTS.TRACKING_CHAT, label };
  const tellSeen = useEffectEvent(() => hasChat && Analytics.impressionEvent(event));
  useEffect(() => void tellSeen(), []);

  const openChat = () => {
    Analytics.clickEvent(event);
    navigation.navigate('ChatConversation', { storeId });
  };
  return (
    <>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          onPress={() => openShop(slug)}
          style={[styles.store, !isOpen && styles.closed]}
        >
          <ShopLogo url={settings.brandImageId} size={isLarge ? 60 : 40} borderRadius={isLarge ? 16 : 10} />
          <View style={styles.texts}>
            <View style={styles.name}>
              <Text category="b1" weight="bold" numberOfLines={1} style={styles.shrink}>
                {name}
              </Text>
              {isStarSeller && <StarSellerBadge />}
            </View>
            <Text category="b3" color="medium" numberOfLines={1}>
              {placeName(pickupAddress)}
            </Text>
          </View>
        </Pressable>
        {hasChat && <ChatButton onPress={openChat} />}
      </View>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  closed: { opacity: 0.5 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
});
