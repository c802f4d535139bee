import { HomeOutline } from '@fervola/features/home/HomeOutline';
import { OnboardingFrame } from '@fervola/features/onboarding/OnboardingFrame';
import { OnboardingShimmer } from '@fervola/features/onboarding/OnboardingShimmer';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import type { RouteTable } from '@fervola/shell/RouteTable';
import { withFallback } from '@fervola/shell/withFallback';
import { withSplashRemoval } from '@fervola/shell/withSplashRemoval';
import { lazy } from 'react';
import { ScreenPlaceholder } from './ScreenPlaceholder';

const Placeholder = withSplashRemoval(ScreenPlaceholder);

const placeholders = (...names: string[]): RouteTable =>
  Object.fromEntries(names.map(name => [name, { name, component: Placeholder }]));

const { Details, GalleryAndMenu, FullView, DealCatalog } = AppRoutes.DetailScreens;
const { PaymentCart, PaymentSuccess, PaymentSuccessAnimation, PayBillLanding } = AppRoutes.PaymentScreens;
const { DealSelection, DealCart, EventSelection } = AppRoutes.DealSelection;
const { DealSuccessAnimation, BookedDealDetail } = AppRoutes.BookedDealScreens;
const { HomeMain } = AppRoutes.HomeScreens;

const { OnboardingMain } = AppRoutes.OnboardingScreen;

const OnboardingPage = lazy(async () => ({
  default: (await import('@fervola/features/onboarding/OnboardingPage')).OnboardingPage,
}));

const onboardingOutline = (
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

const HomeScreen = lazy(async () => ({
  default: (await import('@fervola/features/home/HomeScreen')).HomeScreen,
}));

const HomeRoutes: RouteTable = {
  [HomeMain]: {
    name: HomeMain,
    component: withSplashRemoval(withFallback(HomeScreen, <HomeOutline />)),
    options: { gestureEnabled: false },
  },
};

/** Every group of screens beside the start, in the order of the stack. */
export const ROUTE_TABLES: RouteTable[] = [
  OnboardingRoutes,
  placeholders(AppRoutes.SearchScreens.SearchMain),
  placeholders(Details, GalleryAndMenu, FullView, DealCatalog),
  HomeRoutes,
  placeholders(PaymentCart, PaymentSuccess, PaymentSuccessAnimation, PayBillLanding),
  placeholders(AppRoutes.CollectionDetailScreens.CollectionDetailMain),
  placeholders(DealSelection, DealCart, EventSelection),
  placeholders(DealSuccessAnimation, BookedDealDetail),
  placeholders(AppRoutes.BookingsListDetailScreen.BookingsListDetail),
];
