import { Tooltip } from '@storefront/design/overlays/Tooltip';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getTimeElapsed } from '@storefront/features/orders/data/readableTimes';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';
import { useShopNavigation } from '@storefront/navigation/useShopNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { cutText } from '@storefront/ui-kit/format/cutText';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CartListItem } from '../data/SavedCarts';
import { COPIES } from './copies';
import { SAVED_CARTS_EVENTS } from './events';
import { Kebab } from './Kebab';

type Props = { cart: CartListItem; isFirst: boolean; onClearCart: () => void };

const LOGO = { width: 40, height: 40 };
const NO_LOGO = 'doriv/shop_logo_fallback';
const LONGEST_NAME = 20;
const TOOLTIP_SHOW_DURATION = 2000;

function shorten(name: string) {
  const trimmed = name.trim();
  return trimmed.length > LONGEST_NAME ? `${cutText(trimmed, LONGEST_NAME).trim()}...` : trimmed;
}

/** The store of a cart, the cart's age, and the menu that clears it. */
export function StoreInfo({ cart: { cartId, store, updatedAt }, isFirst, onClearCart }: Props) {
  const { value } = useTheme();
  const openStore = useShopNavigation();
  const isStarSeller = useStarSeller(store.badges);
  const [isNew, countTooltip] = useShowCounter('clear_cart_tooltip');
  const [isTooltipVisible, setIsTooltipVisible] = useState(isFirst && isNew);
  const age = getTimeElapsed(updatedAt);

  const event = { category: SAVED_CARTS_EVENTS.STORE_DETAILS_CATEGORY, label: cartId, context: store.id };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each cart
  useEffect(() => {
    Analytics.impressionEvent(event);
    if (isTooltipVisible) countTooltip();
  }, [cartId]);

  const open = () => {
    Analytics.clickEvent(event);
    openStore(store.slug);
  };
  const clear = { category: SAVED_CARTS_EVENTS.CLEAR_CART_BTN, label: cartId };
  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" onPress={open} style={styles.store}>
        <CdnImage
          {...LOGO}
          id={
            (store.imgId && getStoreBrandImageUrl(store.imgId, { ...LOGO, crop: 'thumb' }, true)) || NO_LOGO
          }
          fallbackId={NO_LOGO}
          resizeMode="contain"
          style={[styles.logo, { borderColor: value['color-basic-15'] }]}
        />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text weight="bold" numberOfLines={1} style={styles.name}>
              {shorten(store.name)}
            </Text>
            {isStarSeller && <StarSellerBadge iconSize={14} />}
          </View>
          {!!age && (
            <Text category="b3" color="color-basic-60">
              {age}
            </Text>
          )}
        </View>
      </Pressable>
      <Tooltip
        message={COPIES.CLEAR_CART_TOOLTIP_TEXT}
        placement="LEFT"
        visible={isTooltipVisible}
        showDuration={TOOLTIP_SHOW_DURATION}
        onClose={() => setIsTooltipVisible(false)}
      >
        <Kebab
          text={COPIES.CART_KEBAB_DROPDOWN_TEXT}
          onOpen={() => Analytics.impressionEvent(clear)}
          onPress={() => {
            Analytics.clickEvent(clear);
            onClearCart();
          }}
        />
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  logo: { borderRadius: 8, borderWidth: StyleSheet.hairlineWidth },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
