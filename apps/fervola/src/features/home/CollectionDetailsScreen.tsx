import { EmptyPage } from '@fervola/components/EmptyPage';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { focusOf } from '@fervola/components/focusOf';
import { IconButton } from '@fervola/components/IconButton';
import { RestaurantTileShimmer } from '@fervola/components/RestaurantTileShimmer';
import { SmartList, type SmartRow } from '@fervola/components/SmartList';
import { SmartListViewStates } from '@fervola/components/SmartListViewStates';
import { SortAndFilter } from '@fervola/components/SortAndFilter';
import { IconType } from '@fervola/design/Icon';
import { COLORS } from '@fervola/design/theme/colors';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logAppsflyerEvent, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_APPSFLYER_EVENT_NAME, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { goBack } from '@fervola/shell/navigation';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useIsInFront } from '@platform/useIsInFront';
import { useOnMount } from '@platform/useOnMount';
import {
  type ComponentProps,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, type ListViewToken, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CollectionDetailsShimmer } from './CollectionDetailsShimmer';
import type { SiblingPress } from './components/collection/CollectionCarouselStrip';
import { CollectionHeader } from './components/collection/CollectionHeader';
import { CollectionStickyAppBar, stickyBarHeight } from './components/collection/CollectionStickyAppBar';
import { CollectionWidget } from './components/collection/CollectionWidget';
import { type CollectionParams, useCollection } from './data/useCollection';
import {
  type Collection,
  type CollectionRow,
  isFilterRow,
  isRestaurantRow,
  isTicketRow,
  rowsOf,
} from './logic/collectionRow';
import { tellCollectionRows } from './logic/tellCollectionRows';
import { useSearchNavigation } from './useSearchNavigation';

type Props = { route: { params: CollectionParams } };

const { COLLECTION_DETAILS, COLLECTION_SORT_FILTER, RN_COLLECTION_LOAD } = LOG_SCREEN_NAME;
const DIRECTION_FROM = 120;

