import { AppRoutes } from '@fervola/shell/AppRoutes';

const OPENERS: (string | undefined)[] = [
  AppRoutes.HomeScreens.HomeMain,
  AppRoutes.BookingsListDetailScreen.BookingsListDetail,
  AppRoutes.DetailScreens.Details,
];

/** Whether the diner came to a booking from a screen that shows it, and wants to get back there. */
export const leadsBack = (source?: string) => OPENERS.includes(source);
