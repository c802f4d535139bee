import { afterInteractions } from '@platform/afterInteractions';
import { PullToRefresh } from '@platform/PullToRefresh';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartCountTextContext } from '@storefront/features/cart/data/CartCountContext';
import { getHomePageLoadEventName } from '@storefront/navigation/loadEvents';
import { useBottomBarScroll } from '@storefront/navigation/main-tabs/BottomBarScrollContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { stopPerfMarker } from '@storefront/shell/performance';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { useIsDrawn } from '@storefront/ui-kit/hooks/useIsDrawn';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { ViewableItemsContext } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { use, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FIRST_ROWS, SCROLL_EVENT_THROTTLE } from '../constants';
import { COPIES } from '../copies';
import { useSearchHomeContext } from '../data/SearchHomeContext';
import { useFetchDorivHome, useGetWidgets } from '../data/useFetchDorivHome';
import { useFetchUserActiveOrderDetails } from '../data/useFetchUserActiveOrderDetails';
import { HOME_EVENTS } from '../events';
import { isFloatingHeader } from '../logic/isFloatingHeader';
import { isSearchEnabled } from '../logic/isSearchEnabled';
import { enrichKeywordWidgetCta } from '../logic/pre-search/transformPreSearchScreenServerResponse';
import { useOnboardingStoriesContext } from '../OnboardingStoriesContext';
import type { WidgetRecord } from '../widgets/widgetRecord';
import { HomeHeader, type HomeHeaderHandle } from './HomeHeader';
import { HomeRow } from './HomeRow';
import { ROW_HEIGHT } from './masthead/BasicHeader';
import { useAutoplayMastheadLottie } from './masthead/useAutoplayMastheadLottie';
import { useHomeNavigation } from './useHomeNavigation';
import { useNavigationHeader } from './useNavigationHeader';
import { useSearchAnimation } from './useSearchAnimation';

const VIEWABILITY = { itemVisiblePercentThreshold: 25, minimumViewTime: 200, waitForInteraction: true };

const WINDOWS_AHEAD = 7;

const keyOf = ({ id }: WidgetRecord) => id;

/** The server's feed as one list. */
export function DorivHomeContent() {
  const [home, refresh] = useFetchDorivHome();
  const navigation = useHomeNavigation();
  const received = useGetWidgets(home);
  const widgets = useMemo(
    () =>
      received.map(widget =>
        widget.type === 'KEYWORDS_WIDGET'
          ? enrichKeywordWidgetCta(widget, q => navigation.navigate('Search', { q }))
          : widget,
      ),
    [received, navigation],
  );
  const { showSearch } = isSearchEnabled(home);

  const { value: theme } = useTheme();
  const { onViewableItemsChanged } = use(ViewableItemsContext);
  const { animatedValue, onAnimate } = useSearchAnimation();
  const { isOpen: areStoriesOpen } = useOnboardingStoriesContext();
  const [isSearchPressed, setIsSearchPressed] = useState(false);
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const list = useRef<FlatList<WidgetRecord>>(null);
  const header = useRef<HomeHeaderHandle>(null);
  const scrollY = useRef(0);
  const { top } = useSafeAreaInsets();
  const headerLayout = useMemo(() => ({ height: top + ROW_HEIGHT }), [top]);
  useAutoplayMastheadLottie();

  // The rest is drawn in idle time. While the shopper scrolls there is none, so scrolling draws it, too.
  const [isScrolled, setIsScrolled] = useState(false);
  const isDrawn = useIsDrawn() || isScrolled;

  const scrollToIndex = useCallback((y: number) => {
    list.current?.scrollToOffset({ offset: y === 0 ? 0 : scrollY.current + y - 100, animated: true });
  }, []);

  const onSearchWidgetPress = useCallback(() => {
    setIsSearchPressed(true);
    Analytics.clickEvent({ category: HOME_EVENTS.SEARCH_BAR });
    navigation.navigate('Search', {});
  }, [navigation]);

  const { setCartCountText } = useCartCountTextContext();
  const cartCountText = home.bottomBarInfo?.cartCountDisplayText;
  useEffect(() => {
    if (cartCountText) setCartCountText(cartCountText);
  }, [cartCountText, setCartCountText]);
  useEffect(() => stopPerfMarker(getHomePageLoadEventName()), []);

  const { fetch: fetchActiveOrder } = useFetchUserActiveOrderDetails();
  useEffect(() => afterInteractions(fetchActiveOrder), [fetchActiveOrder]);

  useEffect(() => {
    if (!areStoriesOpen) return;
    scrollToIndex(0);
    onAnimate({ type: 'normal' });
    return () => onAnimate({ type: 'reverse' });
  }, [areStoriesOpen, scrollToIndex, onAnimate]);

  const followHeader = useNavigationHeader(showSearch, isFloatingHeader(widgets), headerLayout.height);
  const moveTabBar = useBottomBarScroll('Explore');
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrollY.current = event.nativeEvent.contentOffset.y;
    setIsScrolled(true);
    // Called by hand, as the list doesn't count a mouse wheel as an interaction.
    list.current?.recordInteraction();
    const headerStyle = followHeader(scrollY.current);
    if (showSearch) header.current?.onScroll(event, headerStyle);
    moveTabBar(event);
  };

  return (
    <>
      {showSearch && <SearchEntry />}
      {isDrawn && <HomeHeader ref={header} height={headerLayout.height} />}
      <IOFlatList
        ref={list}
        testID="home-feed"
        data={widgets}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <HomeRow
            widget={item}
            index={index}
            animatedValue={animatedValue}
            canAnimate={showSearch}
            onlyFades={!isSearchPressed}
            layout={headerLayout}
            scrollToIndex={scrollToIndex}
            onSearchWidgetPress={onSearchWidgetPress}
          />
        )}
        ListEmptyComponent={
          <GenericErrorView title={COPIES.EMPTY_TITLE} message={COPIES.EMPTY_TEXT} onRetry={refresh} />
        }
        initialNumToRender={FIRST_ROWS}
        windowSize={isDrawn ? WINDOWS_AHEAD : 1}
        maxToRenderPerBatch={5}
        removeClippedSubviews
        bounces={false}
        overScrollMode="never"
        refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
        onScroll={onScroll}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={onViewableItemsChanged}
        contentContainerStyle={[
          styles.content,
          { backgroundColor: theme['color-basic-0'], paddingBottom: tabBarHeight + 24 },
        ]}
      />
    </>
  );
}

/**
 * Tells the widgets that the feed has a search field. A component of its own, so that the feed isn't drawn
 * again.
 */
function SearchEntry() {
  const { enableSearch } = useSearchHomeContext();
  useEffect(enableSearch, [enableSearch]);
  return null;
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
