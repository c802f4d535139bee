import { makeVar } from '@apollo/client';
import { DEFAULT_LOCATION_THRESHOLD, SEARCH_RX_XP } from '@fervola/shell/constants';
import type { HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import type { AppConfiguration } from './appConfigFallback';

export type RecentPayment = {
  orderId?: string;
  restaurantId: string;
  restaurantName?: string;
  locality?: string;
  timestamp: number;
  webViewUrl: string;
};

// What several screens draw. A component reads it with `useReactiveVar` and so follows every change; calling the variable
// with a value sets it.

export const currentLocationVariable = makeVar<Partial<HostLocation>>({});
export const shouldHideBackButton = makeVar(false);
export const isLegacyAppVariable = makeVar(false);
export const searchRxXp = makeVar<string>(SEARCH_RX_XP.RN_NEW);
export const fvCartWebviewFunnel = makeVar(false);
export const isNavigationReadyVariable = makeVar(false);
export const isLoggedInVariable = makeVar(true);
export const isLanguageUpdatedVariable = makeVar(false);
export const proxyConfigVariable = makeVar<AppConfiguration | undefined>(undefined);
/** Restaurant id → favourite or not, as changed in this run. */
export const favouriteDictionaryVariable = makeVar<Record<string, boolean>>({});
export const liteModePopupCheck = makeVar(false);
export const lastPaymentsDataVariable = makeVar<RecentPayment | undefined>(undefined);
export const showXpEnabledSearchVariable = makeVar<boolean | undefined>(false);
export const locationBasedPaymentAlert = makeVar(false);
/** Kilometres above which paying a bill shows a warning. */
export const locationBasedAlertThreshold = makeVar(DEFAULT_LOCATION_THRESHOLD);
