import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';
import type { AppointmentSlot } from '@storefront/features/cart/data/LocalCart';

/* Every route with its params. A link can open most of them, so any text here may come from outside, and be
   an unknown id. Params of other types are converted by `links/linkParams.ts`. */

export type HelpRoutes = {
  HelpHome: undefined;
  HelpDetailsLevelOne: { level1: string };
  HelpDetailsLevelTwo: { level1: string; level2: string };
};

export type AccountRoutes = {
  ProfileSettings: undefined;
  FollowedStores: undefined;
  FAQ: undefined;
  Help: NavigatorScreenParams<HelpRoutes> | undefined;
  SavedAddresses: undefined;
  TermsAndConditions: undefined;
  AbandonedCart: undefined;
};

export type AddressRoutes = {
  SearchLocation: { storeId?: string } | undefined;
  Map: { storeId?: string } | undefined;
  AddressForm: { storeId?: string } | undefined;
};

/**
 * `redirectPath`: the page that a store's website opens after the login. Each step passes it on, so that it
 * stays in the address.
 */
export type AuthRoutes = {
  Login: { redirectPath?: string } | undefined;
  Signup: { phoneNumber: string; redirectPath?: string };
  VerifyOtp: {
    phoneNumber: string;
    /** The step that led here. */
    ardEventCategory?: 'login-continue-verify-btn' | 'signup-verifyotp-btn';
    redirectPath?: string;
  };
};

export type PaymentProceedRoutes = {
  PaymentVerify:
    | {
        webUrl?: string;
        brnzOrderId?: string;
        brnzTransactionId?: string;
        order_id?: string;
        order_token?: string;
      }
    | undefined;
  PaymentTimer:
    | { method?: string; txnId?: string; orderId?: string; paymentId?: string; upiMode?: string }
    | undefined;
  PaymentSuccess:
    | { orderId?: string; storeName?: string; orderType?: string; transactionId?: string }
    | undefined;
};

export type PaymentRoutes = {
  PaymentHome: { cartId?: string; orderId?: string; orderKey?: string } | undefined;
  PaymentProceed: NavigatorScreenParams<PaymentProceedRoutes> | undefined;
};

/** Mounted in the root stack and in every store's stack. */
export type SharedRoutes = {
  /** Identified by its own id or its store's; otherwise the conversation with the store in view. */
  ChatConversation: { storeId?: string; conversationId?: string; [lookup: string]: unknown } | undefined;
  RatingAndReview: { orderId: string; storeId: string; defaultRating?: number; orderKey?: string };
  Payment: NavigatorScreenParams<PaymentRoutes> | undefined;
  Tracking: { id: string };
  Order: { id: string; orderKey?: string; paymentFailed?: boolean };
  SelectReturnItems: { order: object };
  SelectReturnReason: { order: object; selectedItems?: readonly unknown[] };
  Product: { id: string; slug?: string; variantId?: string; storeImage?: string };
  ProductForms: {
    id: string;
    slug: string;
    storeId: string;
    variantId?: string;
    /** The appointment's time that was chosen before. */
    slot?: AppointmentSlot;
    isEditMode?: boolean;
    isEnquireMode?: boolean;
    /** Forms as JSON, to show instead of the product's. */
    formData?: string;
  };
  Account: NavigatorScreenParams<AccountRoutes> | undefined;
  Address: NavigatorScreenParams<AddressRoutes> | undefined;
  /** For guests only. */
  GuestCheckout: { initialScreen?: 'LOADING' | 'DELIVERY_INFO' } | undefined;
  /** For guests only. `context`: the store screen that opened the login. */
  Auth: (NavigatorScreenParams<AuthRoutes> & { context?: string }) | undefined;
  Coupons: { cartId?: string } | undefined;
  SlotSelection: {
    id: string;
    slug: string;
    storeId?: string;
    variantId?: string;
    isEditMode?: boolean;
    isCustom?: boolean;
    isEnquireMode?: boolean;
  };
  NotFound: undefined;
  OrderConfirmed: { orderId: string; storeName?: string; orderType?: string };
};

export type MainTabs = {
  /** Returns to the host app; never shows a screen. */
  Brenzo: undefined;
  Explore: undefined;
  Chat: undefined;
  Carts: undefined;
};

/** The root stack, "DorivNavigation". */
export type RootRoutes = {
  DorivHome: NavigatorScreenParams<MainTabs> | undefined;
  RaviRurev: { slug: string; initialPath?: string; storyId?: string; viewType?: string };
  ChatHome: undefined;
  RecentDoriv: undefined;
  BulkFollowedStores: undefined;
  Collection: { id: string; type: string };
  DorivMyAccount: undefined;
  Search: { q?: string } | undefined;
} & SharedRoutes;

export type StoreTabs = {
  Shop: { path?: string } | undefined;
  /** `defaultTab`: "overview" or "photos". */
  About: { path?: string; defaultTab?: string } | undefined;
  /**
   * `key`: the key of a shared cart. `errorMessage`: why the payment returned to the cart; never set by a
   * link.
   */
  Cart: { key?: string; errorMessage?: string } | undefined;
  MyAccount: undefined;
};

/** The stack of one open store, "StoreNavigation". */
export type StoreRoutes = {
  Home: (NavigatorScreenParams<StoreTabs> & { path?: string }) | undefined;
  StoreCatalogSearch: { [param: string]: unknown } | undefined;
  UpdateAddress: { address: object };
} & SharedRoutes;

/** All routes of all navigators. */
export type EveryRoute = MainTabs &
  RootRoutes &
  StoreTabs &
  StoreRoutes &
  AccountRoutes &
  HelpRoutes &
  AddressRoutes &
  AuthRoutes &
  PaymentRoutes &
  PaymentProceedRoutes;

/** For components on screens of both stacks: `useNavigation<StorefrontNavigation>()`. */
export type StorefrontNavigation = NavigationProp<RootRoutes & StoreRoutes>;
