import { afterInteractions } from '@platform/afterInteractions';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useCallback, useMemo, useState } from 'react';
import { useStoreInfo } from '../data/StoreContext';

export const CART_SLIDE_MS = 350;

/**
 * The state of the bar with the store's cart, which slides in when its screen comes to the front, and the
 * function that opens the cart.
 */
export function useCartBar() {
  const { storeId, slug } = useStoreInfo();
  // By value, as each answer of the server brings new lists.
  const ids = useLocalCart(storeId, ({ items }) => JSON.stringify(items.map(({ id }) => id)));
  const itemIds = useMemo<string[]>(() => JSON.parse(ids), [ids]);
  const quantity = useLocalCart(storeId, ({ items }) => items.reduce((sum, item) => sum + item.quantity, 0));
  const navigation = useNavigation<StorefrontNavigation>();
  // The number in the bar, kept while the bar slides away.
  const [shownCount, setShownCount] = useState(0);
  const [isVisible, setIsVisible] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const cancel = afterInteractions(() => {
        setIsVisible(quantity > 0);
        if (quantity > 0 || isPlatform('web')) setShownCount(quantity);
      });
      return () => {
        cancel();
        setIsVisible(false);
      };
    }, [quantity]),
  );

  const openCart = () => {
    const { routeNames } = navigation.getState() as { routeNames: string[] };
    // A screen outside of the store, such as a product opened by a link, opens the store at its cart.
    if (routeNames.includes('RaviRurev')) navigation.navigate('RaviRurev', { slug, initialPath: 'cart' });
    else navigation.navigate('Home', { screen: 'Cart', params: undefined });
  };
  return { itemIds, quantity, shownCount, isVisible, onSlideEnd: () => setShownCount(quantity), openCart };
}
