import { lazyScreen } from './lazyScreen';
import type { MainTabs, RootRoutes, StoreRoutes, StoreTabs } from './routes';

type Route = keyof MainTabs | keyof RootRoutes | keyof StoreTabs | keyof StoreRoutes;

/**
 * Every screen by its route. Each module is loaded when the route first opens; only the home and its tabs are
 * part of the start.
 */
export const SCREENS = {
  // Main tabs
  Chat: lazyScreen(() => import('@storefront/features/chat/ChatHomeScreen'), 'ChatHomeScreen'),
  Carts: lazyScreen(() => import('@storefront/features/cart/saved-carts/AbandonedCart'), 'AbandonedCart'),

  // Root stack
  RaviRurev: lazyScreen(() => import('./store/RaviRurevScreen'), 'RaviRurevScreen'),
  ChatHome: lazyScreen(() => import('@storefront/features/chat/ChatHomeScreen'), 'ChatHomeScreen'),
  RecentDoriv: lazyScreen(() => import('@storefront/features/search/RecentDorivScreen'), 'RecentDorivScreen'),
  BulkFollowedStores: lazyScreen(
    () => import('@storefront/features/search/BulkFollowedStoresScreen'),
    'BulkFollowedStoresScreen',
  ),
  Collection: lazyScreen(() => import('@storefront/features/search/CollectionScreen'), 'CollectionScreen'),
  DorivMyAccount: lazyScreen(
    () => import('@storefront/features/search/DorivMyAccountScreen'),
    'DorivMyAccountScreen',
  ),
  Search: lazyScreen(() => import('@storefront/features/search/SearchScreen'), 'SearchScreen'),

  // Root stack and every store's stack
  ChatConversation: lazyScreen(() => import('@storefront/features/chat/ChatScreen'), 'ChatScreen'),
  RatingAndReview: lazyScreen(
    () => import('@storefront/features/returns-reviews/RatingAndReviewScreen'),
    'RatingAndReviewScreen',
  ),
  Payment: lazyScreen(() => import('@storefront/features/payment/PaymentScreen'), 'PaymentScreen'),
  Tracking: lazyScreen(
    () => import('@storefront/features/orders/OrderTrackingScreen'),
    'OrderTrackingScreen',
  ),
  Order: lazyScreen(() => import('@storefront/features/orders/OrderDetailScreen'), 'OrderDetailScreen'),
  SelectReturnItems: lazyScreen(
    () => import('@storefront/features/returns-reviews/SelectReturnItemsScreen'),
    'SelectReturnItemsScreen',
  ),
  SelectReturnReason: lazyScreen(
    () => import('@storefront/features/returns-reviews/SelectReturnReasonScreen'),
    'SelectReturnReasonScreen',
  ),
  Product: lazyScreen(() => import('@storefront/features/product/ProductScreen'), 'ProductScreen'),
  ProductForms: lazyScreen(
    () => import('@storefront/features/product/ProductFormWrapper'),
    'ProductFormWrapper',
  ),
  Account: lazyScreen(() => import('@storefront/features/account/AccountScreen'), 'AccountScreen'),
  Address: lazyScreen(
    () => import('@storefront/features/address/AddNewAddressScreen'),
    'AddNewAddressScreen',
  ),
  GuestCheckout: lazyScreen(
    () => import('@storefront/features/checkout/GuestCheckoutScreen'),
    'GuestCheckoutScreen',
  ),
  Auth: lazyScreen(() => import('@storefront/features/account/AuthScreen'), 'AuthScreen'),
  Coupons: lazyScreen(() => import('@storefront/features/cart/coupons/CouponScreen'), 'CouponScreen'),
  SlotSelection: lazyScreen(
    () => import('@storefront/features/product/SlotSelectionWrapper'),
    'SlotSelectionWrapper',
  ),
  NotFound: lazyScreen(() => import('@storefront/features/search/NotFoundScreen'), 'NotFoundScreen'),
  OrderConfirmed: lazyScreen(() => import('@storefront/features/payment/ProceedSuccess'), 'ProceedSuccess'),

  // A store's stack
  Home: lazyScreen(() => import('./store/HomeTabView'), 'HomeTabView'),
  StoreCatalogSearch: lazyScreen(
    () => import('@storefront/features/search/StoreCatalogSearchScreen'),
    'StoreCatalogSearchScreen',
  ),
  UpdateAddress: lazyScreen(
    () => import('@storefront/features/address/UpdateAddressScreen'),
    'UpdateAddressScreen',
  ),

  // A store's tabs
  Shop: lazyScreen(() => import('@storefront/features/store/ShopScreen'), 'ShopScreen'),
  About: lazyScreen(() => import('@storefront/features/store/AboutScreen'), 'AboutScreen'),
  Cart: lazyScreen(() => import('@storefront/features/cart/screen/CartScreen'), 'CartScreen'),
  MyAccount: lazyScreen(() => import('@storefront/features/orders/MyAccountScreen'), 'MyAccountScreen'),
} satisfies Partial<Record<Route, object>>;
