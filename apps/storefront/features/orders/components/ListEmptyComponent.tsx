import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Container } from '@storefront/design/layout/Container';
import { Text } from '@storefront/design/text/Text';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import { ACCOUNT_COPIES } from '../copies';
import { SectionTitle } from './SectionTitle';

/** Replaces the list when the shopper has no orders. */
export function ListEmptyComponent() {
  const navigation = useNavigation<StorefrontNavigation>();
  const isInStore = useStoreInfo(false) !== null;
  const explore = () => {
    if (isInStore) navigation.navigate('Home', { screen: 'Shop' });
    else navigation.navigate('DorivHome', { screen: 'Explore' });
  };

  return (
    <Container style={styles.page}>
      <SectionTitle title={ACCOUNT_COPIES.YOUR_ORDERS} container={false} />
      <View style={styles.middle}>
        <CdnImage id="doriv/empty_consumer_orders" width={140} height={112} />
        <Text category="h5" color="color-basic-60" style={[styles.text, styles.title]}>
          {ACCOUNT_COPIES.NOTHING_YET}
        </Text>
        <Text category="b1" weight="medium" color="color-basic-45" style={styles.text}>
          {ACCOUNT_COPIES.ORDERS_WILL_BE_HERE}
        </Text>
        <Button onPress={explore} style={styles.button}>
          {ACCOUNT_COPIES.EXPLORE}
        </Button>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  title: { marginTop: 28, marginBottom: 8 },
  button: { marginTop: 48 },
});
