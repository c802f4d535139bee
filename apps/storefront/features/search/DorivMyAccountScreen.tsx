import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { MyAccountScreen } from '@storefront/features/orders/MyAccountScreen';
import { DorivContext, type RootNavigation } from '@storefront/navigation/DorivContext';
import type { RootRoutes } from '@storefront/navigation/routes';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useEffect, useMemo } from 'react';

/** The shopper's account, opened from the home. A guest, whom a link can bring here, is led away. */
export function DorivMyAccountScreen() {
  const navigation = useNavigation<RootNavigation>();
  const route = useRoute<RouteProp<RootRoutes>>();
  const signedIn = useSignedIn();
  const root = useMemo(() => ({ navigation, route }), [navigation, route]);

  useEffect(() => {
    if (signedIn) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('DorivHome', { screen: 'Explore' });
  }, [signedIn, navigation]);

  if (!signedIn) return null;
  return (
    <DorivContext value={root}>
      <MyAccountScreen />
    </DorivContext>
  );
}
