import { LinearGradient } from '@platform/LinearGradient';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useIsInFront } from '@platform/useIsInFront';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import {
  Animated,
  Dimensions,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HighlightCover } from './HighlightCover';
import { useVerticalSwipe } from './useVerticalSwipe';
import type { ViewerHighlight, ViewerStory } from './ViewerHighlight';

export type Direction = 'next' | 'previous';

/** Props that the viewer passes on to each player. */
export type PlayerSettings = {
  /** Optional parts, each drawn only if it is given. */
  renderCloseComponent?: (close: { onPress: () => void; item: ViewerStory }) => ReactNode;
  renderStoryActions?: () => ReactNode;
  renderStoryEndCover?: (cover: { onClose: () => void }) => ReactNode;
  onStorySeen?: (seen: Omit<ViewerHighlight, 'stories' | 'seen'> & { story: ViewerStory }) => void;
  loadedAnimationBarStyle?: StyleProp<ViewStyle>;
  unloadedAnimationBarStyle?: StyleProp<ViewStyle>;
  animationBarContainerStyle?: StyleProp<ViewStyle>;
  storyUserContainerStyle?: StyleProp<ViewStyle>;
  storyImageStyle?: StyleProp<ImageStyle>;
  storyContainerStyle?: StyleProp<ViewStyle>;
};

export type PlayerTracker = {
  setStoryIndex: (index: number) => void;
  sendProgressBarImpression: () => void;
  sendProgressBarClick: () => void;
  sendStoryLoaderImpression: () => void;
};

type Props = PlayerSettings & {
  /** The index of this page, and of the page in view. */
  index: number;
  currentPage: number;
  isLastPage: boolean;
  userId: string;
  profileName: string;
  profileImage?: string;
  /** Contains at least one story. */
  stories: ViewerStory[];
  /** The duration of one story, in milliseconds. */
  duration?: number;
  /** The story to begin with. */
  selectedStoryIndex?: number;
  pauseAnimation?: boolean;
  showHighlightCover?: boolean;
  onFinish: (direction: Direction) => void;
  onClosePress: () => void;
  renderHeaderComponent?: (storyIndex: number) => ReactNode;
  renderFooter?: (storyIndex: number) => ReactNode;
  analytics?: PlayerTracker;
};

/** How long the first picture shows before its bar starts. */
const COVERED_START_MS = 3000;
/** The time after which a page that was left is out of sight. */
const TURN_MS = 500;

