import type { ComponentType } from 'react';
import type { MainTabs, RootRoutes, StoreRoutes, StoreTabs } from './routes';

type Route = keyof MainTabs | keyof RootRoutes | keyof StoreTabs | keyof StoreRoutes;

const placeholder = () => require('./PlaceholderScreen').PlaceholderScreen;

/** Every screen by its route; its module is read when the route is first opened. */
export const SCREENS = {
  // Main tabs
  Explore: () => require('@storefront/features/home/DorivHomeScreen').DorivHomeScreen,
  Chat: placeholder,
  Carts: placeholder,

  // Root stack
  DorivHome: () => require('./main-tabs/MainTabView').MainTabView,
  RaviRurev: () => require('./store/RaviRurevScreen').RaviRurevScreen,
  ChatHome: placeholder,
  RecentDoriv: placeholder,
  BulkFollowedStores: placeholder,
  Collection: placeholder,
  DorivMyAccount: placeholder,
  Search: placeholder,

  // Root stack and every store's stack
  ChatConversation: placeholder,
  RatingAndReview: placeholder,
  Payment: placeholder,
  Tracking: placeholder,
  Order: placeholder,
  SelectReturnItems: placeholder,
  SelectReturnReason: placeholder,
  Product: placeholder,
  ProductForms: placeholder,
  Account: () => require('@storefront/features/account/AccountScreen').AccountScreen,
  Address: placeholder,
  GuestCheckout: () => require('@storefront/features/checkout/GuestCheckoutScreen').GuestCheckoutScreen,
  Auth: () => require('@storefront/features/account/AuthScreen').AuthScreen,
  Coupons: placeholder,
  SlotSelection: placeholder,
  NotFound: () => require('@storefront/features/search/NotFoundScreen').NotFoundScreen,
  OrderConfirmed: placeholder,

  // A store's stack
  Home: () => require('./store/HomeTabView').HomeTabView,
  StoreCatalogSearch: placeholder,
  UpdateAddress: placeholder,

  // A store's tabs
  Shop: () => require('@storefront/features/store/ShopScreen').ShopScreen,
  About: placeholder,
  Cart: placeholder,
  MyAccount: placeholder,
} satisfies Partial<Record<Route, () => ComponentType>>;
