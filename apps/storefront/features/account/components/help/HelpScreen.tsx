import { createNavigator } from '@storefront/navigation/createNavigator';
import type { HelpRoutes } from '@storefront/navigation/routes';
import { type ScreenOptions, useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { useIsNavbarVisible } from '@storefront/ui-kit/hooks/useIsNavbarVisible';
import { type ReactElement, useMemo } from 'react';
import { HELP_COPIES } from '../../copies';
import { HelpDetailsLevelOne } from './HelpDetailsLevelOne';
import { HelpDetailsLevelTwo } from './HelpDetailsLevelTwo';
import { HelpHome } from './HelpHome';
import { HelpPage } from './HelpPage';

const Stack = createNavigator<HelpRoutes>();
const helpPage = ({ children }: { children: ReactElement }) => <HelpPage>{children}</HelpPage>;

/** The help, from its topics down to a single question. */
export function HelpScreen() {
  const headerShown = !useIsNavbarVisible();
  const options = useMemo<ScreenOptions>(() => ({ headerShown, title: HELP_COPIES.TITLE }), [headerShown]);
  return (
    <Stack.Navigator
      initialRouteName="HelpHome"
      screenLayout={helpPage}
      screenOptions={useScreenOptions(options)}
    >
      <Stack.Screen name="HelpHome" component={HelpHome} />
      <Stack.Screen name="HelpDetailsLevelOne" component={HelpDetailsLevelOne} />
      <Stack.Screen name="HelpDetailsLevelTwo" component={HelpDetailsLevelTwo} />
    </Stack.Navigator>
  );
}
