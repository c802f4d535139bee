import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME, TOPICAL_BANNER } from '@fervola/shell/analytics/vocabulary';
import {
  DEFAULT_DECELERATION_RATE,
  DEFAULT_WINDOW_SIZE,
  SCREEN_WIDTH,
  TOPICAL_BANNER_DECELERATION_RATE,
  WINDOW_WIDTH,
} from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { removeNullValues } from '@fervola/shell/utilities/removeNullValues';
import { useOnMount } from '@platform/useOnMount';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CardPicture } from './CardPicture';
import { DotSlider } from './DotSlider';
import { SnapCarousel } from './SnapCarousel';

export type Banner = { id?: string | null; imageId?: string | null; actionCta?: string | null };

type Props = {
  sourceScreen?: string;
  data?: readonly Banner[] | null;
  backendStyles?: ServerDimensions | null;
  layoutStyle?: {
    imageContainerStyle?: object | null;
    itemSpacing?: { marginLeft?: number | null; marginRight?: number | null } | null;
  } | null;
  verticalPosition?: number;
  loopMode?: boolean;
  autoplay?: boolean;
  header?: {
    title?: string | null;
    flags?: {
      isAutoScrollEnabled?: boolean | null;
      /** Milliseconds for which a banner shows. */
      autoScrollTimeoutDuration?: number | null;
      showCarouselIndicator?: boolean | null;
    } | null;
  } | null;
  widgetType?: string | null;
  isInViewport?: boolean;
};

const DEFAULT_INTERVAL = 3000;

const contextOf = (banner?: Banner) =>
  convertJsonToString({ id: banner?.id ?? undefined, deep_link: banner?.actionCta ?? undefined });

/** Banners that follow one another. */
export function CarouselViewer({
  sourceScreen,
  data,
  backendStyles,
  layoutStyle,
  verticalPosition,
  loopMode = true,
  autoplay = false,
  header,
  widgetType,
  isInViewport = true,
}: Props) {
  const banners = data ?? [];
  const [currentIndex, setCurrentIndex] = useState(0);
  const { isAutoScrollEnabled, autoScrollTimeoutDuration, showCarouselIndicator } = header?.flags ?? {};
  const box = getWidthHeightStyles({ width: SCREEN_WIDTH, height: 200 }, backendStyles ?? {});
  const screen = sourceScreen || undefined;
  const context = contextOf(banners[currentIndex]);

  useOnMount(() => {
    const position = getPosition(verticalPosition);
    logImpression(EVENTS.BANNER_WIDGET_VIEW, { screen, position, context: TOPICAL_BANNER });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each banner counts as it comes into sight.
  useEffect(() => {
    if (!isInViewport) return;
    logImpression(EVENTS.BANNER_WIDGET_ITEM_VIEW, { screen, position: currentIndex + 1, context });
  }, [currentIndex, isInViewport]);

  function follow(banner: Banner) {
    handleNavigation(banner.actionCta);
    const position = currentIndex + 1;
    if (screen === LOG_SCREEN_NAME.RESTAURANT_DETAIL) {
      const link = banner.actionCta ?? undefined;
      logClickEvent(EVENTS.EVENT_CLICK, { screen, position, context: link });
    } else {
      logClickEvent(EVENTS.BANNER_WIDGET_ITEM_CLICK, { screen, position, context: contextOf(banner) });
    }
  }

  const latestFollow = useRef(follow);
  latestFollow.current = follow;
  const { width, height } = box;
  const renderBanner = useCallback(
    (banner: Banner) => (
      <Pressable
        testID={`listingItem-${banner.id}`}
        accessibilityRole="link"
        accessibilityLabel="Banner"
        onPress={() => latestFollow.current(banner)}
      >
        <CardPicture
          testID={`listingItemImage-${banner.id}`}
          url={banner.imageId ? formatCloudinaryUrl(banner.imageId, width) : undefined}
          size={{ width, height }}
          resizeMode="contain"
        />
      </Pressable>
    ),
    [width, height],
  );

  const isPlaying = (isAutoScrollEnabled || autoplay) && isInViewport;
  return (
    <View>
      {!!header?.title && (
        <Text variant="header_H5" color="text_Highest_Emphasis" numberOfLines={1} style={styles.title}>
          {header.title}
        </Text>
      )}
      <View style={[styles.row, removeNullValues(layoutStyle?.imageContainerStyle)]}>
        <View style={styles.window}>
          <SnapCarousel
            testID="CarouselTest"
            data={banners}
            keyOf={({ id, imageId }) => `${id ?? imageId}`}
            itemWidth={box.width + (layoutStyle?.itemSpacing?.marginRight ?? 0)}
            inset={Math.max(0, (WINDOW_WIDTH - box.width) / 2)}
            isEndless={loopMode}
            autoplayInterval={isPlaying ? autoScrollTimeoutDuration || DEFAULT_INTERVAL : undefined}
            decelerationRate={
              isAutoScrollEnabled ? TOPICAL_BANNER_DECELERATION_RATE : DEFAULT_DECELERATION_RATE
            }
            windowSize={DEFAULT_WINDOW_SIZE}
            onMoveTo={setCurrentIndex}
            renderSlide={renderBanner}
          />
        </View>
        {showCarouselIndicator && (
          <DotSlider
            testId="autoScrollViewStyle"
            dataLength={banners.length}
            currentIndex={currentIndex}
            widgetType={widgetType}
            style={styles.dots}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 44, paddingHorizontal: 15 },
  row: { alignItems: 'center' },
  window: { width: WINDOW_WIDTH },
  dots: {
    position: 'absolute',
    left: '50%',
    bottom: 6,
    marginLeft: -24,
    padding: 5,
    borderRadius: 13,
    backgroundColor: COLORS.light.background_Overlay_Light,
  },
});
