import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import type { ApplyFilters } from '@fervola/components/filterSelection';
import { focusOf } from '@fervola/components/focusOf';
import { PaymentSuccessShortcut } from '@fervola/components/PaymentSuccessShortcut';
import { SmartList, type SmartListHandle, type SmartRow } from '@fervola/components/SmartList';
import { SmartListViewStates } from '@fervola/components/SmartListViewStates';
import { COLORS } from '@fervola/design/theme/colors';
import {
  currentLocationVariable,
  isLegacyAppVariable,
  proxyConfigVariable,
  shouldHideBackButton,
} from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { THEME } from '@fervola/shell/AppRoutes';
import {
  logAppsflyerEvent,
  logClevertapEvent,
  startPerfMonitor,
  stopPerfMonitor,
} from '@fervola/shell/analytics/logging';
import {
  LOG_APPSFLYER_EVENT_NAME,
  LOG_EVENT_NAME,
  LOG_SCREEN_NAME,
} from '@fervola/shell/analytics/vocabulary';
import {
  CUSTOM_NR_EVENTS,
  LINKING_URL,
  NATIVE_EVENT_EMIT,
  PERFORMANCE_CONSTANT,
  SCREEN_HEIGHT,
  STATUS_BAR_STYLE,
} from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { hostEvents } from '@fervola/shell/host/hostEvents';
import { useLongAbsence } from '@fervola/shell/useLongAbsence';
import { useConstructor } from '@fervola/shell/utilities/useConstructor';
import { afterInteractions } from '@platform/afterInteractions';
import { useIsInFront } from '@platform/useIsInFront';
import { useIsShown } from '@platform/useIsShown';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { HomeFooterLoader } from './components/feed/HomeFooterLoader';
import { SEARCH_BAR_HEIGHT } from './components/feed/HomeSearchBar';
import { ThemeBackdrop } from './components/feed/ThemeBackdrop';
import { HomeWidgetRenderer } from './components/HomeWidgetRenderer';
import { fetchHomeAhead, forgetHomeAhead, placeOf, readHomeAhead } from './data/homeAhead';
import { useHomeFeed } from './data/useHomeFeed';
import {
  type HomeBase,
  type HomeListing,
  type HomeRow,
  headingPositions,
  isFilterRow,
  isRestaurantRow,
} from './logic/homeRow';
import { tellFirstRow } from './logic/tellFirstRow';
import { useLiteModeOffer } from './useLiteModeOffer';
import { useNativePopUpWidget } from './useNativePopUpWidget';

const { FV_HOME, FERVOLA_HOME } = LOG_SCREEN_NAME;
const HOME_LOAD = [CUSTOM_NR_EVENTS.HOME_LOAD, PERFORMANCE_CONSTANT.CUSTOM_LOAD] as const;
const PAGE_LOAD = [FV_HOME, PERFORMANCE_CONSTANT.PAGE_LOAD] as const;
/** The location header and the search bar, which come first. */
const OWN_ROWS = 2;
const FIRST_SCREENFUL = 5;
/** In ms. Until then the phone loads only what the first screenful shows, above all its pictures. */
const HEAD_START = 500;
const STICKY_ROWS = [1];
const STICKY_FROM = 90;

/** Kinds of row that the server sends, but the home draws from its own data. */
const OWN_KINDS: readonly string[] = ['LocationHeader', 'SearchBar'];

const rowsOf = (answer?: HomeBase | HomeListing | null) =>
  (answer?.data ?? []).filter(
    row => row && 'data' in row && row.data && !OWN_KINDS.includes(row.__typename),
  ) as HomeRow[];

/** The app's first page. After a long absence it starts anew, once the new answer is there. */
export function HomeScreen() {
  const client = useApolloClient();
  const isShown = useIsShown();
  const [visit, setVisit] = useState(1);
  useLongAbsence(async () => {
    await fetchHomeAhead(client);
    if (isShown() && readHomeAhead(placeOf(currentLocationVariable()))) setVisit(count => count + 1);
    else forgetHomeAhead(client);
  });
  return <Home key={visit} />;
}

