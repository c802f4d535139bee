import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { MyAccountScreen } from '@storefront/features/orders/MyAccountScreen';
import { DorivContext, type RootNavigation } from '@storefront/navigation/DorivContext';
import type { RootRoutes } from '@storefront/navigation/routes';
import { useMemo } from 'react';

/** The shopper's account, opened from the home. */
export function DorivMyAccountScreen() {
  const navigation = useNavigation<RootNavigation>();
  const route = useRoute<RouteProp<RootRoutes>>();
  const root = useMemo(() => ({ navigation, route }), [navigation, route]);
  return (
    <DorivContext value={root}>
      <MyAccountScreen />
    </DorivContext>
  );
}
