import { useNavigation } from '@react-navigation/native';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useCallback } from 'react';
import type { StorefrontNavigation } from './routes';
import { useDorivNavigation } from './useDorivNavigation';

/**
 * Returns a function that opens a store's front: inside an open store its own, elsewhere that of the slug.
 */
export function useShopNavigation() {
  const navigation = useNavigation<StorefrontNavigation>();
  const store = useStoreInfo(false);
  const root = useDorivNavigation();
  const isInStore = Boolean(store && root);

  return useCallback(
    (slug?: string) => {
      if (isInStore) navigation.navigate('Home', { screen: 'Shop' });
      else if (slug) navigation.navigate('RaviRurev', { slug });
    },
    [navigation, isInStore],
  );
}
