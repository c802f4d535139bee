import { AppRoutes } from '@fervola/shell/AppRoutes';
import { LINKING_CONFIG_URL, MERVAN_PREFIX } from '@fervola/shell/constants';
import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Linking } from 'react-native';

/**
 * Links that reach the navigation container itself; links of the server and the host go through
 * `handleNavigation`.
 */
export function getLinkingConfig(isInFront: () => boolean): LinkingOptions<ParamListBase> {
  return {
    prefixes: [MERVAN_PREFIX],
    filter: isInFront,
    getInitialURL: () => null,
    subscribe(listener) {
      const subscription = Linking.addEventListener(LINKING_CONFIG_URL, ({ url }) => listener(url));
      return () => subscription.remove();
    },
    config: {
      initialRouteName: AppRoutes.Init.InitApp,
      screens: {
        InitApp: 'InitApp',
        Home: 'home',
        Details: 'details/:restaurantID/:isExpressPayment?',
        PaymentCart: 'pay/:restaurantID/:totalBillAmount',
        PaymentSuccess: 'payment/:orderId',
        PayBillLanding: 'paybilllanding',
        GalleryAndMenu: 'gallery/:restaurantID/:viewMenu',
        CollectionDetails: 'collectiondetails/:collectionId',
        SearchMain: 'explore/fervola',
        DealCatalog: 'dealcatalog/:restaurantId',
        DealSelection: 'buydeal',
        BookedDealDetail: {
          path: 'deal-detail/:orderId',
          parse: { orderId: (part: string) => part.replace(/^orderId=/, '') },
        },
      },
    },
  };
}
