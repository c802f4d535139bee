import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { createNavigator } from '@storefront/navigation/createNavigator';
import { LaterStep } from '@storefront/navigation/LaterStep';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { isValidMobileNumber } from '@storefront/ui-kit/format/numbers';
import { type ReactElement, use } from 'react';
import { AuthContext } from './AuthContext';
import { Login } from './Login';
import { Signup } from './Signup';
import { VerifyOtp } from './VerifyOtp';

const Stack = createNavigator<AuthRoutes>();
const ON_SCREEN: ScreenOptions = { headerShown: false, animation: 'slide_from_right' };
/** No animation: a card slides badly over one of another height. */
const ON_CARD: ScreenOptions = { headerShown: false, animation: 'none' };

/** The steps of a login: the number, the account of a new shopper, the code. */
export function AuthStack() {
  const { fullscreen } = use(AuthContext);
  const screenOptions = useScreenOptions(fullscreen ? ON_SCREEN : ON_CARD);

  return (
    <Stack.Navigator initialRouteName="Login" screenOptions={screenOptions} screenLayout={withNumber}>
      <Stack.Screen name="Login" getComponent={() => Login} options={{ title: 'Login' }} />
      <Stack.Screen name="Signup" getComponent={() => Signup} options={{ title: 'Signup' }} />
      <Stack.Screen name="VerifyOtp" getComponent={() => VerifyOtp} options={{ title: 'Verify OTP' }} />
    </Stack.Navigator>
  );
}

type Step = Pick<NativeStackScreenProps<AuthRoutes>, 'route'> & { children: ReactElement };

function withNumber({ route, children }: Step) {
  const { phoneNumber = '' } = (route.params ?? {}) as Partial<AuthRoutes['Signup']>;
  return (
    <LaterStep first="Login" canShow={route.name === 'Login' || isValidMobileNumber(phoneNumber)}>
      {children}
    </LaterStep>
  );
}
