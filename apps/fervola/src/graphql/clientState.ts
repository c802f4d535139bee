import {
  type FieldReadFunction,
  gql,
  makeVar,
  type ReactiveVar,
  type TypedDocumentNode,
} from '@apollo/client';
import { DEFAULT_LOCATION_THRESHOLD, SEARCH_RX_XP } from '@fervola/shell/constants';
import type { BuildConfig } from '@fervola/shell/HostProps';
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

// State that lives on the phone only. Screens read it through the queries below; only the setters write it.

export const currentLocationVariable = makeVar<Partial<HostLocation>>({});
export const buildConfigVariable = makeVar<BuildConfig>({});
export const shouldHideBackButton = makeVar(false);
export const isLegacyApp = makeVar(false);
export const searchRxXp = makeVar<string>(SEARCH_RX_XP.RN_NEW);
export const paymentSuccessFunnel = makeVar(false);
export const fvCartWebviewFunnel = makeVar(false);
export const isNavigationReadyVariable = makeVar(false);
export const isLoggedInVariable = makeVar(true);
export const isLanguageUpdatedVariable = makeVar(false);
export const proxyConfigVariable = makeVar<AppConfiguration | undefined>(undefined);
/** Restaurant id → favourite or not, as changed in this run. */
export const favouriteDictionaryVariable = makeVar<Record<string, boolean>>({});
export const cartScreenRequiresRefreshVariable = makeVar(false);
export const liteModePopupCheck = makeVar(false);
export const lastPaymentsDataVariable = makeVar<RecentPayment | undefined>(undefined);
export const showXpEnabledSearchVariable = makeVar<boolean | undefined>(false);
export const locationBasedPaymentAlert = makeVar(false);
/** Kilometres above which paying a bill shows a warning. */
export const locationBasedAlertThreshold = makeVar(DEFAULT_LOCATION_THRESHOLD);

const setter =
  <T>(variable: ReactiveVar<T>) =>
  (value: T) => {
    variable(value);
  };

export const setCurrentLocation = setter(currentLocationVariable);
export const setBuildConfig = setter(buildConfigVariable);
export const setHideBackButton = setter(shouldHideBackButton);
export const setLegacyApp = setter(isLegacyApp);
export const setSearchRxXp = setter(searchRxXp);
export const setPaySuccessWebViewXP = setter(paymentSuccessFunnel);
export const setCartWebViewXP = setter(fvCartWebviewFunnel);
export const setIsNavigationReady = setter(isNavigationReadyVariable);
export const setIsLoggedIn = setter(isLoggedInVariable);
export const setIsLanguageUpdated = setter(isLanguageUpdatedVariable);
export const setProxyConfig = setter(proxyConfigVariable);
export const setFavouriteDictionary = setter(favouriteDictionaryVariable);
export const setCartScreenRequiresRefresh = setter(cartScreenRequiresRefreshVariable);
export const setLiteModePopupCheck = setter(liteModePopupCheck);
export const setPaymentSuccessData = setter(lastPaymentsDataVariable);
export const setXpEnabledSearch = setter(showXpEnabledSearchVariable);
export const setLocationBasedPaymentAlertXP = setter(locationBasedPaymentAlert);
export const setLocationBasedAlertThresholdXp = setter(locationBasedAlertThreshold);

// Null for undefined, as a field that reads as undefined makes its whole query incomplete.
const read =
  <T>(variable: ReactiveVar<T>): FieldReadFunction =>
  () =>
    variable() ?? null;

export const configTypePolicy = {
  currentLocation: read(currentLocationVariable),
  buildConfig: read(buildConfigVariable),
  hideBackButton: read(shouldHideBackButton),
  isLegacyApp: read(isLegacyApp),
  searchRxXp: read(searchRxXp),
  paymentSuccessFunnel: read(paymentSuccessFunnel),
  fvCartWebviewFunnel: read(fvCartWebviewFunnel),
  isNavigationReady: read(isNavigationReadyVariable),
  isLoggedIn: read(isLoggedInVariable),
  isLanguageUpdated: read(isLanguageUpdatedVariable),
  proxyConfig: read(proxyConfigVariable),
  favouriteDictionary: read(favouriteDictionaryVariable),
  cartScreenRequiresRefresh: read(cartScreenRequiresRefreshVariable),
  liteModePopupCheck: read(liteModePopupCheck),
  lastPaymentsData: read(lastPaymentsDataVariable),
  showXpEnabledSearch: read(showXpEnabledSearchVariable),
  locationBasedPaymentAlert: read(locationBasedPaymentAlert),
  locationBasedAlertThreshold: read(locationBasedAlertThreshold),
};

export const GET_CONFIG: TypedDocumentNode<{
  currentLocation: Partial<HostLocation>;
  buildConfig: BuildConfig;
  hideBackButton: boolean;
  isLegacyApp: boolean;
  isNavigationReady: boolean;
  isLoggedIn: boolean;
  isLanguageUpdated: boolean;
  cartScreenRequiresRefresh: boolean;
  liteModePopupCheck: boolean;
  favouriteDictionary: Record<string, boolean>;
  searchRxXp: string;
  paymentSuccessFunnel: boolean;
  locationBasedPaymentAlert: boolean;
  locationBasedAlertThreshold: number;
  fvCartWebviewFunnel: boolean;
}> = gql`
  query getConfig {
    currentLocation @client
    buildConfig @client
    hideBackButton @client
    isLegacyApp @client
    isNavigationReady @client
    isLoggedIn @client
    isLanguageUpdated @client
    cartScreenRequiresRefresh @client
    liteModePopupCheck @client
    favouriteDictionary @client
    searchRxXp @client
    paymentSuccessFunnel @client
    locationBasedPaymentAlert @client
    locationBasedAlertThreshold @client
    fvCartWebviewFunnel @client
  }
`;

export const GET_PAYMENT_SUCCESS_DATA: TypedDocumentNode<{
  lastPaymentsData: RecentPayment | null;
  paymentSuccessFunnel: boolean;
}> = gql`
  query getPaymentSuccessData {
    lastPaymentsData @client
    paymentSuccessFunnel @client
  }
`;

export const GET_XP_FLAGS: TypedDocumentNode<{ showXpEnabledSearch: boolean | null }> = gql`
  query getXpFlags {
    showXpEnabledSearch @client
  }
`;
