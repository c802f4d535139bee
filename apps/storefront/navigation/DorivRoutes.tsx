import type { createNavigator } from './createNavigator';
import type { RootRoutes } from './routes';
import { SCREENS } from './screens';

type Props = { Stack: ReturnType<typeof createNavigator<RootRoutes>> };

/** The screens that only the root stack has. */
export const DorivRoutes = ({ Stack }: Props) => (
  <Stack.Group>
    <Stack.Screen
      name="DorivHome"
      getComponent={SCREENS.DorivHome}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen
      name="RaviRurev"
      getComponent={SCREENS.RaviRurev}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen name="ChatHome" getComponent={SCREENS.ChatHome} options={{ title: 'Your chats' }} />
    <Stack.Screen
      name="RecentDoriv"
      getComponent={SCREENS.RecentDoriv}
      options={{ title: 'Your recent kivos', headerShadowVisible: true }}
    />
    <Stack.Screen
      name="BulkFollowedStores"
      getComponent={SCREENS.BulkFollowedStores}
      options={{ title: 'Your favorites', headerShadowVisible: true }}
    />
    <Stack.Screen
      name="Collection"
      getComponent={SCREENS.Collection}
      options={{ headerShown: false, title: '' }}
    />
    <Stack.Screen name="DorivMyAccount" getComponent={SCREENS.DorivMyAccount} options={{ title: '' }} />
    <Stack.Screen
      name="Search"
      getComponent={SCREENS.Search}
      options={{ headerShown: false, title: '', animation: 'none' }}
    />
  </Stack.Group>
);
