import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { RootRoutes } from '@storefront/navigation/routes';
import { useScreenFocus } from '@storefront/ui-kit/focus/useScreenFocus';
import { useFurtherPages } from '@storefront/ui-kit/hooks/useFurtherPages';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { memo, useEffect } from 'react';
import { type ListViewToken, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type QueryAnalytics, type SearchResult, STORE } from '../../data/search';
import { SearchAnalyticsData } from '../../logic/SearchAnalyticsData';
import {
  sendSearchResultItemClickEvent,
  sendSearchResultItemImpressionEvent,
} from '../../logic/searchEvents';
import { transformtoStoreData } from '../../logic/transformtoStoreData';
import { FaqCallout } from './FaqCallout';
import { SearchEmptyResults } from './SearchEmptyResults';
import { SearchHits } from './SearchHits';
import { StoreWidget } from './StoreWidget';

type Props = {
  searchQuery: string;
  results: readonly SearchResult[];
  totalHits?: number;
  queryAnalytics?: QueryAnalytics;
  fetchNextPage: () => void;
  fetching: boolean;
  /** The failure of the last requested page. */
  failure: unknown;
};

const VIEWABILITY = { itemVisiblePercentThreshold: 90, minimumViewTime: 100, waitForInteraction: false };

const markVisited = ({ changed }: { changed: ListViewToken[] }) => {
  for (const { item, isViewable } of changed)
    if (isViewable) SearchAnalyticsData.markSearchResultVisited(item.id, STORE);
};

/** The stores in the search results, or a message that there are none. */
export function StoresResults({
  searchQuery,
  results,
  totalHits,
  queryAnalytics,
  fetchNextPage,
  fetching,
  failure,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const paging = useFurtherPages(fetchNextPage, failure);
  useInsights(queryAnalytics);

  if (!results.length && !fetching) {
    return (
      <View style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <SearchEmptyResults query={searchQuery} />
        </ScrollView>
        <FaqCallout analyticsParams={{ searchQuery, type: 'BRAND' }} />
      </View>
    );
  }
  return (
    <View testID="results-container" style={styles.page}>
      <IOFlatList
        {...paging}
        testID="stores-list"
        data={results}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => <Row result={item} index={index} searchQuery={searchQuery} />}
        ListHeaderComponent={<SearchHits totalHits={totalHits} />}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={markVisited}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      />
    </View>
  );
}

/** Reports the seen and chosen results when their set, or the shopper, leaves the screen. */
function useInsights({ id, indexName }: Partial<QueryAnalytics> = {}) {
  const tell = () => {
    if (id && indexName) SearchAnalyticsData.sendStoresEvents(indexName, id);
  };
  useScreenFocus(isFocused => isFocused || tell());
  // biome-ignore lint/correctness/useExhaustiveDependencies: of the set that ends
  useEffect(() => tell, [id, indexName]);
}

type RowProps = { result: SearchResult; index: number; searchQuery: string };

const Row = memo(function Row({ result, index, searchQuery }: RowProps) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const { id, slug } = result;
  const item = { searchQuery, searchType: STORE, viewType: 'LIST', id, vPos: index, hPos: 0 };

  const open = () => {
    // The second of two quick taps comes while the screen already closes.
    if (!navigation.isFocused()) return;
    sendSearchResultItemClickEvent(item);
    navigation.navigate('RaviRurev', { slug });
    SearchAnalyticsData.markSearchResultClicked(id, index + 1, STORE);
  };
  return (
    <StoreWidget
      store={transformtoStoreData(result)}
      ctaPressCallback={open}
      sendImpressionEvent={() => sendSearchResultItemImpressionEvent(item)}
    />
  );
});

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
