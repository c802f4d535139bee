import { afterInteractions } from '@platform/afterInteractions';
import { LinearGradient } from '@platform/LinearGradient';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useNavigation } from '@react-navigation/native';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useChatStoreUnreadCount } from '@storefront/features/chat/data/useChatStoreUnreadCount';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { STORE_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { Badge } from '@storefront/ui-kit/widgets/Badge';
import { TEST_IDS_COMMON } from '@storefront/ui-kit/widgets/ShopLogo';
import { memo, useEffect, useEffectEvent } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_MIN_HEIGHT } from './CartTabFloating';
import { useStoreDeliveryInfoSnackbarHandler } from './data/StoreDeliveryInfoSnackbarContext';
import { SF_ANALYTICS_EVENT_NAMES } from './events';

type Props = {
  storeId: string;
  /** Media id. */
  storeImage?: string;
  /** For screens without the delivery notice, or without the cart's bar. */
  disableSnackBarOffset?: boolean;
  disableCartBarOffset?: boolean;
};

const NOTICE_HEIGHT = 48;
const MOVE_MS = 300;
const PICTURE_SIZE = 34;

/** A button in the corner of a store's screens that opens the chat, above the bars at the bottom. */
export const FloatingChat = memo(function FloatingChat({
  storeId,
  storeImage = STORE_BACKGROUND_FALLBACK,
  disableSnackBarOffset = false,
  disableCartBarOffset = false,
}: Props) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useNavigation<StorefrontNavigation>();
  const unread = useChatStoreUnreadCount(storeId) ?? 0;
  const hasItems = useLocalCart(storeId, cart => cart.items.length > 0);
  const { isOpen: hasNotice } = useStoreDeliveryInfoSnackbarHandler();

  const base = Math.max(bottom, SpacingValue['space-medium']);
  const aboveCart = hasItems && !disableCartBarOffset ? TAB_MIN_HEIGHT + SpacingValue['space-x-small'] : 0;
  const lift = base + aboveCart + (hasNotice && !disableSnackBarOffset ? NOTICE_HEIGHT : 0);
  const y = useAnimatedValue(2 * base);
  useEffect(
    () =>
      afterInteractions(() =>
        Animated.timing(y, { toValue: -lift, duration: MOVE_MS, useNativeDriver: NATIVE_DRIVER }).start(),
      ),
    [y, lift],
  );

  const event = { category: SF_ANALYTICS_EVENT_NAMES.CHAT_FBA, context: `chatUnreadCount: ${unread}` };
  const reportUnread = useEffectEvent(() => Analytics.impressionEvent(event));
  useEffect(() => {
    if (unread) reportUnread();
  }, [unread]);

  const openChat = () => {
    Analytics.clickEvent(event);
    navigate('ChatConversation', { storeId });
  };
  return (
    <Animated.View style={[styles.place, { transform: [{ translateY: y }] }]}>
      <LinearGradient
        colors={[value['color-basic-100'], value['color-basic-75']]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.pill}
      >
        <Pressable
          accessibilityRole="button"
          testID={TEST_IDS_COMMON.CHAT_FLOATING_CTA}
          onPress={openChat}
          style={styles.button}
        >
          <View>
            <StoreMedia
              mediaId={getMediaUrl(storeImage, { width: PICTURE_SIZE, height: PICTURE_SIZE }, true)}
              resizeMode="cover"
              style={styles.picture}
            />
            {unread === 0 && <View style={styles.online} />}
          </View>
          <Text category="b4" weight="bold" color="color-basic-0">
            Contact Us
          </Text>
        </Pressable>
      </LinearGradient>
      <Badge count={unread} style={styles.badge} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 0 },
  pill: { minWidth: 120, height: 44, borderRadius: 22 },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 5, paddingRight: 11 },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: '#ccc',
  },
  online: {
    position: 'absolute',
    right: -2,
    bottom: 0,
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: '#3E225A',
    backgroundColor: '#4AA66A',
  },
  badge: { top: 4, left: -4, right: 'auto', backgroundColor: '#C84168' },
});
