import { Text } from '@storefront/design/text/Text';
import { createNavigator } from '@storefront/navigation/createNavigator';
import type { AccountRoutes } from '@storefront/navigation/routes';
import { SCREENS } from '@storefront/navigation/screens';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { useMemo } from 'react';
import { pageOrFailure } from './components/pageOrFailure';
import { HEADER_TITLE_CONSTANTS, HELP_COPIES } from './copies';

const Stack = createNavigator<AccountRoutes>();

/** The pages of the shopper's account; the first one shows when none is asked for. */
export function AccountScreen() {
  const headerShown = !useIsNavbarVisible();
  const options = useMemo<ScreenOptions>(
    () => ({ headerShown, animation: 'slide_from_right' }),
    [headerShown],
  );
  const screenOptions = useScreenOptions(options);
  const isInApp = !isPlatform('web');

  return (
    <Stack.Navigator screenLayout={pageOrFailure} screenOptions={screenOptions}>
      <Stack.Screen
        name="ProfileSettings"
        getComponent={() => require('./components/profile/ProfileSettings').ProfileSettings}
        options={{ title: 'Profile settings' }}
      />
      {isInApp && (
        <Stack.Screen
          name="FollowedStores"
          getComponent={() => require('./components/followed-stores/FollowedStores').FollowedStores}
          options={{ title: 'Doriv you love' }}
        />
      )}
      <Stack.Screen
        name="FAQ"
        getComponent={() => require('./components/help/FAQ').FAQ}
        options={{ title: HELP_COPIES.FAQS }}
      />
      <Stack.Screen
        name="Help"
        getComponent={() => require('./components/help/HelpScreen').HelpScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name="SavedAddresses"
        getComponent={() => require('./components/saved-addresses/SavedAddresses').SavedAddresses}
        options={{ title: 'Saved addresses' }}
      />
      <Stack.Screen
        name="TermsAndConditions"
        getComponent={() => require('./components/help/TermsAndConditions').TermsAndConditions}
        options={{ title: HELP_COPIES.TERMS }}
      />
      {isInApp && (
        <Stack.Screen
          name="AbandonedCart"
          getComponent={SCREENS.Carts}
          options={{
            headerTitle: () => (
              <Text weight="bold" color="color-secondary-400">
                {HEADER_TITLE_CONSTANTS.ABANDONED_CART}
              </Text>
            ),
          }}
        />
      )}
    </Stack.Navigator>
  );
}
