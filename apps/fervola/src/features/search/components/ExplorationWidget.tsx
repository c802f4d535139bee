import type { SmartListViewState } from '@fervola/components/SmartListViewStates';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { RestaurantTile } from '@fervola/features/home/RestaurantTile';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { RestaurantServiceabilityStatus } from '@fervola/shell/constants';
import { SEARCH_RESULT_TYPE, WIDGET_TYPE } from '@fervola/shell/enumerations';
import { useOnMount } from '@platform/useOnMount';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pushRecentSearchToStore } from '../data/useAsyncStorage';
import type { ResultRow } from '../data/useSearchExplorationHook';
import { searchIds } from '../logic/searchIds';

type Search = {
  /** The type in the route's params. */
  type: string;
  query: string;
  requestId?: string;
};
type Props = Search & {
  widgetCard: ResultRow;
  index: number;
  viewState: SmartListViewState;
  searchKeyword: string;
  searchEntityType: string;
};

const { SEARCH_EXPLORATION } = LOG_SCREEN_NAME;

/** One row of the results; nothing for a kind that this version doesn't know. */
export const ExplorationWidget = memo(function ExplorationWidget({ widgetCard, ...props }: Props) {
  switch (widgetCard.__typename) {
    case WIDGET_TYPE.ExplorationHeaderTitle:
      return <ExplorationHeader title={widgetCard.data?.title ?? ''} {...props} />;
    case WIDGET_TYPE.MervanYelvoRestaurant:
      return <ResultTile widgetCard={widgetCard} {...props} />;
    default:
      return null;
  }
});

type RestaurantRow = Extract<ResultRow, { __typename: 'MervanYelvoRestaurant' }>;
type RowStyle = StyleProp<ViewStyle> & { restoTitleContainer?: StyleProp<ViewStyle> };

function ResultTile({
  widgetCard,
  index,
  ...props
}: Omit<Props, 'widgetCard'> & { widgetCard: RestaurantRow }) {
  const { viewState, query, requestId, searchKeyword, searchEntityType } = props;
  const { info, cta, type, rId } = widgetCard.data ?? {};
  const rowStyle = widgetCard.styles as RowStyle | null;
  if (!info) return null;

  function remember() {
    if (info?.serviceability?.status === RestaurantServiceabilityStatus.UNSERVICEABLE) return;
    pushRecentSearchToStore({ label: info?.name ?? '', type: SEARCH_RESULT_TYPE.RESTAURANT, id: info?.id });
  }

  return (
    <View style={[rowStyle?.restoTitleContainer, styles.row, rowStyle]}>
      <RestaurantTile
        testID="widgetTile"
        sourceScreen={SEARCH_EXPLORATION}
        info={{ ...info, distance: info.locationInfo?.distanceString }}
        mediaArr={info.mediaFiles}
        offers={info.offerInfoV2}
        type={type ?? ''}
        rId={rId ?? undefined}
        ctaLink={cta?.link ?? ''}
        clickedIndex={index}
        indexOfRxInListing={index}
        viewState={viewState}
        requestId={requestId}
        query={query}
        searchKeyword={searchKeyword}
        searchEntityType={searchEntityType}
        rxAutoScrollEnabled={proxyConfigVariable()?.rxAutoScrollEnabled}
        handlePress={remember}
      />
    </View>
  );
}

function ExplorationHeader({ title, requestId, type, query }: Search & { title: string }) {
  useOnMount(() => {
    if (type.toLowerCase() !== SEARCH_RESULT_TYPE.RESTAURANT.toLowerCase()) return;
    const context = convertJsonToString({ requestId, rId: query, ...searchIds() });
    logImpression(EVENTS.SIMILAR_RESTROS_VIEW, { screen: SEARCH_EXPLORATION, position: 0, context });
  });

  return (
    <Text variant="header_H5" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  );
}

const backgroundColor = COLORS.light.background_Primary;

const styles = StyleSheet.create({
  row: { backgroundColor },
  title: { paddingTop: 20, paddingBottom: 8, paddingHorizontal: 16, backgroundColor },
});
