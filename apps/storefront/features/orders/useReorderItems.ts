import { useNavigation } from '@react-navigation/native';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useCallback } from 'react';
import type { Order } from './data/Order';

/** A function that fills the store's cart with what an order held, in place of what was in it, and shows the cart. */
export function useReorderItems(storeId: string, slug = '') {
  const navigation = useNavigation<StorefrontNavigation>();

  return useCallback(
    ({ items, orderType: productType = 'PHYSICAL' }: Pick<Order, 'items' | 'orderType'>) => {
      // Its time has gone by: another one is chosen in the store.
      const isBooked = productType === 'APPOINTMENT';
      if (!isBooked) {
        const lines = items.map(({ item, quantity, metadata }) => ({
          id: item.id,
          variantId: item.variantId,
          quantity,
          custom: metadata?.custom,
          productType,
        }));
        LocalCartManager.getInstance().dispatch({
          type: 'UPDATE_CART_ACTION',
          payload: { storeId, cart: { items: lines } },
        });
      }
      if (findNavigator(navigation, StoreNavigatorId)) {
        navigation.navigate('Home', { screen: isBooked ? 'Shop' : 'Cart' });
      } else {
        const params = { slug, initialPath: isBooked ? undefined : '/cart' };
        findNavigator(navigation, DorivNavigatorId)?.reset({
          index: 0,
          routes: [{ name: 'RaviRurev', params }],
        });
      }
    },
    [navigation, storeId, slug],
  );
}
