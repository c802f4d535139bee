import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CatalogView, type ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useGetProductBadges } from '@storefront/features/store/data/useGetProductCategories';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useData } from '@storefront/shell/dataCache/useData';
import { ErrorView, ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Suspense, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MIN_QUERY_LENGTH, useFilteredProducts } from '../../logic/useFilteredProducts';
import { CatalogSearchInput } from './CatalogSearchInput';
import { ProductSectionItem } from './ProductSectionItem';
import { SearchNoResultsFound } from './SearchNoResultsFound';

/** The spinner's shortest time, in ms: results that show at once look as if nothing had been searched. */
const SPINNER_MS = 500;
const FIRST_ROWS = 6;

/** Searches the catalogue of the store in view, which is fetched only if that has failed before. */
export function SearchMain() {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { slug } = useStoreInfo();
  const navigation = useNavigation<StorefrontNavigation>();
  const catalogue = CatalogView({ storeSlug: slug });
  const isKnown = useCachedData(catalogue) !== undefined;
  const badges = useGetProductBadges();
  const [filter, results] = useFilteredProducts();
  const [searchText, setSearchText] = useState('');
  const [isSearching, setIsSearching] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each search has its full time
  useEffect(() => {
    if (!isSearching) return;
    const timer = setTimeout(() => setIsSearching(false), SPINNER_MS);
    return () => clearTimeout(timer);
  }, [isSearching, searchText]);

  const isLongEnough = searchText.length >= MIN_QUERY_LENGTH;

  const search = (typed: string) => {
    const text = typed.trim();
    if (text) fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.SEARCH, { content_name: text });
    if (text === searchText) return;
    setSearchText(text);
    filter(text);
    setIsSearching(text.length >= MIN_QUERY_LENGTH);
  };
  const openProduct = useCallback(
    ({ id }: ProductRecord) => navigation.navigate('Product', { id, slug }),
    [navigation, slug],
  );

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-primary'] }]}>
      <View style={styles.field}>
        <CatalogSearchInput onChangeText={search} searchText={searchText} clearSearch={() => search('')} />
      </View>
      {isSearching ? (
        <ActivityIndicator style={styles.spinner} />
      ) : isLongEnough && !isKnown ? (
        <ResetErrorBoundary renderFailure={failure => <ErrorView {...failure} applyInset={false} />}>
          <Suspense fallback={<ActivityIndicator style={styles.spinner} />}>
            <Awaited catalogue={catalogue} />
          </Suspense>
        </ResetErrorBoundary>
      ) : isLongEnough && !results.length ? (
        <SearchNoResultsFound searchText={searchText} />
      ) : (
        <IOFlatList
          data={results}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <ProductSectionItem item={item} index={index} badges={badges} onProductPress={openProduct} />
          )}
          ItemSeparatorComponent={Divider}
          initialNumToRender={FIRST_ROWS}
          windowSize={5}
          bounces={false}
          overScrollMode="never"
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: bottom + 16 }}
        />
      )}
    </View>
  );
}

/** Suspends while the store's products still load, as until then none can be called missing. */
function Awaited({ catalogue }: { catalogue: ReturnType<typeof CatalogView> }) {
  useData(catalogue);
  return null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { marginTop: 24, marginHorizontal: 16, marginBottom: 8 },
  spinner: { flex: 1 },
});
