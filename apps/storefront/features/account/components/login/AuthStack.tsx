import { createNavigator } from '@storefront/navigation/createNavigator';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';

const Stack = createNavigator<AuthRoutes>();
const SCREEN_OPTIONS: ScreenOptions = { headerShown: false, animation: 'slide_from_right' };

/** The way of a login: the number, the account of a new shopper, the code. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="Login" screenOptions={useScreenOptions(SCREEN_OPTIONS)}>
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
