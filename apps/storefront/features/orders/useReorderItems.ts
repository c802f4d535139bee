import { useNavigation } from '@react-navigation/native';
import { useUpdateBatchItemsInLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import type { Order } from './data/Order';

/** Returns a function that replaces the store's cart by an order's items, and opens the cart. */
export function useReorderItems(storeId: string, slug = '') {
  const navigation = useNavigation<StorefrontNavigation>();
  const fillCart = useUpdateBatchItemsInLocalCart(storeId);

  return ({ items, orderType: productType = 'PHYSICAL' }: Pick<Order, 'items' | 'orderType'>) => {
    // The time of a past appointment can't be booked again, so the shopper chooses another one in the store.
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
