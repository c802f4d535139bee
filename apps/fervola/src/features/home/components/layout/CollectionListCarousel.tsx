import { CarouselIndicator } from '@fervola/components/CarouselIndicator';
import { SmartList, type SmartListHandle } from '@fervola/components/SmartList';
import { useAutoScroll } from '@fervola/components/useAutoScroll';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { IMAGE_BANNER_CAROUSEL, TOLQ } from '@fervola/shell/analytics/vocabulary';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { ADS_BANNER_DECELERATION_RATE, SCREEN_WIDTH } from '@fervola/shell/constants';
import type { ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import { ImageBackground } from '@platform/ImageBackground';
import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  getStyles,
  type LayoutCard,
  type LayoutHeader,
  type LayoutItem,
  type LayoutStyle,
  type OnCollection,
} from '../../logic/layoutCard';
import { GridImageCard } from './GridImageCard';
import { InfoLayoutHeader } from './InfoLayoutHeader';
import { useCollectionImpressions } from './useCollectionImpressions';

export type CollectionListProps = OnCollection & {
  /** The grid's columns, each a stack of cards. */
  childrenData: readonly LayoutItem[][];
  sourceScreen?: string;
  verticalPosition?: number;
  backendStyles?: ServerDimensions | null;
  layoutStyle?: LayoutStyle | null;
  layout?: LayoutCard['layout'];
  containerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ViewStyle>;
  header?: LayoutHeader | null;
  widgetType?: string | null;
  impressionObjectValue?: string | null;
  isInViewport?: boolean;
  journeyId?: string | null;
  restaurantId?: string;
  /** The widget fills the bottom sheet, which closes when a card is pressed. */
  isInSheet?: boolean;
};

const DEFAULT_INTERVAL = 3000;
const HALF_SEEN = { itemVisiblePercentThreshold: 50 };

/** Picture cards that scroll sideways, column by column. */
export function CollectionListCarousel(props: CollectionListProps) {
  const { childrenData: columns, sourceScreen, backendStyles, layoutStyle, layout } = props;
  const { containerStyle, customStyle, header, isInViewport = false, journeyId } = props;
  const { layoutWidgetType, restaurantId } = props;
  const list = useRef<SmartListHandle>(null);
  const [seen, setSeen] = useState<readonly number[]>([]);
  const { isAutoScrollEnabled, autoScrollTimeoutDuration, ...flags } = header?.flags ?? {};
  const scroll = useAutoScroll(
    columns.length,
    list,
    Boolean(isAutoScrollEnabled && isInViewport),
    autoScrollTimeoutDuration || DEFAULT_INTERVAL,
    undefined,
    layoutWidgetType,
  );
  const { setStopScroll, setCurrentIndex } = scroll;
  const title = header?.imageId ? `${TOLQ}${header.title ?? ''}` : header?.title || IMAGE_BANNER_CAROUSEL;
  const cardWidth = getStyles(backendStyles).width;

  useEffect(() => setStopScroll(!isInViewport), [isInViewport, setStopScroll]);
  useCollectionImpressions(props, title, seen);

  // Kept in state, as the list takes its handlers when it mounts.
  const [pairs] = useState(() => [
    {
      viewabilityConfig: HALF_SEEN,
      onViewableItemsChanged({ viewableItems }: { viewableItems: { index?: number | null }[] }) {
        const indices = viewableItems.flatMap(({ index }) => (index == null ? [] : [index]));
        setSeen(indices);
        if (indices[0] !== undefined) setCurrentIndex(indices[0]);
      },
    },
  ]);

  function openMore() {
    const others = columns.map(column => column.filter(card => !card.isMore)).filter(column => column.length);
    BottomSheetUtils.openModal(
      <CollectionListCarousel {...props} childrenData={others} restaurantId={undefined} isInSheet />,
      {
        isCrossVisible: true,
        onCrossPress: () => logClickEvent(EVENTS.EASY_NAV_EXPAND_CLOSE_CLICK, { screen: sourceScreen ?? '' }),
      },
    );
  }

  const { containerPaddingStyle, firstItemSpacing } = layoutStyle ?? {};
  const padding = removeNullValues(containerPaddingStyle);
  const paging: Partial<ComponentProps<typeof SmartList>> = isAutoScrollEnabled
    ? {
        pagingEnabled: true,
        snapToInterval: cardWidth + (flags.snapToIntervalDiff ?? 0),
        decelerationRate: ADS_BANNER_DECELERATION_RATE,
        disableIntervalMomentum: true,
      }
    : { decelerationRate: 'normal' };

  return (
    <Ground
      layoutStyle={layoutStyle}
      style={[
        styles.container,
        removeNullValues(layoutStyle?.imageContainerStyle) as ViewStyle,
        containerStyle,
        removeNullValues(layoutStyle?.borderRadius),
        customStyle,
      ]}
    >
      <InfoLayoutHeader testID="COLLECTION_CAROUSEL_TITLE" header={header} restaurantId={restaurantId} />
      <SmartList
        ref={list}
        testID="listing-carousel"
        // Above the search's open keyboard, too, a first tap opens a collection.
        keyboardShouldPersistTaps="handled"
        horizontal
        isCollectionCarousal
        dataList={columns}
        dependencies={[columns, journeyId, isInViewport]}
        customViewablityConfigs={pairs}
        initialNumToRender={Math.floor(SCREEN_WIDTH / cardWidth)}
        parentContainerStyle={[styles.list, { paddingLeft: firstItemSpacing ?? undefined }, padding]}
        scrollDragStartCb={() => isAutoScrollEnabled && setStopScroll(true)}
        scrollDragEndCb={() => isAutoScrollEnabled && setStopScroll(false)}
        {...(paging as object)}
        renderItem={({ item: column, index }) => (
          <View>
            {column.map((card, place) => (
              <GridImageCard
                key={`${card.id}-${card.tileWidgetIndex ?? place}`}
                {...props}
                data={card}
                index={index}
                datalength={columns.length}
                columnLength={layout?.columns}
                isLastInColumn={place === column.length - 1}
                analyticsContext={title}
                openMoreModal={openMore}
              />
            ))}
          </View>
        )}
      />
      {flags.showCarouselIndicator && (
        <CarouselIndicator
          testId="autoScrollViewStyle"
          dataLength={columns.length}
          currentIndex={scroll.currentIndex}
          style={styles.indicator}
        />
      )}
    </Ground>
  );
}

type GroundProps = { layoutStyle?: LayoutStyle | null; style: StyleProp<ViewStyle>; children: ReactNode };

/** The widget's background: plain, a gradient or a picture, as the server says. */
function Ground({ layoutStyle, style, children }: GroundProps) {
  const own = { testID: 'listingCaraouselId', style, ...(layoutStyle?.backgroundProps as object | null) };
  if (layoutStyle?.backgroundType === 'gradient' && 'colors' in own) {
    return <LinearGradient {...(own as ComponentProps<typeof LinearGradient>)}>{children}</LinearGradient>;
  }
  if (layoutStyle?.backgroundType === 'image' && 'source' in own) {
    return <ImageBackground {...(own as ComponentProps<typeof ImageBackground>)}>{children}</ImageBackground>;
  }
  return <View {...own}>{children}</View>;
}

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.light.background_Primary },
  // Aligns the pictures at the top, as some titles take one line and others two.
  list: { alignItems: 'flex-start', paddingTop: 14 },
  indicator: { alignSelf: 'center' },
});
