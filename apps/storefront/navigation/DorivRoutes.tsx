import type { createNavigator } from './createNavigator';
import { MainTabView } from './main-tabs/MainTabView';
import type { RootRoutes } from './routes';
import { SCREENS } from './screens';

type Props = { Stack: ReturnType<typeof createNavigator<RootRoutes>> };

/** The screens that exist only in the root stack. */
export const DorivRoutes = ({ Stack }: Props) => (
  <Stack.Group>
    <Stack.Screen
      name="DorivHome"
      getComponent={() => MainTabView}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen
      name="RaviRurev"
      component={SCREENS.RaviRurev}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen name="ChatHome" component={SCREENS.ChatHome} options={{ title: 'Your chats' }} />
    <Stack.Screen
      name="RecentDoriv"
      component={SCREENS.RecentDoriv}
      options={{ title: 'Your recent kivos', headerShadowVisible: true }}
    />
    <Stack.Screen
      name="BulkFollowedStores"
      component={SCREENS.BulkFollowedStores}
      options={{ title: 'Your favorites', headerShadowVisible: true }}
    />
    <Stack.Screen
      name="Collection"
      component={SCREENS.Collection}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen
      name="DorivMyAccount"
      component={SCREENS.DorivMyAccount}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen
      name="Search"
      component={SCREENS.Search}
      options={{ headerShown: false, title: '', animation: 'none' }}
    />
  </Stack.Group>
);
