import { CarouselIndicator } from '@fervola/components/CarouselIndicator';
import { insetOf } from '@fervola/components/insetOf';
import { SmartList, type SmartListHandle } from '@fervola/components/SmartList';
import { SnapCarousel } from '@fervola/components/SnapCarousel';
import { useAutoScroll } from '@fervola/components/useAutoScroll';
import { WidgetHeader } from '@fervola/components/WidgetHeader';
import { ErrorBoundary } from '@fervola/design/ErrorBoundary';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { asAd, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_CONFIGS, FEATURED_WIDGET_TYPE, WINDOW_WIDTH } from '@fervola/shell/constants';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { memo, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { FeaturedCollectionCard } from './components/featured/FeaturedCollectionCard';
import { FeaturedRestaurantCard } from './components/featured/FeaturedRestaurantCard';
import { type FeaturedData, type FeaturedRestaurant, featuredContext, serverStyle } from './logic/featured';

type Props = {
  data?: FeaturedData | null;
  isInViewport: boolean;
  verticalPosition: number;
  sourceScreen: string;
  /** How the diner came to the collection. */
  collectionEntrySource?: { sn?: string | null; w?: string | null } | null;
};
type Body = Props & { data: FeaturedData; restaurants: FeaturedRestaurant[] };

const { FV_HOME, COLLECTION_DETAILS } = LOG_SCREEN_NAME;
const AREA = { queryName: 'FeaturedRestaurantWidget' };
const ADS_INTERVAL = 3000;

/** Advertised and recommended restaurants. */
export const FeaturedRestaurantWidget = memo(function FeaturedRestaurantWidget(props: Props) {
  const { data } = props;
  if (!data) return null;
  const { header, styles: server } = data;
  const restaurants = data.restaurants?.filter(restaurant => restaurant !== null) ?? [];
  const body = { ...props, data, restaurants };
  return (
    <ErrorBoundary error={AREA}>
      <View style={[styles.widget, serverStyle(server?.containerStyles)]}>
        <WidgetHeader
          title={header?.title}
          subtitle={header?.subtitle}
          titleTextVariant={getVariant(header?.headerStyling?.titleFontName, 'header_H5')}
          titleTextStyle={
            [
              serverStyle(server?.titleStyles),
              serverStyle(header?.headerStyling?.titleStyle as object),
            ] as StyleProp<TextStyle>
          }
          subtitleTextVariant="body_B2_Reg"
          customHeaderStyle={serverStyle(server?.customHeaderStyle)}
          showSeparator={header?.headerStyling?.showSeparator}
        />
        {data.widgetType === FEATURED_WIDGET_TYPE.COLLECTION_ADS ? (
          <CollectionAds {...body} />
        ) : (
          <Posters {...body} />
        )}
      </View>
    </ErrorBoundary>
  );
});

function Posters({ data, restaurants, isInViewport, verticalPosition, sourceScreen }: Body) {
  const { flags, styles: server, header } = data;
  const isMoving = !!flags?.isAutoScrollEnabled;
  const list = useRef<SmartListHandle>(null);
  const [interval, setInterval] = useState(
    flags?.autoScrollTimeoutDuration || DEFAULT_CONFIGS.defaultScrollTimeout,
  );
  const { currentIndex, setCurrentIndex, setStopScroll, onMomentumScrollEnd } = useAutoScroll(
    restaurants.length,
    list,
    isMoving && isInViewport,
    interval,
    undefined,
    WIDGET_TYPE.GridWidget_FeaturedFervolaRestaurants,
  );
  const isTold = useRef(false);
  const lastTold = useRef<number | undefined>(undefined);

  const contextOf = (restaurant: FeaturedRestaurant) =>
    featuredContext(restaurant, {
      ovp: getPosition(verticalPosition),
      ...(!restaurant.isPromoted && { cndid: restaurant.restaurantId ?? undefined }),
    });
  const tell = (restaurant: FeaturedRestaurant, index: number) =>
    logImpression(asAd(EVENTS.FEATURED_ITEM_VIEW, restaurant.isPromoted), {
      screen: FV_HOME,
      position: index + 1,
      context: contextOf(restaurant),
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: as it comes into sight and leaves it.
  useEffect(() => {
    if (isInViewport && !isTold.current && sourceScreen === FV_HOME) {
      isTold.current = true;
      lastTold.current = 0;
      logImpression(EVENTS.FEATURED_WIDGET_VIEW, {
        screen: FV_HOME,
        position: verticalPosition,
        context: header?.title ?? undefined,
      });
      if (restaurants[0]) tell(restaurants[0], 0);
    }
    setStopScroll(!isInViewport);
  }, [isInViewport]);

  // The list keeps the listener that it mounts with, so that one calls this ref.
  const follow = useRef((_index?: number, _restaurant?: FeaturedRestaurant) => {});
  follow.current = (index, restaurant) => {
    if (index === undefined) return;
    setCurrentIndex(index);
    if (!restaurant || !isTold.current || index === lastTold.current) return;
    tell(restaurant, index);
    lastTold.current = undefined;
  };

  const hold = useRef((_isHeld: boolean) => {});
  hold.current = isHeld => {
    if (!isMoving) return;
    if (!isHeld && flags?.autoScrollInstDuration) setInterval(flags.autoScrollInstDuration);
    setStopScroll(isHeld);
  };

  return (
    <>
      <SmartList
        ref={list}
        testID="featuredRestaurants"
        horizontal
        dataList={restaurants}
        dependencies={[data]}
        recordEachImpression
        parentContainerStyle={[styles.list, serverStyle(server?.listContainerStyles)]}
        onViewRestaurantViewableItemsChanged={(index, _type, _viewable, first) =>
          follow.current(index, first)
        }
        scrollDragStartCb={() => hold.current(true)}
        scrollDragEndCb={() => hold.current(false)}
        onMomentumScrollEnd={onMomentumScrollEnd}
        renderItem={({ item, index }) => (
          <FeaturedRestaurantCard
            restaurantData={item}
            index={index}
            featuredCardStyles={server?.cardStyles}
            gradientLocationArray={server?.gradientLocationArray}
            cardContainerStyles={server?.cardContainerStyles}
            onCardPress={(position, restaurant) =>
              logClickEvent(asAd(EVENTS.FEATURED_WIDGET_CLICK, restaurant.isPromoted), {
                screen: FV_HOME,
                position: position + 1,
                context: contextOf(restaurant),
              })
            }
          />
        )}
      />
      <Pager data={data} count={restaurants.length} currentIndex={currentIndex} />
    </>
  );
}

function CollectionAds({
  data,
  restaurants,
  isInViewport,
  verticalPosition,
  collectionEntrySource: source,
}: Body) {
  const { flags, styles: server } = data;
  const [currentIndex, setCurrentIndex] = useState(0);
  const [card] = useState(() =>
    getWidthHeightStyles(
      { width: 328, height: 172 },
      (server?.dimensionStyles as ServerDimensions) ?? undefined,
    ),
  );
  const position = getPosition(verticalPosition);
  const keys = { ovp: position, rf: `${source?.sn ?? ''}-${source?.w ?? ''}` };
  const isSingleBanner = restaurants.length === 1;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each card counts as it comes to the front.
  useEffect(() => {
    const restaurant = restaurants[currentIndex];
    if (isSingleBanner || !isInViewport || !restaurant?.isPromoted) return;
    const context = featuredContext(restaurant, { ...keys, ohp: currentIndex + 1 });
    logImpression(EVENTS.AD_COLLECTION_ITEM_VIEW, { screen: COLLECTION_DETAILS, position, context });
  }, [isInViewport, currentIndex]);

  const common = {
    cardDimension: card,
    widgetStyles: server ?? {},
    dataLength: restaurants.length,
    isInViewport,
    verticalPosition: position,
    collectionAnalyticsCommonKeyMap: keys,
  };
  const [only] = restaurants;
  const itemWidth = card.width + (flags?.snapToIntervalDiff ?? 0);
  const content: ViewStyle = serverStyle(server?.listContainerStyles);
  const middle = Math.max(0, (WINDOW_WIDTH - itemWidth) / 2);
  return (
    <>
      {isSingleBanner && only ? (
        <FeaturedCollectionCard {...common} data={only} index={0} isSingleBanner />
      ) : (
        <SnapCarousel
          testID="featuredCollectionAds"
          data={restaurants}
          keyOf={({ restaurantId }) => restaurantId ?? ''}
          itemWidth={itemWidth}
          // A card snaps to where the server begins the row, otherwise to the middle.
          inset={insetOf(content) ?? middle}
          contentStyle={content}
          isEndless
          autoplayInterval={
            flags?.isAutoScrollEnabled && isInViewport
              ? flags.autoScrollTimeoutDuration || ADS_INTERVAL
              : undefined
          }
          onMoveTo={setCurrentIndex}
          renderSlide={restaurant => (
            <FeaturedCollectionCard
              {...common}
              data={restaurant}
              index={restaurants.indexOf(restaurant)}
              currentIndex={currentIndex}
            />
          )}
        />
      )}
      <Pager data={data} count={restaurants.length} currentIndex={currentIndex} />
    </>
  );
}

type PagerProps = { data: FeaturedData; count: number; currentIndex: number };

const Pager = ({ data: { flags, styles: server }, count, currentIndex }: PagerProps) =>
  flags?.showCarouselIndicator ? (
    <CarouselIndicator
      dataLength={count}
      currentIndex={currentIndex}
      indicatorConfig={server?.carouselIndicatorConfig}
      style={styles.indicator}
    />
  ) : null;

const styles = StyleSheet.create({
  widget: { marginBottom: 25 },
  list: { paddingLeft: 16, paddingRight: 15, gap: 12 },
  indicator: { alignSelf: 'center', marginTop: 12 },
});
