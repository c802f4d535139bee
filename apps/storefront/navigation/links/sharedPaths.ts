import type { PathConfigMap } from '@react-navigation/native';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import type { SharedRoutes } from '../routes';

/** Paths that open the same screens from the home and from inside a store. */
export const SHARED_PATHS = {
  // On the website of a single store, the host name identifies the store.
  Product: isPlatform('web') ? 'products/:id' : 'products/:id/:slug',
  Account: {
    path: 'account',
    screens: {
      FollowedStores: 'followed-stores',
      FAQ: 'faq',
      Help: {
        path: 'help',
        initialRouteName: 'HelpHome',
        screens: { HelpHome: '', HelpDetailsLevelOne: ':level1', HelpDetailsLevelTwo: ':level1/:level2' },
      },
      ProfileSettings: 'settings',
      SavedAddresses: 'saved-address',
      TermsAndConditions: 'terms-and-conditions',
    },
  },
  ChatConversation: 'chat/:storeId',
  RatingAndReview: 'rating-and-review/:orderId/:storeId',
  GuestCheckout: 'guest-checkout',
  Tracking: 'order-track/:id',
  Order: 'order/:id',
  SlotSelection: 'slot-selection/:id/:slug',
  NotFound: '*',
} satisfies PathConfigMap<SharedRoutes>;
