import { RecentDoriv } from '@storefront/features/home/data/visitedAndFollowedStores';
import { StoreWidget } from '@storefront/features/home/widgets/store/StoreWidget';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useData } from '@storefront/shell/dataCache/useData';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { memo, useMemo } from 'react';
import { type StoreRow, StoreRowList } from './components/StoreRowList';

/** The stores that the shopper opened lately, newest first. */
export function RecentDorivScreen() {
  const stores = useData(RecentDoriv({ visitedStoreIds: RecentDorivTracker.getInstance().get() }));
  return <StoreRowList data={stores} renderItem={({ item, index }) => <Row store={item} index={index} />} />;
}

const Row = memo(function Row({ store, index }: { store: StoreRow; index: number }) {
  const event = { category: store.data?.slug ?? '', context: store.id, value: index };

  const widget = useMemo(() => {
    const onCtaClick = () =>
      Analytics.clickEvent({ category: store.data?.slug ?? '', context: store.id, value: index });
    return store.cta ? { ...store, cta: { ...store.cta, onCtaClick } } : store;
  }, [store, index]);

  return <StoreWidget widgetDetails={widget} sendImpressionEvent={() => Analytics.impressionEvent(event)} />;
});
