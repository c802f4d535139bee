import { createNavigator } from '@storefront/navigation/createNavigator';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { use } from 'react';
import { AuthContext } from './AuthContext';

const Stack = createNavigator<AuthRoutes>();
const ON_SCREEN: ScreenOptions = { headerShown: false, animation: 'slide_from_right' };
/** One card slides badly over another of a different height. */
const ON_CARD: ScreenOptions = { headerShown: false, animation: 'none' };

/** The way of a login: the number, the account of a new shopper, the code. */
export function AuthStack() {
  const { fullscreen } = use(AuthContext);
  const screenOptions = useScreenOptions(fullscreen ? ON_SCREEN : ON_CARD);

  return (
    <Stack.Navigator initialRouteName="Login" screenOptions={screenOptions}>
      <Stack.Screen name="Login" getComponent={() => require('./Login').Login} options={{ title: 'Login' }} />
      <Stack.Screen
        name="Signup"
        getComponent={() => require('./Signup').Signup}
        options={{ title: 'Signup' }}
      />
      <Stack.Screen
        name="VerifyOtp"
        getComponent={() => require('./VerifyOtp').VerifyOtp}
        options={{ title: 'Verify OTP' }}
      />
    </Stack.Navigator>
  );
}
