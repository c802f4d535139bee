import { AboveKeyboard } from '@platform/AboveKeyboard';
import { initialWindowMetrics } from '@platform/initialWindowMetrics';
import { Provider } from '@storefront/design/Provider';
import { CartCountContextProvider } from '@storefront/features/cart/data/CartCountContext';
import { OnboardingStoriesContextProvider } from '@storefront/features/home/OnboardingStoriesContext';
import { BottomBarScrollContextProvider } from '@storefront/navigation/main-tabs/BottomBarScrollContext';
import { AppNudgeContextProvider } from '@storefront/navigation/nudges/AppNudgeContext';
import { LocationContextProvider } from '@storefront/shell/address/LocationContext';
import { SelectedAddressInfoProvider } from '@storefront/shell/address/SelectedAddressInfoContext';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { ChatProvider } from '@storefront/shell/chat/ChatProvider';
import { SessionContextProvider } from '@storefront/shell/config-info/SessionContext';
import type { HostHeaders } from '@storefront/shell/host/hostHeaders';
import { ShopFrontTimeProvider } from '@storefront/shell/ShopFrontTimeContext';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { NotificationContextProvider } from '@storefront/ui-kit/feedback/NotificationContextProvider';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import type { ComponentType, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BootStrapper } from './BootStrapper';

type AppProvider = ComponentType<{
  headers: HostHeaders | null;
  /** The host opened the app without a link. */
  opensHome?: boolean;
  children: ReactNode;
}>;

// Above an open keyboard, screens need no inset at their lower edge.
const SafeArea: AppProvider = ({ children }) => (
  <AboveKeyboard>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
  </AboveKeyboard>
);
const ErrorBoundary: AppProvider = ({ children }) => <ResetErrorBoundary>{children}</ResetErrorBoundary>;
const Design: AppProvider = ({ children }) => <Provider>{children}</Provider>;

/**
 * Everything around the navigation, outermost first. Each may use those before it. A feature that needs a
 * provider adds it here.
 */
export const APP_PROVIDERS: readonly AppProvider[] = [
  SafeArea,
  ErrorBoundary,
  LocationContextProvider,
  SessionContextProvider,
  BootStrapper,
  // Placed here so that the providers above keep their state when something below fails.
  ErrorBoundary,
  AppStateContainer,
  Design,
  ToastProvider,
  SelectedAddressInfoProvider,
  ShopFrontTimeProvider,
  ChatProvider,
  CartCountContextProvider,
  BottomBarScrollContextProvider,
  OnboardingStoriesContextProvider,
  AppNudgeContextProvider,
  NotificationContextProvider,
];
