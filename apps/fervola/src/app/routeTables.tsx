import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { BookingsListShimmer } from '@fervola/features/bookings/BookingsListShimmer';
import { DealPage } from '@fervola/features/deals/DealPage';
import { DealSelectionShimmer } from '@fervola/features/deals/DealSelectionShimmer';
import { CollectionDetailsShimmer } from '@fervola/features/home/CollectionDetailsShimmer';
import { HomeOutline } from '@fervola/features/home/HomeOutline';
import { OnboardingFrame } from '@fervola/features/onboarding/OnboardingFrame';
import { OnboardingShimmer } from '@fervola/features/onboarding/OnboardingShimmer';
import { GalleryShimmer } from '@fervola/features/restaurant/GalleryShimmer';
import { RestaurantDetailShimmer } from '@fervola/features/restaurant/RestaurantDetailShimmer';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { by, byAllBut, type RouteTable } from '@fervola/shell/RouteTable';
import { withSplashRemoval } from '@fervola/shell/withSplashRemoval';
import { lazyComponent } from '@platform/lazyComponent';
import type { ComponentType } from 'react';

const { OnboardingMain } = AppRoutes.OnboardingScreen;
const { SearchMain } = AppRoutes.SearchScreens;
const { Details, GalleryAndMenu, FullView, DealCatalog } = AppRoutes.DetailScreens;
const { HomeMain } = AppRoutes.HomeScreens;
const { PaymentCart, PaymentSuccess, PaymentSuccessAnimation, PayBillLanding } = AppRoutes.PaymentScreens;
const { CollectionDetailMain } = AppRoutes.CollectionDetailScreens;
const { DealSelection, DealCart, EventSelection } = AppRoutes.DealSelection;
const { DealSuccessAnimation, BookedDealDetail } = AppRoutes.BookedDealScreens;
const { BookingsListDetail } = AppRoutes.BookingsListDetailScreen;

/** A screen that is first read when it is opened. */
const lazyScreen = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  Outline: ComponentType = ActivityIndicator,
) => withSplashRemoval(lazyComponent(load, name, Outline));

const OnboardingRoutes: RouteTable = {
  [OnboardingMain]: {
    name: OnboardingMain,
    getId: by(),
    component: lazyScreen(
      () => import('@fervola/features/onboarding/OnboardingPage'),
      'OnboardingPage',
      () => (
        <OnboardingFrame>
          <OnboardingShimmer />
        </OnboardingFrame>
      ),
    ),
    options: { gestureEnabled: false },
  },
};

const SearchRoutes: RouteTable = {
  [SearchMain]: {
    name: SearchMain,
    // The search moves between its field and its results by itself.
    getId: undefined,
    // The search's two inner screens let go of the splash themselves.
    component: lazyComponent(
      () => import('@fervola/features/search/SearchMainScreen'),
      'SearchMainScreen',
      ActivityIndicator,
    ),
  },
};

const DetailRoutes: RouteTable = {
  [Details]: {
    name: Details,
    getId: byAllBut('screen', 'source', 'isExpressPayment', 'refreshData'),
    component: lazyScreen(
      () => import('@fervola/features/restaurant/RestaurantDetailScreen'),
      'RestaurantDetailScreen',
      RestaurantDetailShimmer,
    ),
  },
  [GalleryAndMenu]: {
    name: GalleryAndMenu,
    getId: by('restaurantID', 'viewMenu'),
    component: lazyScreen(
      () => import('@fervola/features/restaurant/GalleryAndMenuScreen'),
      'GalleryAndMenuScreen',
      GalleryShimmer,
    ),
  },
  [FullView]: {
    name: FullView,
    getId: by('data'),
    component: lazyScreen(
      () => import('@fervola/features/restaurant/FullViewScreen'),
      'FullViewScreen',
      () => null,
    ),
  },
  [DealCatalog]: {
    name: DealCatalog,
    getId: by('restaurantId'),
    component: lazyScreen(
      () => import('@fervola/features/deals/catalogue/DealCatalogScreen'),
      'DealCatalogScreen',
    ),
  },
};

/**
 * The start reads the home's code ahead, so that the home is drawn at once, without an outline that would
 * only flash up.
 */
