import { useNavigation } from '@react-navigation/native';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { DorivNavigatorId, StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { useCallback } from 'react';

/** Returns a function that opens the first page of the open store; outside of a store, the app's home. */
export function useNavigationReset() {
  const navigation = useNavigation<StorefrontNavigation>();
  const root = useDorivNavigation();

  return useCallback(() => {
    const store = findNavigator(navigation, StoreNavigatorId);
    if (store) store.reset({ index: 0, routes: [{ name: 'Home', key: 'home' }] });
    else
      (findNavigator(navigation, DorivNavigatorId) ?? root)?.reset({
        index: 0,
        routes: [{ name: 'DorivHome' }],
      });
  }, [navigation, root]);
}
