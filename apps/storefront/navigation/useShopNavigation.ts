import { useNavigation } from '@react-navigation/native';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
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
  // The page of a single store has no root stack.
  const isInStore = Boolean(store && (root || isPlatform('web')));

  return useCallback(
    (slug?: string) => {
      if (isInStore) navigation.navigate('Home', { screen: 'Shop' });
      else if (slug) navigation.navigate('RaviRurev', { slug });
    },
    [navigation, isInStore],
  );
}
