import { useNavigation } from '@react-navigation/native';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useCallback } from 'react';

/** Leaves the payment for the store's cart; outside of a store for the app's home. */
export function useNavigateToCart() {
  const navigation = useNavigation<StorefrontNavigation>();

  return useCallback(() => {
    const store = findNavigator(navigation, StoreNavigatorId);
    if (store) {
      const state = { routes: [{ name: 'Cart', key: 'cart' }] };
      return store.reset({ index: 0, routes: [{ name: 'Home', key: 'home', state }] });
    }
    findNavigator(navigation, DorivNavigatorId)?.reset({ index: 0, routes: [{ name: 'DorivHome' }] });
  }, [navigation]);
}
