import { useContainerStyle } from '@storefront/design/layout/useContainerStyle';
import { useTheme } from '@storefront/design/theme/useTheme';
import { FollowedStores as FollowedStoresResource } from '@storefront/features/store/data/FollowedStores';
import { useData } from '@storefront/shell/dataCache/useData';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FollowedStoreRow } from './FollowedStoreRow';
import { FollowedStoresEmptyState } from './FollowedStoresEmptyState';

/** The stores that the shopper follows. */
export function FollowedStores() {
  const { stores } = useData(FollowedStoresResource());
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const column = useContainerStyle();
  if (!stores.length) return <FollowedStoresEmptyState />;

  return (
    <IOFlatList
      data={stores}
      keyExtractor={({ storeId }) => storeId}
      renderItem={({ item, index }) => (
        <FollowedStoreRow data={item} index={index} isDividerPresent={index < stores.length - 1} />
      )}
      scrollEventThrottle={16}
      style={{ backgroundColor: value['color-background-secondary'] }}
      contentContainerStyle={[column, { paddingTop: 16, paddingBottom: 16 + bottom }]}
    />
  );
}
