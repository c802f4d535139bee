import { useIsFocused } from '@react-navigation/native';
import { StoreDeleteErrorSnackbarProvider } from '@storefront/features/store/StoreDeleteErrorSnackbarProvider';
import { createNavigator } from '@storefront/navigation/createNavigator';
import type { PaymentRoutes } from '@storefront/navigation/routes';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { useEffect, useMemo } from 'react';
import { PaymentHome } from './components/PaymentHome';
import { PaymentProceed } from './components/proceed/PaymentProceed';
import { PaymentContextProvider, usePaymentSelector } from './data/PaymentContext';

const Stack = createNavigator<PaymentRoutes>();

/** The payment of a cart, or of an order that isn't paid yet. */
export function PaymentScreen() {
  const isFocused = useIsFocused();
  const headerShown = !useIsNavbarVisible();
  const options = useMemo((): ScreenOptions => ({ headerShown, title: '' }), [headerShown]);
  const screenOptions = useScreenOptions(options);

  // Keeps the banners of new messages away from the payment.
  useEffect(() => {
    if (!isFocused) return;
    return AppEvent.listen(AppEventTypes.NEW_CHAT_MESSAGE, event => {
      event.handled = true;
    });
  }, [isFocused]);

  useEffect(() => {
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.VIEW_CONTENT, {
      content_name: META_PIXEL_CONTENT_NAME.PAYMENT_VIEW,
    });
  }, []);

  return (
    <PaymentContextProvider>
      <Stack.Navigator initialRouteName="PaymentHome" screenOptions={screenOptions}>
        <Stack.Screen name="PaymentHome" component={PaymentHome} />
        <Stack.Screen name="PaymentProceed" component={PaymentProceed} options={{ headerShown: false }} />
      </Stack.Navigator>
      <ProgressLoader />
      <StoreDeleteErrorSnackbarProvider addBottomMargin addBottomPadding />
    </PaymentContextProvider>
  );
}

const ProgressLoader = () => (
  <OverlayLoader visible={usePaymentSelector(({ paymentInProgress }) => paymentInProgress)} />
);
