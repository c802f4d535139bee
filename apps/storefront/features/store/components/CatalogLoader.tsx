import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';

/** The outline of the catalogue while it loads. */
export function CatalogLoader() {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  return (
    <View style={[styles.page, { backgroundColor: value['color-basic-0'] }]}>
      {isLarge ? <StoreSpinner /> : <CatalogLoaderMobileView />}
    </View>
  );
}

export const StoreSpinner = () => <ActivityIndicator size="large" style={styles.spinner} />;

export const CatalogLoaderMobileView = () => (
  <View style={styles.products}>
    {['first', 'second', 'third'].map(product => (
      <View key={product} style={styles.product}>
        <Shimmer width={136} height={136} style={styles.image} />
        <Shimmer width={104} height={12} style={styles.line} />
        <Shimmer width={128} height={12} style={styles.line} />
        <Shimmer width={33} height={16} style={styles.line} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  spinner: { marginTop: '25%' },
  products: { width: '100%', flexDirection: 'row', gap: 16, overflow: 'hidden' },
  product: { gap: 8 },
  image: { borderRadius: 12 },
  line: { borderRadius: 4 },
});
