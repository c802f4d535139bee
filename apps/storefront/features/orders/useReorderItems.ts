import { useNavigation } from '@react-navigation/native';
import { useUpdateBatchItemsInLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import type { Order } from './data/Order';

/** A function that fills the store's cart with what an order held, in place of what was in it, and shows the cart. */
export function useReorderItems(storeId: string, slug = '') {
  const navigation = useNavigation<StorefrontNavigation>();
  const fillCart = useUpdateBatchItemsInLocalCart(storeId);

  return ({ items, orderType: productType = 'PHYSICAL' }: Pick<Order, 'items' | 'orderType'>) => {
    // Its time has gone by: another one is chosen in the store.
    const isBooked = productType === 'APPOINTMENT';
    if (!isBooked) {
      fillCart(
        items.map(({ item, quantity, metadata }) => ({
          itemId: item.id,
          variantId: item.variantId,
          quantity,
          custom: metadata?.custom,
          productType,
        })),
      );
    }
    if (findNavigator(navigation, StoreNavigatorId)) {
      navigation.navigate('Home', { screen: isBooked ? 'Shop' : 'Cart' });
    } else {
      findNavigator(navigation, DorivNavigatorId)?.reset({
        index: 0,
        routes: [{ name: 'RaviRurev', params: { slug, initialPath: isBooked ? undefined : '/cart' } }],
      });
    }
  };
}
