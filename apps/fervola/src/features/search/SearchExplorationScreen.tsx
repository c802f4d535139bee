import { EmptyPage } from '@fervola/components/EmptyPage';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { useNativeBars } from '@fervola/components/FvStatusBar';
import { focusOf } from '@fervola/components/focusOf';
import { SmartList, type SmartRow } from '@fervola/components/SmartList';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { getCurrentRouteName } from '@fervola/shell/navigation';
import { capitalizeFirstLetter } from '@fervola/shell/utilities/capitalizeFirstLetter';
import { getDecodedValue } from '@fervola/shell/utilities/getDecodedValue';
import { withSplashRemoval } from '@fervola/shell/withSplashRemoval';
import { useIsInFront } from '@platform/useIsInFront';
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExplorationShimmer } from './components/ExplorationShimmer';
import { ExplorationWidget } from './components/ExplorationWidget';
import { type ResultRow, useSearchExplorationHook } from './data/useSearchExplorationHook';
import { searchIds } from './logic/searchIds';
import type { SearchParams } from './logic/searchParams';

/** Reports presses on the search's own buttons. */
export type ResultsHandle = { callCrossClickedEvent: (event: AnalyticsEvent, source?: string) => void };

type Props = {
  ref?: Ref<ResultsHandle>;
  params: SearchParams;
  /** The search field's placeholder. */
  placeHolderText: string;
  /** The text that the diner typed. */
  searchKeyword: string;
  /** The kind of the suggestion that was picked last. */
  searchEntityType: string;
};

const { SEARCH_EXPLORATION, RN_SEARCH_SRP } = LOG_SCREEN_NAME;

const isRestaurant = (row?: ResultRow) => row?.__typename === WIDGET_TYPE.MervanYelvoRestaurant;

/** The results for the picked suggestion. */
export const SearchExplorationScreen = withSplashRemoval(function SearchExplorationScreen({
  ref,
  params: { type = '', query = '', submitAction },
  placeHolderText,
  searchKeyword,
  searchEntityType,
}: Props) {
  useNativeBars({ barStyle: STATUS_BAR_STYLE.DARK_CONTENT });
  const nothingFound = useUpdatedLocalization('SEARCH.ErrorMessage');
  const value = getDecodedValue(query);
  const results = useSearchExplorationHook(
    capitalizeFirstLetter(type),
    value,
    submitAction ?? null,
    answer => {
      if (!answer?.requestId) return;
      const context = { typeOfSrp: type, requestId: answer.requestId, name: value, ...searchIds() };
      logImpression(EVENTS.SRP_PAGE, {
        screen: SEARCH_EXPLORATION,
        position: 0,
        context: convertJsonToString(context),
      });
    },
  );
  const { explorationData, requestId, isLoading, isError, handleError } = results;
  usePageLoadLogging(SEARCH_EXPLORATION, explorationData, undefined);
  // Where the host opened the results, it has also started this trace.
  usePageLoadLogging(RN_SEARCH_SRP, explorationData, isError, !AppGlobals.isNativeNavigated, true);

  const latestRequestId = useRef(requestId);
  latestRequestId.current = requestId;

  useImperativeHandle(ref, () => ({
    callCrossClickedEvent(event, source) {
      const context = { source, requestId: latestRequestId.current, ...searchIds() };
      logClickEvent(event, { screen: getCurrentRouteName(), context: convertJsonToString(context) });
    },
  }));

  function tellFirstRow(index: number | undefined, row: ResultRow | undefined) {
    if (row?.__typename !== WIDGET_TYPE.MervanYelvoRestaurant) return;
    const { info, type: kind, rId, requestId: rowRequestId } = row.data ?? {};
    const wishlisted = info?.isFavourite === true ? 'true' : 'false';
    const position = getPosition(index);
    if (kind === 'similar-restros') {
      const context = { rId, similar_rid: info?.id, requestId: rowRequestId, ...searchIds(), wishlisted };
      const text = convertJsonToString(context);
      logImpression(EVENTS.SIMILAR_RESTROS_ITEM_VIEW, {
        screen: SEARCH_EXPLORATION,
        position,
        context: text,
      });
      return;
    }
    const context = {
      searchedValue: placeHolderText,
      id: info?.id,
      entity_type: searchEntityType,
      query: searchKeyword,
      ...searchIds(),
      requestId: latestRequestId.current ?? '',
      wishlisted,
    };
    logImpression(EVENTS.VIEW_RESTRO_LIST, {
      screen: SEARCH_EXPLORATION,
      position,
      context: convertJsonToString(context),
    });
  }

  const isInFront = useIsInFront();
  const rows = useMemo(() => explorationData?.data?.filter(row => row !== null) ?? [], [explorationData]);

  if (!rows.length) {
    if (isLoading) return <ExplorationShimmer />;
    return isError ? (
      <ErrorComponent handleClick={handleError} />
    ) : (
      <EmptyPage {...nothingFound} hasButton={false} />
    );
  }

  const renderRow = ({ item, index, viewState }: SmartRow<ResultRow>) => (
    <ExplorationWidget
      widgetCard={item}
      index={index}
      viewState={focusOf(viewState, isInFront, isRestaurant(rows[index - 1]))}
      type={type}
      query={query}
      requestId={requestId}
      searchKeyword={searchKeyword}
      searchEntityType={searchEntityType}
    />
  );

  return (
    <View testID="exploration" style={styles.page}>
      <SmartList
        dataList={rows}
        renderItem={renderRow}
        dependencies={[rows, isInFront]}
        recordEachImpression
        onViewRestaurantViewableItemsChanged={(index, _type, _viewable, first) => tellFirstRow(index, first)}
        onEndReachedThreshold={0.3}
        onEndReached={results.handlePagination}
        retryRows={isError && !isLoading ? handleError : undefined}
        ListFooterComponent={isLoading ? <ExplorationShimmer /> : undefined}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.light.background_Secondary },
});