export const readHome = () => import('@fervola/features/home/HomeScreen');

const HomeRoutes: RouteTable = {
  [HomeMain]: {
    name: HomeMain,
    getId: by(),
    component: lazyScreen(readHome, 'HomeScreen', HomeOutline),
    options: { gestureEnabled: false },
  },
};

const PaymentRoutes: RouteTable = {
  [PaymentCart]: {
    name: PaymentCart,
    getId: by('restaurantID', 'totalBillAmount', 'cartType', 'dealCategory', 'ticketCtx'),
    component: lazyScreen(() => import('@fervola/features/payment/PaymentCartScreen'), 'PaymentCartScreen'),
  },
  [PaymentSuccess]: {
    name: PaymentSuccess,
    getId: by('orderId'),
    component: lazyScreen(
      () => import('@fervola/features/payment/PaymentSuccessScreen'),
      'PaymentSuccessScreen',
    ),
  },
  [PaymentSuccessAnimation]: {
    name: PaymentSuccessAnimation,
    getId: by('orderId'),
    component: lazyScreen(
      () => import('@fervola/features/payment/PaymentSuccessAnimationScreen'),
      'PaymentSuccessAnimationScreen',
    ),
  },
  [PayBillLanding]: {
    name: PayBillLanding,
    getId: by(),
    component: lazyScreen(
      () => import('@fervola/features/payment/PayBillLandingScreen'),
      'PayBillLandingScreen',
    ),
  },
};

const CollectionDetailRoutes: RouteTable = {
  [CollectionDetailMain]: {
    name: CollectionDetailMain,
    getId: byAllBut('screen', 'collectionInfo'),
    component: lazyScreen(
      () => import('@fervola/features/home/CollectionDetailsScreen'),
      'CollectionDetailsScreen',
      () => <CollectionDetailsShimmer showCollection={false} />,
    ),
  },
};

const dealRoutes: RouteTable = {
  [DealSelection]: {
    name: DealSelection,
    getId: by('restaurantId', 'ticketId', 'date', 'dealCategory', 'subPage'),
    component: lazyScreen(
      () => import('@fervola/features/deals/DealSelectionScreen'),
      'DealSelectionScreen',
      () => (
        <DealPage>
          <DealSelectionShimmer />
        </DealPage>
      ),
    ),
  },
  [DealCart]: {
    name: DealCart,
    getId: byAllBut('screen', 'source'),
    component: lazyScreen(() => import('@fervola/features/deals/DealCart'), 'DealCart'),
  },
  [EventSelection]: {
    name: EventSelection,
    getId: by('restaurantId', 'ticketId', 'dealCategory'),
    component: lazyScreen(
      () => import('@fervola/features/deals/events/EventSelectionScreen'),
      'EventSelectionScreen',
    ),
  },
};

const BookedDealRoutes: RouteTable = {
  [DealSuccessAnimation]: {
    name: DealSuccessAnimation,
    getId: by('orderId', 'dealCategory', 'subpage'),
    component: lazyScreen(
      () => import('@fervola/features/bookings/DealSuccessAnimationScreen'),
      'DealSuccessAnimationScreen',
    ),
  },
  [BookedDealDetail]: {
    name: BookedDealDetail,
    getId: by('orderId', 'dealCategory', 'subpage'),
    component: lazyScreen(
      () => import('@fervola/features/bookings/BookedDealDetailScreen'),
      'BookedDealDetailScreen',
    ),
  },
};

const BookingsListRoutes: RouteTable = {
  [BookingsListDetail]: {
    name: BookingsListDetail,
    getId: by('dealCategory', 'restaurantId'),
    component: lazyScreen(
      () => import('@fervola/features/bookings/BookingsListScreen'),
      'BookingsListScreen',
      BookingsListShimmer,
    ),
  },
};

/** Every group of screens beside the start, in the order of the stack. */
export const ROUTE_TABLES: RouteTable[] = [
  OnboardingRoutes,
  SearchRoutes,
  DetailRoutes,
  HomeRoutes,
  PaymentRoutes,
  CollectionDetailRoutes,
  dealRoutes,
  BookedDealRoutes,
  BookingsListRoutes,
];