/** Plays the stories of one group, a page of the viewer, while that page is in view. */
export function StoryListItem({
  index,
  currentPage,
  isLastPage,
  userId,
  profileName,
  profileImage,
  stories,
  duration = 10_000,
  selectedStoryIndex = 0,
  pauseAnimation = false,
  showHighlightCover = true,
  onFinish,
  onClosePress,
  onStorySeen,
  renderHeaderComponent,
  renderCloseComponent,
  renderStoryActions,
  renderFooter,
  renderStoryEndCover,
  loadedAnimationBarStyle,
  unloadedAnimationBarStyle,
  animationBarContainerStyle,
  storyUserContainerStyle,
  storyImageStyle,
  storyContainerStyle,
  analytics,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  const isCurrent = index === currentPage;
  const [storyIndex, setStoryIndex] = useState(stories[selectedStoryIndex] ? selectedStoryIndex : 0);
  const [loaded, setLoaded] = useState<ReadonlySet<number>>(new Set());
  const [shownIndex, setShownIndex] = useState(storyIndex);
  const [isHeld, setIsHeld] = useState(false);
  const [isCovered, setIsCovered] = useState(showHighlightCover);
  const [hasEnded, setHasEnded] = useState(false);
  const progress = useAnimatedValue(0);

  const story = stories[storyIndex] as ViewerStory;
  const isLoading = Boolean(story.story_image) && !loaded.has(storyIndex);
  // The last picture stays until the next one has loaded.
  if (!isLoading && shownIndex !== storyIndex) setShownIndex(storyIndex);

  const go = (direction: Direction) => {
    const next = direction === 'next' ? storyIndex + 1 : storyIndex - 1;
    if (stories[next]) setStoryIndex(next);
    else onFinish(direction);
  };
  const complete = useEffectEvent(() => {
    const isTheEnd = isLastPage && storyIndex === stories.length - 1;
    if (!isTheEnd) go('next');
    else if (renderStoryEndCover) setHasEnded(true);
    else onClosePress();
  });

  const swipe = useVerticalSwipe({
    onSwipeUp() {
      onClosePress();
      story.onPress?.();
    },
    onSwipeDown: onClosePress,
    onHold: setIsHeld,
  });

  // Emptied before the bars are painted, as the next one would otherwise begin full.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each story begins anew, and so does each visit of the page
  useLayoutEffect(() => progress.setValue(0), [progress, storyIndex, isCurrent]);

  const isPlaying = isCurrent && isInFront && !isLoading && !isHeld && !pauseAnimation && !hasEnded;
  const startDelay = useEffectEvent(() => (isCovered ? COVERED_START_MS : 0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each story has a run of its own
  useEffect(() => {
    if (!isPlaying) return;
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      delay: startDelay(),
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start(({ finished }) => finished && complete());
    return () => run.stop();
  }, [isPlaying, storyIndex, progress, duration]);

  useEffect(() => {
    if (isCurrent) return;
    const timer = setTimeout(() => {
      setStoryIndex(0);
      setIsCovered(showHighlightCover);
    }, TURN_MS);
    return () => clearTimeout(timer);
  }, [isCurrent, showHighlightCover]);

  const reportStory = useEffectEvent(() => {
    analytics?.setStoryIndex(storyIndex);
    analytics?.sendProgressBarImpression();
    onStorySeen?.({ user_id: userId, user_name: profileName, user_image: profileImage, story });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each story is reported
  useEffect(() => {
    if (isCurrent) reportStory();
  }, [isCurrent, storyIndex]);

  const reportLoader = useEffectEvent(() => analytics?.sendStoryLoaderImpression());
  useEffect(() => {
    if (isCurrent && isLoading) reportLoader();
  }, [isCurrent, isLoading]);

  const tapZone = (direction: Direction) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={direction === 'next' ? 'Next story' : 'Previous story'}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      // An empty handler keeps a long press from counting as a press.
      onLongPress={() => {}}
      onPress={() => {
        analytics?.sendProgressBarClick();
        go(direction);
      }}
      style={styles.tapZone}
    />
  );

  return (
    <Animated.View {...swipe.panHandlers} style={[styles.page, storyContainerStyle, swipe.style]}>
      <View style={StyleSheet.absoluteFill}>
        {stories.map(
          ({ story_id, story_image }, at) =>
            (at === shownIndex || (isCurrent && at >= storyIndex - 1 && at <= storyIndex + 2)) && (
              <StoryPicture
                // biome-ignore lint/suspicious/noArrayIndexKey: two stories may be the same
                key={`${story_id}-${at}`}
                url={story_image}
                isShown={at === shownIndex}
                style={storyImageStyle}
                onLoadEnd={() => setLoaded(before => new Set(before).add(at))}
              />
            ),
        )}
      </View>
      {isLoading && <ActivityIndicator size="large" style={styles.loader} />}

      <LinearGradient colors={DEFAULTS_GRADIENT} locations={[0, 0.8, 1]} style={{ paddingTop: top }}>
        <View style={[styles.bars, animationBarContainerStyle]}>
          {stories.map(({ story_id }, at) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: two stories may be the same
              key={`${story_id}-${at}`}
              style={styles.bar}
            >
              <View style={[styles.track, unloadedAnimationBarStyle]} />
              <Animated.View
                style={[
                  styles.filled,
                  loadedAnimationBarStyle,
                  { transform: [{ scaleX: at === storyIndex ? progress : at < storyIndex ? 1 : 0 }] },
                ]}
              />
            </View>
          ))}
        </View>
        <View style={[styles.header, storyUserContainerStyle]}>
          <View style={styles.headerSlot}>{renderHeaderComponent?.(storyIndex)}</View>
          {renderCloseComponent && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Cancel"
              hitSlop={12}
              onPress={onClosePress}
            >
              {renderCloseComponent({ onPress: onClosePress, item: story })}
            </Pressable>
          )}
        </View>
      </LinearGradient>
      <View style={styles.tapZones}>
        {tapZone('previous')}
        {tapZone('next')}
      </View>
      {renderFooter && (isCurrent || !isCovered) && (
        <View pointerEvents="box-none" style={[styles.footer, { bottom }]}>
          <LinearGradient
            colors={DEFAULTS_GRADIENT_FOOTER}
            locations={[0, 0.35, 1]}
            pointerEvents="none"
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.actions}>{renderStoryActions?.()}</View>
          {renderFooter(storyIndex)}
        </View>
      )}

      {isCovered && (
        <HighlightCover name={profileName} isFading={isCurrent} onGone={() => setIsCovered(false)} />
      )}
      {hasEnded && (
        <LinearGradient
          colors={DEFAULTS__GRADIENT_COVER}
          locations={[0.45, 0.85, 1]}
          style={StyleSheet.absoluteFill}
        >
          {renderStoryEndCover?.({ onClose: onClosePress })}
        </LinearGradient>
      )}
    </Animated.View>
  );
}

type PictureProps = {
  url: string;
  isShown: boolean;
  style: StyleProp<ImageStyle>;
  onLoadEnd: () => void;
};

/** The next pictures are already drawn below the visible one. */
function StoryPicture({ url, isShown, style, onLoadEnd }: PictureProps) {
  const [{ width, height }] = useState(() => Dimensions.get('window'));
  const [drawnHeight, setDrawnHeight] = useState(height);
  return (
    <View style={[styles.picture, isShown && styles.shown]}>
      <CdnImage
        id={url}
        width={width}
        height={drawnHeight}
        onLoad={({ nativeEvent: { source } }) => {
          if (source.width) setDrawnHeight(Math.floor((width * source.height) / source.width));
        }}
        onLoadEnd={onLoadEnd}
        style={[styles.rounded, style]}
      />
    </View>
  );
}

const DEFAULTS_GRADIENT = ['rgba(0, 0, 0, 0.50)', 'rgba(0, 0, 0, 0.09)', 'rgba(0, 0, 0, 0.00)'] as const;
const DEFAULTS_GRADIENT_FOOTER = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 1.0)'] as const;
const DEFAULTS__GRADIENT_COVER = ['rgba(0, 0, 0, 0.9)', 'rgba(0, 0, 0, 0.85)', 'rgba(0, 0, 0, 0.9)'] as const;
const BLACK_COLOR = '#000000';
/** The height of the shade below the header; taps there belong to the story. */
const BELOW_HEADER = 50;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: BLACK_COLOR },
  picture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BLACK_COLOR,
  },
  shown: { zIndex: 1 },
  rounded: { borderRadius: 16 },
  loader: StyleSheet.absoluteFill,
  bars: { flexDirection: 'row', gap: 4, padding: SpacingValue['space-medium'], paddingBottom: 0 },
  bar: { flex: 1, height: 3, borderRadius: 6, overflow: 'hidden' },
  track: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(2, 6, 12, 0.45)', opacity: 0.5 },
  filled: { flex: 1, backgroundColor: '#fff', opacity: 0.8, transformOrigin: 'left' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SpacingValue['space-medium'],
    paddingTop: SpacingValue['space-small'],
    paddingBottom: BELOW_HEADER,
  },
  headerSlot: { flex: 1 },
  tapZones: { flex: 1, flexDirection: 'row', marginTop: -BELOW_HEADER },
  tapZone: { flex: 1 },
  footer: { position: 'absolute', left: 0, right: 0 },
  actions: {
    alignSelf: 'flex-end',
    marginRight: SpacingValue['space-medium'],
    marginBottom: SpacingValue['space-medium'],
  },
});