/** The city's widgets, then its restaurants without end. */
function Home() {
  const location = useReactiveVar(currentLocationVariable);
  const isLegacy = useReactiveVar(isLegacyAppVariable);
  const isBackHidden = useReactiveVar(shouldHideBackButton);
  const config = useReactiveVar(proxyConfigVariable);
  const isInFront = useIsInFront();
  const feed = useHomeFeed(location);
  const { base, listing } = feed;

  const isAnswered = !!base || !!feed.baseError;
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (!isAnswered) return;
    let stopWaiting = () => {};
    const timer = setTimeout(() => {
      stopWaiting = afterInteractions(() => setIsDrawn(true));
    }, HEAD_START);
    return () => {
      clearTimeout(timer);
      stopWaiting();
    };
  }, [isAnswered]);

  const list = useRef<SmartListHandle>(null);
  const [viewable, setViewable] = useState<readonly number[]>([]);
  const [isHeaderSticky, setIsHeaderSticky] = useState(false);
  const [scrollY] = useState(() => new Animated.Value(0));
  const backdropOpacity = scrollY.interpolate({
    inputRange: [0, 100],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  useLoadTraces(isAnswered, viewable, base?.homeLoadMaxWidgetCount);
  useLiteModeOffer();
  const popUpWidget = base?.configs?.POPUP?.data;
  useNativePopUpWidget({ popUpWidget, screenName: FERVOLA_HOME });

  useEffect(() => {
    const { areaName: area, displayableName: locality, city } = location;
    logClevertapEvent(LOG_EVENT_NAME.MERVAN_HOMEPAGE_VIEW, { area, locality });
    logAppsflyerEvent(LOG_APPSFLYER_EVENT_NAME.MERVAN_HOMEPAGE_VIEW, { af_city: city });
  }, [location]);

  useEffect(() => {
    const subscription = hostEvents.addListener(NATIVE_EVENT_EMIT.FERVOLA_BOTTOM_NAV_CLICK, () =>
      list.current?.scrollToIndex({ index: 0, animated: true }),
    );
    return () => subscription.remove();
  }, []);

  const theme = base?.configs?.THEME_DROP?.data;
  // Until the backdrop covers the white page, a header in light colours would be unreadable.
  const [backdrop, setBackdrop] = useState(feed.hasBackdrop ? theme?.backgroundImage : undefined);
  const headerTheme = theme?.theme !== THEME.dark || backdrop === theme.backgroundImage ? theme : undefined;
  const baseRows = useMemo(() => rowsOf(base), [base]);
  const serverRows = useMemo(() => [...baseRows, ...rowsOf(listing)], [baseRows, listing]);
  const hasListing = serverRows.some(isRestaurantRow);
  // While more of the same restaurants come, the filters stay where they are.
  const isListingNew = feed.isListingLoading && !feed.isNextPage;
  const filterRow = serverRows.find(isFilterRow);
  const filterIndex = filterRow ? serverRows.indexOf(filterRow) + OWN_ROWS : -1;
  const showStickyFilter =
    filterIndex > 0 &&
    config?.isFilterSticky !== false &&
    viewable.length > 0 &&
    viewable.every(index => index > filterIndex + 1);

  // After a filter further down, the list scrolls to its start, so that the diner sees the new results.
  const listStart = useRef<number>(undefined);
  listStart.current = showStickyFilter ? OWN_ROWS + baseRows.length : undefined;
  const { applyFilters } = feed;
  const applyHomeListingFilters: ApplyFilters = useCallback(
    (selected, sort) => {
      const index = listStart.current;
      if (index) list.current?.scrollToIndex({ index, viewOffset: SEARCH_BAR_HEIGHT, animated: false });
      applyFilters(selected, sort);
    },
    [applyFilters],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the retry goes with the failure.
  const rows: HomeRow[] = useMemo(
    () => [
      {
        __typename: 'LocationHeader',
        data: {
          hideBackButton: isLegacy || isBackHidden,
          brenzoYelvoCta: isLegacy ? undefined : base?.brenzoYelvoCTA,
          location,
          theme: headerTheme,
        },
      },
      {
        __typename: 'SearchBar',
        data: {
          isHeaderSticky,
          showStickyFilter,
          homeListingLoading: isListingNew,
          subheaderData: filterRow,
        },
      },
      ...(feed.baseError && hasListing
        ? [{ __typename: 'FailedWidgets' as const, data: { retry: feed.loadBase } }]
        : []),
      ...serverRows,
    ],
    [
      feed.baseError,
      hasListing,
      serverRows,
      filterRow,
      isHeaderSticky,
      showStickyFilter,
      isListingNew,
      isLegacy,
      isBackHidden,
      base?.brenzoYelvoCTA,
      location,
      headerTheme,
    ],
  );

  const headings = useMemo(() => headingPositions(rows), [rows]);
  // The list keeps the listener that it mounts with, so that one reads this ref.
  const latestHeadings = useRef(headings);
  latestHeadings.current = headings;

  if (base?.mervanNotServicable) return <NotServiceable />;

  const renderRow = ({ item, index, viewState }: SmartRow<HomeRow>) => (
    <HomeWidgetRenderer
      widgetCard={item}
      index={index}
      applyHomeListingFilters={applyHomeListingFilters}
      isInViewport={isInFront && viewState !== SmartListViewStates.UNFOCUSSED}
      viewState={focusOf(viewState, isInFront, isRestaurantRow(rows[index - 1]))}
      showStickyFilter={showStickyFilter}
      hasListing={hasListing}
      headingPosition={headings[index] ?? 0}
      journeyId={base?.jid}
    />
  );

  return (
    <FvPageWrapper
      safeAreaEdges={['left', 'right']}
      showStatusBar
      barStyle={STATUS_BAR_STYLE.DARK_CONTENT}
      statusBarBackgroundColor={COLORS.light.background_Primary}
    >
      <ThemeBackdrop bgImage={theme?.backgroundImage} opacity={backdropOpacity} onDrawn={setBackdrop} />
      <SmartList
        ref={list}
        dataList={isDrawn ? rows : rows.slice(0, FIRST_SCREENFUL)}
        renderItem={renderRow}
        dependencies={[rows, isInFront]}
        initialNumToRender={FIRST_SCREENFUL}
        maxToRenderPerBatch={2}
        stickyHeaderIndices={STICKY_ROWS}
        scrollThresholdTrigger={STICKY_FROM}
        onScrollThresholdReached={setIsHeaderSticky}
        onScroll={({ nativeEvent }) => {
          scrollY.setValue(nativeEvent.contentOffset.y);
          setIsDrawn(true);
        }}
        onViewRestaurantViewableItemsChanged={(firstIndex, _type, items, first) => {
          // While the next page loads, perhaps only its outline is in view, and nothing is reported: the last
          // rows lie above it.
          if (items.length) setViewable(items.flatMap(({ index }) => index ?? []));
          tellFirstRow(first, firstIndex, latestHeadings.current[firstIndex ?? -1] ?? 0);
        }}
        onEndReachedThreshold={0.5}
        onEndReached={isDrawn ? feed.loadNextPage : undefined}
        retryRows={feed.hasPageFailed ? feed.loadNextPage : undefined}
        ListFooterComponent={isDrawn || !base ? <Footer feed={feed} hasListing={hasListing} /> : undefined}
      />
      {config?.showPaymentShortcut && (
        <PaymentSuccessShortcut
          durationForShortcut={config.durationForShortcut}
          sourceScreen={FERVOLA_HOME}
        />
      )}
    </FvPageWrapper>
  );
}

/** Times the page until its first data, and the home until the row that the server names is seen. */
function useLoadTraces(hasAnswer: boolean, viewable: readonly number[], lastRow?: number | null) {
  const isHomeTimed = useRef(true);
  useConstructor(() => {
    startPerfMonitor(...HOME_LOAD);
    startPerfMonitor(...PAGE_LOAD);
  });
  useEffect(() => {
    if (hasAnswer) stopPerfMonitor(...PAGE_LOAD);
  }, [hasAnswer]);
  useEffect(() => {
    if (!isHomeTimed.current || lastRow == null || !viewable.includes(lastRow)) return;
    isHomeTimed.current = false;
    stopPerfMonitor(...HOME_LOAD);
  }, [viewable, lastRow]);
}

function Footer({ feed, hasListing }: { feed: ReturnType<typeof useHomeFeed>; hasListing: boolean }) {
  const texts = useUpdatedLocalization('COMMON');
  if (feed.isBaseLoading || feed.isListingLoading) {
    return (
      <HomeFooterLoader
        homeBaseLoading={feed.isBaseLoading}
        homeListingLoading={feed.isListingLoading}
        endDataFetch={feed.isNextPage}
      />
    );
  }
  if (hasListing) return <View style={styles.space} />;
  if (feed.baseError) return <ErrorComponent containerStyle={styles.error} handleClick={feed.loadBase} />;
  if (feed.listingError)
    return <ErrorComponent containerStyle={styles.error} handleClick={feed.retryListing} />;
  return (
    <>
      {feed.listing?.data && (
        <ErrorComponent
          title={texts.no_result_found_primary_text}
          description={texts.no_result_found_secondary_text}
          hasButton={false}
          isSearchError
        />
      )}
      <View style={styles.space} />
    </>
  );
}

function NotServiceable() {
  const texts = useUpdatedLocalization('COMMON');
  return (
    <ErrorComponent
      containerStyle={styles.error}
      title={texts.fervola_not_present_title}
      description={texts.fervola_not_present_description}
      buttonText={texts.fervola_not_present_btn_title}
      handleClick={() => handleNavigation(LINKING_URL.dovezuZavozoLocation)}
    />
  );
}

const styles = StyleSheet.create({
  space: { padding: 24 },
  error: { height: SCREEN_HEIGHT - 90 },
});
