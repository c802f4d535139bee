import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { RootRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useCallback } from 'react';
import type { CtaRecord } from './widgetRecord';

/** Returns a function that follows a call to action; for a product it also needs the store's slug. */
export function useCtaHandler() {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();

  return useCallback(
    (cta: CtaRecord | null | undefined, slug?: string) => {
      if (!cta) return;
      const { type, link = '', onCtaClick } = cta;
      onCtaClick?.();

      if (type === 'STORE_HOME') {
        Analytics.preNavigateToStore({ ...cta }, 'RaviRurev');
        navigation.navigate('RaviRurev', { slug: link });
      } else if (type === 'COLLECTION') {
        navigation.navigate('Collection', { id: link, type: 'STORE' });
      } else if (type === 'PRODUCT_PAGE') {
        if (slug && link) navigation.navigate('Product', { slug, id: link });
      } else if (type === 'ORDER_DETAILS') {
        navigation.navigate('Order', { id: link });
      }
    },
    [navigation],
  );
}
