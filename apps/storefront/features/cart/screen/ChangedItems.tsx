import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { StyleSheet } from 'react-native';
import type { CartViewItem } from '../data/CartView';
import { useCartViewData } from '../data/useCartView';
import { CartLines } from './CartLines';
import { InfoBanner } from './InfoBanner';

type Props = { changedItems: readonly CartViewItem[]; removeChangedItems: () => void };

/**
 * Products that the seller has changed since they were added to the cart: they must be removed, and can be
 * added again.
 */
export function ChangedItems({ changedItems, removeChangedItems }: Props) {
  const cart = useCartViewData(useStoreInfo().storeId);
  if (!cart?.cartItems?.length || !changedItems.length) return null;
  return (
    <Card style={styles.card}>
      <InfoBanner
        itemsChanged={changedItems.length}
        totalItems={cart.cartItems.length}
        onClosePress={removeChangedItems}
        infoText={cart.attributesChangedMessage}
      />
      <CartLines lines={changedItems} isChanged />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: 0, overflow: 'hidden' } });
