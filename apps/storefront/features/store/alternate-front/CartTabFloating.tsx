import { useFocusEffect } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { AnimatedView } from '@storefront/ui-kit/overlays/AnimatedView';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { useCallback, useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CART_SLIDE_MS, useCartBar } from '../components/useCartBar';
import { ALTERNATE_FRONT_EVENTS } from './events';

/** The bar along the bottom of the page: the number of items in the store's cart, and the way there. */
export function CartTabFloating() {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useIsDesktop();
  const { itemIds, shownCount, isVisible, onSlideEnd, openCart } = useCartBar();
  const event = useMemo(
    () => ({ category: ALTERNATE_FRONT_EVENTS.CART, context: { items: itemIds } }),
    [itemIds],
  );
  useFocusEffect(useCallback(() => Analytics.impressionEvent(event), [event]));
  if (isLarge || shownCount === 0) return null;

  const press = () => {
    openCart();
    Analytics.clickEvent(event);
  };
  return (
    <View style={styles.place} pointerEvents="box-none">
      <AnimatedView
        animationType="slide_vertical"
        duration={CART_SLIDE_MS}
        reverse={!isVisible}
        onFinish={onSlideEnd}
      >
        <Card
          style={[
            styles.card,
            {
              paddingBottom: Math.max(bottom, SpacingValue['space-medium']),
              backgroundColor: value['color-primary'],
            },
          ]}
        >
          <Pressable accessibilityRole="button" onPress={press} style={styles.row}>
            <SvgIcon icon="BagFull" color="color-basic-0" />
            <Text weight="bold" color="color-basic-0" style={styles.label}>
              {`Your Cart (${shownCount})`}
            </Text>
            <SvgIcon icon="ArrowRight" color="color-basic-0" />
          </Pressable>
        </Card>
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
});
