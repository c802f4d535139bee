import { useTheme } from '@storefront/design/theme/useTheme';
import { createNavigator } from '@storefront/navigation/createNavigator';
import type { PaymentProceedRoutes } from '@storefront/navigation/routes';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { ProceedSuccess } from '../../ProceedSuccess';
import { PaymentTimer } from './PaymentTimer';
import { ProceedVerify } from './ProceedVerify';

const Stack = createNavigator<PaymentProceedRoutes>();
// Without gestures, as a swipe would leave the payment without a message.
const OPTIONS: ScreenOptions = { headerShown: false, title: '', gestureEnabled: false };

/** The screens that wait for a payment's outcome. */
export function PaymentProceed() {
  const { value } = useTheme();
  return (
    <>
      <Stack.Navigator initialRouteName="PaymentVerify" screenOptions={useScreenOptions(OPTIONS)}>
        <Stack.Screen name="PaymentVerify" component={ProceedVerify} />
        <Stack.Screen name="PaymentTimer" component={PaymentTimer} options={{ headerShown: true }} />
        <Stack.Screen name="PaymentSuccess" component={ProceedSuccess} />
      </Stack.Navigator>
      <FocusAwareStatusBar
        translucent
        backgroundColor={value['color-background-primary']}
        barStyle="dark-content"
      />
    </>
  );
}
