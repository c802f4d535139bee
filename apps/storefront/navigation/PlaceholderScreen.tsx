import { useNavigation, useRoute } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLeaveScreen } from './useLeaveScreen';

const PAGES: Record<string, string> = {
  Chat: 'Your chats',
  ChatHome: 'Your chats',
  Carts: 'Your carts',
  RecentDoriv: 'Your recent kivos',
  BulkFollowedStores: 'Your favorites',
  Collection: 'Collection',
  Search: 'Search',
  ChatConversation: 'Chat with the seller',
  Payment: 'Payment',
  ProductForms: 'Details for your order',
  Address: 'Add an address',
  Coupons: 'Coupons',
  SlotSelection: 'Choose a time',
  OrderConfirmed: 'Order placed',
  Cart: 'Your cart',
  StoreCatalogSearch: 'Search in this store',
  UpdateAddress: 'Complete your address',
};

/** Stands where a screen isn't built yet: says which one, and leads back. */
export function PlaceholderScreen() {
  const { value } = useTheme();
  const navigation = useNavigation();
  const { name } = useRoute();
  const leave = useLeaveScreen();
  const title = PAGES[name] ?? name;

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <SafeAreaView style={[styles.page, { backgroundColor: value['color-background-primary'] }]}>
      <Text category="h3" weight="bold" color="highest">
        {title}
      </Text>
      <Text category="b2" color="medium">
        This page isn’t here yet.
      </Text>
      <Button size="small" onPress={leave} style={styles.back}>
        Go back
      </Button>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  back: { marginTop: 16 },
});
