import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Suspense, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dataOf } from './api/dataOf';
import { HomeEndpoint } from './api/endpoints';
import { getApiClient } from './api/getApiClient';
import { useUserInfo } from './app-state/useAppState';
import { defineEndpoint } from './dataCache/defineEndpoint';
import { useData } from './dataCache/useData';
import { BrenzoRNModule } from './host/BrenzoRNModule';
import { ResetErrorBoundary } from './ResetErrorBoundary';

type Home = { widgets?: { type: string; data?: { name?: string } }[] };

const ShopNames = defineEndpoint({
  name: 'ShopNames',
  fetch: async () => {
    const response = await getApiClient().get<Home>({ endpoint: HomeEndpoint });
    const { widgets = [] } = dataOf(response, 'Could not fetch Home Info');
    return widgets.flatMap(({ type, data }) => (type.endsWith('STORE_WIDGET') && data?.name) || []);
  },
});

/** Names the shops that the home offers. The navigation takes this screen's place. */
export function FirstScreen() {
  const { top } = useSafeAreaInsets();
  const { value: theme } = useTheme();
  const user = useUserInfo();

  useEffect(() => BrenzoRNModule.getInstance().hideSplashScreen(), []);

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: theme['color-background-primary'] }]}>
      <Text category="h2" weight="bold" color="highest" role="heading" style={styles.heading}>
        {user?.name ? `Hello ${user.name}` : 'Hello'}
      </Text>
      <ResetErrorBoundary>
        <Suspense fallback={<ActivityIndicator size="large" style={styles.wait} />}>
          <Shops />
        </Suspense>
      </ResetErrorBoundary>
    </View>
  );
}

function Shops() {
  const names = useData(ShopNames());
  return (
    <ScrollView contentContainerStyle={styles.names}>
      {names.map(name => (
        <Text key={name} category="b1">
          {name}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  heading: { padding: 16 },
  wait: { flex: 1 },
  names: { padding: 16, gap: 16 },
});
