import { LinearGradient } from '@platform/LinearGradient';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StoreFollowStatus } from '@storefront/features/store/data/StoreFollowStatus';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { readRecords } from '@storefront/shell/api/readRecords';
import { useCachedList } from '@storefront/shell/dataCache/useCachedData';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSearchHomeContext } from '../../data/SearchHomeContext';
import { HOME_EVENTS } from '../../events';
import { favouritesSortedByRecency } from '../../logic/favouritesSortedByRecency';
import { useCtaHandler } from '../useCtaHandler';
import type { WidgetProps, WidgetRecord } from '../widgetRecord';
import { FollowedStore, type FollowedStoreRecord } from './FollowedStore';
import { MoreFollowedStores } from './MoreFollowedStores';

const MINIMUM_MORE_FOLLOWED_WIDGETS_LENGTH = 4;
const MOST_TILES = 4 + MINIMUM_MORE_FOLLOWED_WIDGETS_LENGTH;

type Props = Pick<WidgetProps<{ cards?: FollowedStoreRecord[] }>, 'widgetDetails' | 'style'>;

/** The stores that the shopper follows; those that were opened last come first. */
export const FollowWidget = memo(function FollowWidget({ widgetDetails, style }: Props) {
  const { id, data } = widgetDetails;
  const { value } = useTheme();
  const { isSearchEnabled } = useSearchHomeContext();
  const openCta = useCtaHandler();
  const received = useMemo(() => favouritesSortedByRecency(readRecords(data?.cards)), [data?.cards]);
  // The feed is older than what the shopper has done since.
  const statuses = useCachedList(received.map(({ id }) => StoreFollowStatus({ storeId: id })));
  const stores = received.filter((_, index) => statuses[index]?.follow !== false);
  const openStore = useCallback(
    (slug: string, storeId: string) => openCta({ type: 'STORE_HOME', storeId, link: slug }),
    [openCta],
  );
  if (!stores.length) return null;

  const ground = value['color-basic-0'];
  return (
    <InView
      onChange={isSeen =>
        isSeen && Analytics.impressionEvent({ category: HOME_EVENTS.FOLLOWED, context: id })
      }
      style={styles.place}
    >
      <LinearGradient colors={isSearchEnabled ? [ground, ground] : [ground, '#EDF6F0', '#EDF6F0']}>
        <View style={[styles.content, style]}>
          <FollowWidgetHeader followWidgetInfo={widgetDetails} />
          <IOScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            removeClippedSubviews
            contentContainerStyle={styles.row}
          >
            {stores.slice(0, MOST_TILES).map((store, index) => (
              <WidgetBoundary key={store.id} record={store}>
                <FollowedStore followCardData={store} onPress={openStore} index={index} widgetId={id} />
              </WidgetBoundary>
            ))}
            {stores.length > MOST_TILES && <MoreFollowedStores widgets={stores.slice(MOST_TILES)} />}
          </IOScrollView>
        </View>
        <Divider />
      </LinearGradient>
    </InView>
  );
});

const FollowWidgetHeader = ({
  followWidgetInfo: { title, subtitle },
}: {
  followWidgetInfo: WidgetRecord;
}) => (
  <View style={styles.header}>
    <Text category="h4" weight="bold" color="high" role="heading">
      {title}
    </Text>
    {subtitle ? (
      <View style={styles.subtitle}>
        <Text category="b1" color="medium" numberOfLines={1} style={styles.shrink}>
          {subtitle}
        </Text>
        <SvgIcon icon="HeartFilled" width={16} height={16} color="color-positive-300" />
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: 24 },
  content: { paddingBottom: 24 },
  header: { marginHorizontal: 16, marginBottom: 16, gap: 2 },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  row: { paddingHorizontal: 16, gap: 16 },
});
