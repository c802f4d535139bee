import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { TouchableComponent } from '@storefront/design/controls/TouchableComponent';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useBottomBarScroll } from '@storefront/navigation/main-tabs/BottomBarScrollContext';
import { dataOf } from '@storefront/shell/api/dataOf';
import { HomeEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { useData } from '@storefront/shell/dataCache/useData';
import { ResetErrorBoundary } from '@storefront/shell/ResetErrorBoundary';
import { Suspense, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Shop = { name?: string; slug?: string };
type Home = { widgets?: { type: string; data?: Shop }[] };

const Shops = defineEndpoint({
  name: 'Shops',
  fetch: async () => {
    const response = await getApiClient().get<Home>({ endpoint: HomeEndpoint });
    const { widgets = [] } = dataOf(response, 'Could not fetch Home Info');
    return widgets.flatMap(({ type, data }) => (type.endsWith('STORE_WIDGET') && data?.name ? [data] : []));
  },
});

/** Names the shops that the home offers. The feed takes this list's place. */
export function DorivHomeScreen() {
  const { top } = useSafeAreaInsets();
  const { value: theme } = useTheme();
  const navigation = useNavigation();
  const user = useUserInfo();

  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: theme['color-background-primary'] }]}>
      <Text category="h2" weight="bold" color="highest" role="heading" style={styles.heading}>
        {user?.name ? `Hello ${user.name}` : 'Hello'}
      </Text>
      <ResetErrorBoundary>
        <Suspense fallback={<ActivityIndicator size="large" style={styles.wait} />}>
          <ShopNames />
        </Suspense>
      </ResetErrorBoundary>
    </View>
  );
}

function ShopNames() {
  const shops = useData(Shops());
  const navigation = useNavigation<{ navigate: (route: 'RaviRurev', params: { slug: string }) => void }>();
  const onScroll = useBottomBarScroll('Explore');
  return (
    <ScrollView contentContainerStyle={styles.names} onScroll={onScroll} scrollEventThrottle={16}>
      {shops.map(({ name, slug = '' }) => (
        <TouchableComponent key={slug} onPress={() => navigation.navigate('RaviRurev', { slug })}>
          <Text category="b1">{name}</Text>
        </TouchableComponent>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  heading: { padding: 16 },
  wait: { flex: 1 },
  names: { padding: 16, gap: 16, paddingBottom: 96 },
});
