import { Text } from '@storefront/design/text/Text';
import { createNavigator } from '@storefront/navigation/createNavigator';
import type { AccountRoutes } from '@storefront/navigation/routes';
import { SCREENS } from '@storefront/navigation/screens';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { type ReactElement, useMemo } from 'react';
import { FollowedStores } from './components/followed-stores/FollowedStores';
import { FAQ } from './components/help/FAQ';
import { HelpScreen } from './components/help/HelpScreen';
import { TermsAndConditions } from './components/help/TermsAndConditions';
import { ProfileSettings } from './components/profile/ProfileSettings';
import { ShopperOnly } from './components/ShopperOnly';
import { SavedAddresses } from './components/saved-addresses/SavedAddresses';
import { HEADER_TITLE_CONSTANTS, HELP_COPIES } from './copies';

const Stack = createNavigator<AccountRoutes>();
const SHOPPERS_PAGES = ['ProfileSettings', 'FollowedStores', 'SavedAddresses'];

type Layout = { route: { name: string }; children: ReactElement };

const forShoppers = ({ route, children }: Layout) =>
  SHOPPERS_PAGES.includes(route.name) ? <ShopperOnly>{children}</ShopperOnly> : children;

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
    <Stack.Navigator screenLayout={forShoppers} screenOptions={screenOptions}>
      <Stack.Screen
        name="ProfileSettings"
        getComponent={() => ProfileSettings}
        options={{ title: 'Profile settings' }}
      />
      {isInApp && (
        <Stack.Screen
          name="FollowedStores"
          getComponent={() => FollowedStores}
          options={{ title: 'Doriv you love' }}
        />
      )}
      <Stack.Screen name="FAQ" getComponent={() => FAQ} options={{ title: HELP_COPIES.FAQS }} />
      <Stack.Screen name="Help" getComponent={() => HelpScreen} options={{ headerShown: false }} />
      <Stack.Screen
        name="SavedAddresses"
        getComponent={() => SavedAddresses}
        options={{ title: 'Saved addresses' }}
      />
      <Stack.Screen
        name="TermsAndConditions"
        getComponent={() => TermsAndConditions}
        options={{ title: HELP_COPIES.TERMS }}
      />
      {isInApp && (
        <Stack.Screen
          name="AbandonedCart"
          component={SCREENS.Carts}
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