/** A collection's restaurants, with the collections related to it. */
export function CollectionDetailsScreen({ route }: Props) {
  const { collectionId: routeId, collectionInfo } = route.params;
  const isInFront = useIsInFront();
  const { top } = useSafeAreaInsets();
  const { navigateToSearch } = useSearchNavigation({});
  const lastPosition = useRef<number | null>(null);

  function logAnswer(answer: Collection | null) {
    const { collectionId, title } = answer?.collectionHeader?.data ?? {};
    const context = convertJsonToString({
      collection_id: collectionId ?? '',
      collection_name: title ?? '',
      entry_source: collectionInfo,
      globalSearchId: AppGlobals.globalSearchTrackingId,
    });
    lastPosition.current = null;
    logImpression(EVENTS.COLLECTION, { screen: COLLECTION_DETAILS, context });
  }

  const feed = useCollection(route.params, logAnswer);
  const { collection, collectionId, header, isLoading, isNextPage } = feed;
  usePageLoadLogging(COLLECTION_DETAILS, collection, feed.hasFailed);
  usePageLoadLogging(RN_COLLECTION_LOAD, collection, feed.hasFailed, !AppGlobals.isNativeNavigated, true);

  useOnMount(() => {
    const { MERVAN_AF_TOLQ_COLLECTION_LISTING_PAGE_VIEW } = LOG_APPSFLYER_EVENT_NAME;
    logAppsflyerEvent(MERVAN_AF_TOLQ_COLLECTION_LISTING_PAGE_VIEW, {
      af_city: currentLocationVariable().city,
      af_collection_id: routeId,
    });
  });

  const rows = useMemo(() => rowsOf(collection), [collection]);
  const filterIndex = rows.findIndex(isFilterRow);
  const filterData = rows.find(isFilterRow)?.data;
  const firstRestaurant = rows.findIndex(row => isRestaurantRow(row) && row.indexOfRxInListing === 1);
  const listPosition = firstRestaurant + 1 || AppGlobals.restroListWidgetPosition;
  useLayoutEffect(() => {
    // The tiles of every later page report this position, too.
    if (isInFront) AppGlobals.restroListWidgetPosition = listPosition;
  }, [listPosition, isInFront]);
  const { headerData } = header;

  const [viewable, setViewable] = useState<readonly number[]>([]);
  const [isDown, setIsDown] = useState(false);
  const [scrollY] = useState(() => new Animated.Value(0));
  const isRefetching = isLoading && !isNextPage;
  const showStickyHeader = !isRefetching && viewable.length > 0 && viewable[0] !== 0;
  const showStickyFilter =
    filterIndex > -1 && showStickyHeader && viewable.every(index => index > filterIndex);
  const filterOpacity = useFade(showStickyFilter);
  useEffect(() => {
    // The new list begins at its top.
    if (!isRefetching) return;
    setViewable([]);
    scrollY.setValue(0);
  }, [isRefetching, scrollY]);

  // The list keeps the listener that it mounts with, so that one calls this ref.
  const follow = useRef((_items: ListViewToken[]) => {});
  follow.current = items => {
    // While the next page loads, perhaps only its outline is in view, and nothing is reported: the last rows
    // lie above it.
    if (items.length) setViewable(items.flatMap(({ index }) => index ?? []));
    const place = { collectionId, header: headerData, entrySource: collectionInfo };
    lastPosition.current = tellCollectionRows(items, place, lastPosition.current);
  };

  const latestId = useRef(collectionId);
  latestId.current = collectionId;
  const onBackButtonPress = useCallback(() => {
    goBack();
    logClickEvent(EVENTS.BACK_CLICK, { screen: COLLECTION_DETAILS, context: latestId.current });
  }, []);
  const onSearchTap = useCallback(() => {
    navigateToSearch();
    logClickEvent(EVENTS.SEARCH_RESTRO_CLICK, { screen: COLLECTION_DETAILS });
  }, [navigateToSearch]);
  const showSibling: SiblingPress = (id, link) => (id ? feed.showSibling(id, link) : handleNavigation(link));

  const hasNothing = collection === null ? !header.carouselData : collection === undefined && feed.hasFailed;
  if (hasNothing) return <ErrorComponent hasBackButton handleClick={feed.retry} />;

  const masthead = {
    HeaderComponent: (
      <CollectionHeader
        imageUrl={headerData?.imageId}
        title={headerData?.title}
        onBackButtonPress={onBackButtonPress}
        isShowTitleImage={collection?.isShowTitleImage}
        cachedHeaderData={header}
        handleNewCollectionClick={showSibling}
        collectionId={collectionId}
        collectionEntrySource={collectionInfo}
      />
    ),
    HeaderRightComponent: (
      <IconButton
        testID="searchHandler"
        type={IconType.searchUnfilled}
        size={20}
        accessibilityLabel="Search"
        handlePress={onSearchTap}
        customStyle={[styles.search, !!header.collectionDetailHeader?.imageId && styles.searchByLogo]}
      />
    ),
  };
  // A row gets only what changes for it, so that the others aren't drawn again while the list moves.
  const renderRow = ({ item, index, viewState }: SmartRow<CollectionRow>) => (
    <CollectionWidget
      widgetCard={item}
      index={index}
      viewState={focusOf(viewState, isInFront, isRestaurantRow(rows[index - 1]))}
      isInViewport={isInFront && viewState !== SmartListViewStates.UNFOCUSSED}
      isDown={isFilterRow(item) && isDown}
      collectionEntrySource={collectionInfo}
      collectionHeaderData={headerData}
      collectionId={collectionId}
      applyCollectionFilters={feed.applyCollectionFilters}
      listPosition={listPosition}
      {...(index === 0 && masthead)}
    />
  );

  // The first row is the masthead.
  const hasList = !isRefetching && rows.length > 1;
  return (
    <FvPageWrapper
      safeAreaEdges={['bottom']}
      showStatusBar
      barStyle={STATUS_BAR_STYLE.DARK_CONTENT}
      statusBarBackgroundColor={COLORS.light.background_Primary}
    >
      <CollectionStickyAppBar
        headerTitle={headerData?.title ?? header.collectionDetailHeader?.title ?? ''}
        showStickyHeader={showStickyHeader}
        showStickyFilter={showStickyFilter}
        opacity={scrollY.interpolate({ inputRange: [0, 100], outputRange: [0, 1], extrapolate: 'clamp' })}
        handleBackPress={onBackButtonPress}
        onSearchTap={onSearchTap}
      />
      {filterData && showStickyFilter && (
        <Animated.View
          style={[styles.floatingFilter, { top: stickyBarHeight(top) - 10, opacity: filterOpacity }]}
        >
          <SortAndFilter
            {...filterData}
            applyFilters={feed.applyCollectionFilters}
            sourceScreen={COLLECTION_SORT_FILTER}
            isDown
          />
        </Animated.View>
      )}
      {hasList ? (
        <SmartList
          dataList={rows}
          renderItem={renderRow}
          recordEachImpression
          dependencies={[rows, isInFront, showStickyFilter, showStickyHeader, isDown, collectionId]}
          stickyHeaderIndices={filterIndex > -1 ? [filterIndex] : undefined}
          isDirectionNeeded
          scrollThresholdTrigger={DIRECTION_FROM}
          getDirection={direction => setIsDown(direction === 'down')}
          onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
          onViewRestaurantViewableItemsChanged={(_first, _type, items) => follow.current(items)}
          onEndReachedThreshold={0.5}
          onEndReached={feed.loadNextPage}
          retryRows={feed.hasPageFailed ? feed.loadNextPage : undefined}
          ListFooterComponent={
            <Footer
              isLoading={isLoading}
              isEmpty={
                (feed.restaurantCount ?? 0) <= 0 &&
                !rows.some(row => isRestaurantRow(row) || isTicketRow(row))
              }
            />
          }
        />
      ) : (
        !isLoading &&
        collection !== undefined && <NothingFound hasBackButton handleBackClick={onBackButtonPress} />
      )}
      {isRefetching && <CollectionDetailsShimmer showCollection={false} />}
    </FvPageWrapper>
  );
}

function useFade(isShown: boolean) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: isShown ? 1 : 0, duration: 200, useNativeDriver: NATIVE_DRIVER };
    const animation = Animated.timing(opacity, timing);
    animation.start();
    return () => animation.stop();
  }, [isShown, opacity]);
  return opacity;
}

function Footer({ isLoading, isEmpty }: { isLoading: boolean; isEmpty: boolean }) {
  if (isLoading) {
    return (
      <View style={styles.tiles}>
        <RestaurantTileShimmer count={2} />
      </View>
    );
  }
  return isEmpty ? (
    <View style={styles.empty}>
      <NothingFound hasButton={false} />
    </View>
  ) : null;
}

function NothingFound(props: ComponentProps<typeof EmptyPage>) {
  const { title } = useUpdatedLocalization('SEARCH.ErrorMessage');
  return <EmptyPage title={title} description="" {...props} />;
}

const styles = StyleSheet.create({
  search: { position: 'absolute', right: 8, top: 7, width: 40, height: 40 },
  searchByLogo: { top: 34 },
  floatingFilter: { position: 'absolute', left: 0, right: 0, zIndex: 2 },
  tiles: { paddingHorizontal: 16 },
  empty: { paddingTop: 80 },
});
