import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { RootNavigation } from '@storefront/navigation/DorivContext';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { CartListItem } from '../data/SavedCarts';
import { COPIES } from './copies';
import { SAVED_CARTS_EVENTS } from './events';
import { StoreInfo } from './StoreInfo';
import { StoreProduct } from './StoreProduct';

type Props = CartListItem & { cartOrderSequence: number; onClearCart: () => void };

/** A saved cart's products and its buttons. */
export function AbandonedCartContent({ onClearCart, cartOrderSequence, ...cart }: Props) {
  const { cartId, store, products } = cart;
  const { value } = useTheme();
  const own = useNavigation<RootNavigation>();
  const navigation = useDorivNavigation() ?? own;

  const event = { category: SAVED_CARTS_EVENTS.PROCEED_TO_CHECKOUT_BTN, label: cartId };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each cart
  useEffect(() => Analytics.impressionEvent(event), [cartId]);

  const checkOut = () => {
    // The second of two quick taps would open the store twice.
    if (!navigation.isFocused()) return;
    Analytics.clickEvent(event);
    navigation.push('RaviRurev', { slug: store.slug, initialPath: 'cart' });
  };
  return (
    <Card style={styles.card}>
      <StoreInfo cart={cart} isFirst={cartOrderSequence === 0} onClearCart={onClearCart} />
      {products.map(product => (
        <StoreProduct
          key={`${product.id} ${product.variantOptionValues}`}
          product={product}
          cartId={cartId}
          slug={store.slug}
        />
      ))}
      <Button
        disableElevation
        onPress={checkOut}
        style={[styles.button, { backgroundColor: value['color-positive-500'] }]}
      >
        {COPIES.CTA_TEXT}
      </Button>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, gap: 20 },
  button: { height: 52, borderRadius: 12 },
});
