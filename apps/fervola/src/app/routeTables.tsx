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
import type { RouteTable } from '@fervola/shell/RouteTable';
import { withFallback } from '@fervola/shell/withFallback';
import { withSplashRemoval } from '@fervola/shell/withSplashRemoval';
import { useImport } from '@platform/useImport';
import { type ComponentType, lazy } from 'react';

const { Details, GalleryAndMenu, FullView, DealCatalog } = AppRoutes.DetailScreens;
const { PaymentCart, PaymentSuccess, PaymentSuccessAnimation, PayBillLanding } = AppRoutes.PaymentScreens;
const { DealSelection, DealCart, EventSelection } = AppRoutes.DealSelection;
const { DealSuccessAnimation, BookedDealDetail } = AppRoutes.BookedDealScreens;
const { HomeMain } = AppRoutes.HomeScreens;

const { OnboardingMain } = AppRoutes.OnboardingScreen;

const OnboardingPage = lazy(async () => ({
  default: (await import('@fervola/features/onboarding/OnboardingPage')).OnboardingPage,
}));

const onboardingOutline = () => (
  <OnboardingFrame>
    <OnboardingShimmer />
  </OnboardingFrame>
);

const OnboardingRoutes: RouteTable = {
  [OnboardingMain]: {
    name: OnboardingMain,
    component: withSplashRemoval(withFallback(OnboardingPage, onboardingOutline)),
    options: { gestureEnabled: false },
  },
};

/** A start reads the home's code ahead: then it is drawn at once, without an outline that would only flash up. */
export const readHome = () => import('@fervola/features/home/HomeScreen');

function HomeScreen() {
  const module = useImport(readHome);
  return module ? <module.HomeScreen /> : <HomeOutline />;
}

const HomeRoutes: RouteTable = {
  [HomeMain]: {
    name: HomeMain,
    component: withSplashRemoval(HomeScreen),
    options: { gestureEnabled: false },
  },
};

const { SearchMain } = AppRoutes.SearchScreens;

const LazySearchMainScreen = withFallback(
  lazy(async () => ({
    default: (await import('@fervola/features/search/SearchMainScreen')).SearchMainScreen,
  })),
  () => <ActivityIndicator />,
);

/** Its two inner screens let go of the splash themselves. */
const SearchRoutes: RouteTable = { [SearchMain]: { name: SearchMain, component: LazySearchMainScreen } };

const { CollectionDetailMain } = AppRoutes.CollectionDetailScreens;

const CollectionDetailsScreen = lazy(async () => ({
  default: (await import('@fervola/features/home/CollectionDetailsScreen')).CollectionDetailsScreen,
}));

const CollectionDetailRoutes: RouteTable = {
  [CollectionDetailMain]: {
    name: CollectionDetailMain,
    component: withSplashRemoval(
      withFallback(CollectionDetailsScreen, () => <CollectionDetailsShimmer showCollection={false} />),
    ),
  },
};

const RestaurantDetailScreen = lazy(async () => ({
  default: (await import('@fervola/features/restaurant/RestaurantDetailScreen')).RestaurantDetailScreen,
}));
const GalleryAndMenuScreen = lazy(async () => ({
  default: (await import('@fervola/features/restaurant/GalleryAndMenuScreen')).GalleryAndMenuScreen,
}));
const FullViewScreen = lazy(async () => ({
  default: (await import('@fervola/features/restaurant/FullViewScreen')).FullViewScreen,
}));

/** A page that is first read when it is opened, behind a spinner. */
const behindSpinner = (load: () => Promise<ComponentType<never>>) =>
  withSplashRemoval(
    withFallback(
      lazy(async () => ({ default: (await load()) as ComponentType<object> })),
      () => <ActivityIndicator />,
    ),
  );

const DetailRoutes: RouteTable = {
  [Details]: {
    name: Details,
    component: withSplashRemoval(withFallback(RestaurantDetailScreen, () => <RestaurantDetailShimmer />)),
  },
  [GalleryAndMenu]: {
    name: GalleryAndMenu,
    component: withSplashRemoval(withFallback(GalleryAndMenuScreen, () => <GalleryShimmer />)),
  },
  [FullView]: { name: FullView, component: withSplashRemoval(withFallback(FullViewScreen, () => null)) },
  [DealCatalog]: {
    name: DealCatalog,
    component: behindSpinner(
      async () => (await import('@fervola/features/deals/catalogue/DealCatalogScreen')).DealCatalogScreen,
    ),
  },
};

const PaymentRoutes: RouteTable = {
  [PaymentCart]: {
    name: PaymentCart,
    component: behindSpinner(
      async () => (await import('@fervola/features/payment/PaymentCartScreen')).PaymentCartScreen,
    ),
  },
  [PaymentSuccess]: {
    name: PaymentSuccess,
    component: behindSpinner(
      async () => (await import('@fervola/features/payment/PaymentSuccessScreen')).PaymentSuccessScreen,
    ),
  },
  [PaymentSuccessAnimation]: {
    name: PaymentSuccessAnimation,
    component: behindSpinner(
      async () =>
        (await import('@fervola/features/payment/PaymentSuccessAnimationScreen'))
          .PaymentSuccessAnimationScreen,
    ),
  },
  [PayBillLanding]: {
    name: PayBillLanding,
    component: behindSpinner(
      async () => (await import('@fervola/features/payment/PayBillLandingScreen')).PayBillLandingScreen,
    ),
  },
};

const DealSelectionScreen = lazy(async () => ({
  default: (await import('@fervola/features/deals/DealSelectionScreen')).DealSelectionScreen,
}));

const dealOutline = () => (
  <DealPage>
    <DealSelectionShimmer />
  </DealPage>
);

const dealRoutes: RouteTable = {
  [DealSelection]: {
    name: DealSelection,
    component: withSplashRemoval(withFallback(DealSelectionScreen, dealOutline)),
  },
  [DealCart]: {
    name: DealCart,
    component: behindSpinner(async () => (await import('@fervola/features/deals/DealCart')).DealCart),
  },
  [EventSelection]: {
    name: EventSelection,
    component: behindSpinner(
      async () => (await import('@fervola/features/deals/events/EventSelectionScreen')).EventSelectionScreen,
    ),
  },
};

const BookedDealRoutes: RouteTable = {
  [DealSuccessAnimation]: {
    name: DealSuccessAnimation,
    component: behindSpinner(
      async () =>
        (await import('@fervola/features/bookings/DealSuccessAnimationScreen')).DealSuccessAnimationScreen,
    ),
  },
  [BookedDealDetail]: {
    name: BookedDealDetail,
    component: behindSpinner(
      async () => (await import('@fervola/features/bookings/BookedDealDetailScreen')).BookedDealDetailScreen,
    ),
  },
};

const { BookingsListDetail } = AppRoutes.BookingsListDetailScreen;

const BookingsListScreen = lazy(async () => ({
  default: (await import('@fervola/features/bookings/BookingsListScreen')).BookingsListScreen,
}));

const BookingsListRoutes: RouteTable = {
  [BookingsListDetail]: {
    name: BookingsListDetail,
    component: withSplashRemoval(withFallback(BookingsListScreen, () => <BookingsListShimmer />)),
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
