import { useFocusEffect } from '@react-navigation/native';
import { Container } from '@storefront/design/layout/Container';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { AnimatedView } from '@storefront/ui-kit/overlays/AnimatedView';
import { TEST_IDS_COMMON } from '@storefront/ui-kit/widgets/ShopLogo';
import { memo, useCallback, useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CART_SLIDE_MS, useCartBar } from './components/useCartBar';
import { useStoreInfo } from './data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from './events';

/** The bar's height in points, without the phone's own inset. */
export const TAB_MIN_HEIGHT = 66;

/** The bar along the bottom of a store's screens: the number of items in the cart, and the way there. */
export const CartTabFloating = memo(function CartTabFloating() {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { storeId } = useStoreInfo();
  const cartId = useCartViewData(storeId)?.id;
  const { itemIds, quantity, shownCount, isVisible, onSlideEnd, openCart } = useCartBar();
  const event = useMemo(
    () => ({
      category: SF_ANALYTICS_EVENT_NAMES.CART_FOOTER,
      context: { items: itemIds, cartId },
    }),
    [itemIds, cartId],
  );
  useFocusEffect(
    useCallback(() => {
      if (quantity > 0) Analytics.impressionEvent(event);
    }, [quantity, event]),
  );

  if (shownCount === 0) return null;

  const press = () => {
    Analytics.clickEvent(event);
    openCart();
  };
  return (
    <View style={styles.place} pointerEvents="box-none">
      <AnimatedView
        animationType="slide_vertical"
        duration={CART_SLIDE_MS}
        reverse={!isVisible}
        onFinish={onSlideEnd}
      >
        <Surface
          elevation={isPlatform('ios') ? 4 : 1}
          testID={TEST_IDS_COMMON.CART_FLOATING_CTA}
          style={[
            styles.bar,
            {
              paddingBottom: Math.max(bottom, SpacingValue['space-medium']),
              backgroundColor: value['color-basic-0'],
              borderColor: value['color-basic-5'],
            },
          ]}
        >
          <Container disableGutters={{ lg: false, default: true }}>
            <Pressable
              accessibilityRole="button"
              onPress={press}
              style={[styles.button, { backgroundColor: value['color-primary'] }]}
            >
              <Text category="btn4" weight="bold" color="color-basic-0">
                {`Your cart (${shownCount})`}
              </Text>
            </Pressable>
          </Container>
        </Surface>
      </AnimatedView>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, minHeight: TAB_MIN_HEIGHT },
  bar: { padding: SpacingValue['space-medium'], borderTopWidth: 1 },
  button: { alignItems: 'center', padding: 16, borderRadius: 12 },
});
