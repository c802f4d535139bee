import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { MASTHEAD_HEIGHT, WINDOW_WIDTH } from '@fervola/shell/constants';
import { TOUCH_TYPE } from '@fervola/shell/enumerations';
import { useIsInFront } from '@platform/useIsInFront';
import { cloneElement, memo, type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinearGradient } from '../LinearGradient';
import { GRADIENT_COLORS } from '../theme/colors';
import { MediaCard } from './MediaCard';
import { StoryProgressBars } from './StoryProgressBars';
import { StoryTapZones, type TouchType } from './StoryTapZones';
import { useImagePreloader } from './useImagePreloader';
import { type PriorityPrefetch, withPriorityPrefetch } from './withPriorityPrefetch';

export type StoryMediaItem = {
  type?: string | null;
  url?: string | null;
  /** Passed on when the story is opened. */
  link?: string | null;
  hideBottomGradient?: boolean | null;
  placeholder?: { url?: string | null } | null;
};

type Props = PriorityPrefetch & {
  data?: readonly StoryMediaItem[] | null;
  /** The screen's name in analytics. */
  sourceScreen?: string;
  /** The restaurant whose stories these are. */
  id?: string;
  /** On the home screen: the restaurants of all stories after the first. */
  mastHeadRestaurantData?: readonly ({ info?: { id?: string | null } | null } | null)[] | null;
  isPause?: boolean;
  enableCenterTap?: boolean;
  onCenterPress?: (link: StoryMediaItem['link'], index: number) => void;
  isMastHead?: boolean;
  /** Drawn over the stories; gets the active one as `activeItem`. */
  overlayComponent?: ReactElement<{ activeItem?: StoryMediaItem }>;
  containerStyle?: StyleProp<ViewStyle>;
  gradientStyle?: StyleProp<ViewStyle>;
};

function Slider({
  data,
  sourceScreen,
  id,
  mastHeadRestaurantData,
  isPause = false,
  enableCenterTap = false,
  onCenterPress,
  isMastHead,
  overlayComponent,
  containerStyle,
  gradientStyle,
  addImageToPriorityQueue,
}: Props) {
  const isInFront = useIsInFront();
  const stories = data ?? [];
  const [{ place, turn }, setActive] = useState({ place: 0, turn: 0 });
  // The list may have become shorter since.
  const activeIndex = place < stories.length ? place : 0;
  const activeItem = stories[activeIndex];
  const preload = useImagePreloader(stories, addImageToPriorityQueue);

  const show = (index: number) => setActive({ place: index, turn: turn + 1 });

  const log = (isAuto: boolean) => {
    if (sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL && !isAuto) {
      logImpression(EVENTS.STORY_TAP, { screen: sourceScreen, position: activeIndex, context: id });
    }
    if (sourceScreen === LOG_SCREEN_NAME.FV_HOME) {
      logImpression(isAuto ? EVENTS.MASTHEAD_ITEM_VIEW : EVENTS.MASTHEAD_TAP, {
        screen: sourceScreen,
        position: activeIndex + 1,
        context: activeIndex ? (mastHeadRestaurantData?.[activeIndex - 1]?.info?.id ?? '') : '-',
      });
    }
  };

  const onNavArrowClick = (touchType: TouchType, isAuto: boolean) => {
    if (!activeItem) return;
    if (touchType === TOUCH_TYPE.LEFT && activeIndex === 0) return show(0);

    log(isAuto);
    if (touchType === TOUCH_TYPE.CENTER) {
      if (enableCenterTap) onCenterPress?.(activeItem.link, activeIndex);
      return;
    }
    const next = touchType === TOUCH_TYPE.LEFT ? activeIndex - 1 : (activeIndex + 1) % stories.length;
    show(next);
    preload(next);
  };

  return (
    <View testID="story-slider-container" style={[styles.slider, containerStyle]}>
      <MediaCard
        type={activeItem?.type}
        mediaUrl={activeItem?.url}
        placeholderUrl={activeItem?.placeholder?.url}
        height={MASTHEAD_HEIGHT}
        style={styles.rounded}
        isPaused={isPause}
        isMastHead={isMastHead}
      />
      <StoryTapZones onNavArrowClick={onNavArrowClick} sourceScreen={sourceScreen} />
      {stories.length > 1 && (
        <StoryProgressBars
          storyBars={stories.length}
          activeIndex={activeIndex}
          turn={turn}
          isPaused={isPause || !isInFront}
          onAnimationComplete={() => onNavArrowClick(TOUCH_TYPE.RIGHT, true)}
        />
      )}
      {activeItem && !activeItem.hideBottomGradient && (
        <LinearGradient
          colors={GRADIENT_COLORS.bottom_overlay}
          style={[styles.gradient, styles.rounded, gradientStyle]}
        />
      )}
      {overlayComponent && cloneElement(overlayComponent, { activeItem })}
    </View>
  );
}

/** Pictures and videos one at a time, five seconds each; a tap at the side moves on or back. */
export const StorySlider = memo(withPriorityPrefetch(Slider));

const styles = StyleSheet.create({
  slider: { width: '100%', height: MASTHEAD_HEIGHT },
  rounded: { borderBottomLeftRadius: 35, borderBottomRightRadius: 35 },
  gradient: { position: 'absolute', bottom: 0, width: WINDOW_WIDTH, height: '70%' },
});
