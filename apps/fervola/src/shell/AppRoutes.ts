export const AppRoutes = {
  Init: { InitApp: 'InitApp' },
  OnboardingScreen: { OnboardingMain: 'Onboarding' },
  HomeScreens: { HomeMain: 'Home' },
  SearchScreens: {
    SearchMain: 'SearchMain',
    SearchLanding: 'SearchLanding',
    SearchExploration: 'SearchExploration',
  },
  DetailScreens: {
    Details: 'Details',
    GalleryAndMenu: 'GalleryAndMenu',
    FullView: 'FullView',
    DealCatalog: 'DealCatalog',
  },
  CollectionDetailScreens: { CollectionDetailMain: 'CollectionDetails' },
  PaymentScreens: {
    PaymentCart: 'PaymentCart',
    PaymentSuccess: 'PaymentSuccess',
    PaymentSuccessAnimation: 'PaymentSuccessAnimation',
    PayBillLanding: 'PayBillLanding',
  },
  BookingsListDetailScreen: { BookingsListDetail: 'BookingsListDetail' },
  DealSelection: {
    DealSelection: 'DealSelection',
    EventSelection: 'EventSelection',
    DealCart: 'DealCart',
  },
  BookedDealScreens: {
    DealSuccessAnimation: 'DealSuccessAnimation',
    BookedDealDetail: 'BookedDealDetail',
  },
} as const;

/** Theme names as the server sends them. */
export const THEME = { light: 'THEME_TYPE_LIGHT', dark: 'THEME_TYPE_DARK' } as const;
