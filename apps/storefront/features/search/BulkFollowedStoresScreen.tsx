import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { BulkFollowedStores } from '@storefront/features/home/data/visitedAndFollowedStores';
import { StoreWidget } from '@storefront/features/home/widgets/store/StoreWidget';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useData } from '@storefront/shell/dataCache/useData';
import { usePaginator } from '@storefront/shell/dataCache/usePaginator';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { useFurtherPages } from '@storefront/ui-kit/hooks/useFurtherPages';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type StoreRow, StoreRowList } from './components/StoreRowList';

const PAGE = { pageSize: 15 };

/** The stores that the shopper follows. */
export function BulkFollowedStoresScreen() {
  const stores = useData(BulkFollowedStores(PAGE));
  const fetchPage = usePaginator(BulkFollowedStores, PAGE);
  const [loadMore, isLoading, failure] = useRun(async (cursor: string) => fetchPage?.(cursor));
  const cursor = stores.at(-1)?.lastKeyCursor;
  const paging = useFurtherPages(() => {
    if (cursor) loadMore(cursor);
  }, failure);

  return (
    <StoreRowList
      {...paging}
      data={stores}
      renderItem={({ item, index }) => <Row store={item} index={index} />}
      // A fixed height: otherwise the list would take the footer's coming and going for new content, and load
      // pages without end.
      ListFooterComponent={<View style={styles.footer}>{isLoading && <ActivityIndicator />}</View>}
    />
  );
}

const Row = memo(({ store, index }: { store: StoreRow; index: number }) => (
  <StoreWidget
    widgetDetails={store}
    sendImpressionEvent={() =>
      Analytics.impressionEvent({ category: store.data?.slug ?? '', context: String(index) })
    }
  />
));

const styles = StyleSheet.create({ footer: { height: 56, justifyContent: 'flex-end' } });
