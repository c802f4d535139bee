import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useShopNavigation } from '@storefront/navigation/useShopNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Pressable, StyleSheet, View } from 'react-native';
import { getCustomItems, getNonCustomItems } from '../data/cartLines';
import { useCartViewData } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';
import { CartErrorsV2 } from './CartErrorsV2';
import { CartLines, useCartInset } from './CartLines';
import { StoreInfo } from './StoreInfo';

export const CONST = { CUSTOM_PRODUCT_SECTION_TITLE: 'CUSTOM PRODUCTS' };

/** What is in the cart for the store in view. */
export function CartItemList() {
  const { storeId, slug, name } = useStoreInfo();
  const cart = useCartViewData(storeId);
  const openShop = useShopNavigation();
  const inset = useCartInset();
  const items = cart?.cartItems ?? [];
  const ordinary = getNonCustomItems(items);
  const custom = getCustomItems(items);

  const pressStore = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.STORE, label: cart?.id, context: storeId });
    openShop(slug);
  };
  return (
    <Card style={styles.card}>
      <View style={{ paddingTop: inset }}>
        {/* Has no button role, as it contains buttons. */}
        <Pressable
          accessibilityLabel={`To the store ${name}`}
          hitSlop={{ top: 16 }}
          onPress={pressStore}
          style={{ paddingHorizontal: inset }}
        >
          <StoreInfo />
        </Pressable>
        <CartLines lines={ordinary} />
        {custom.length > 0 && (
          <>
            <Text
              category="btn5"
              weight="bold"
              color="color-basic-45"
              style={[styles.heading, { paddingHorizontal: inset }, ordinary.length > 0 && styles.apart]}
            >
              {CONST.CUSTOM_PRODUCT_SECTION_TITLE}
            </Text>
            <CartLines lines={custom} />
          </>
        )}
        <CartErrorsV2 />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  heading: { paddingTop: SpacingValue['space-medium'], marginBottom: SpacingValue['space-small'] },
  apart: { marginTop: SpacingValue['space-large'] },
});
