import { prefetchImage } from '@platform/prefetchImage';
import { useEscapeKey } from '@platform/useEscapeKey';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useIsInFront } from '@platform/useIsInFront';
import { useModalFocus } from '@platform/useModalFocus';
import { Portal } from '@storefront/design/Portal';
import { noFocusRing } from '@storefront/design/theme/noFocusRing';
import { AnimatedView } from '@storefront/ui-kit/overlays/AnimatedView';
import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type HostInstance, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CubePager, type CubePagerHandle } from './CubePager';
import { type StoryCircleListProps, StoryCircleListView } from './StoryCircleListView';
import { type Direction, type PlayerSettings, type PlayerTracker, StoryListItem } from './StoryListItem';
import type { ViewerHighlight } from './ViewerHighlight';

type Tracker = PlayerTracker &
  StoryCircleListProps['analytics'] & {
    setHighlightIndex: (index: number) => void;
    sendHighlightClick: () => void;
    sendCloseClickEvent: () => void;
  };

export type StoryProps = PlayerSettings &
  Omit<StoryCircleListProps, 'data' | 'handleStoryItemPress' | 'showText' | 'analytics'> & {
    /** Read once. */
    data: ViewerHighlight[];
    /** Of one story, in seconds. */
    duration: number;
    style?: StyleProp<ViewStyle>;
    containerTestID?: string;
    showAvatarText?: boolean;
    /** Opens this group alone, at this story, at once and whenever it changes. */
    selectedHighlightIndex?: number;
    selectedStoryIndex?: number;
    pauseAnimation?: boolean;
    /** The indexes count in `data`. */
    renderHeaderComponent?: (highlightIndex: number, storyIndex: number) => ReactNode;
    renderFooter?: (highlightIndex: number, storyIndex: number, onClose: () => void) => ReactNode;
    analytics: Tracker;
    onStart?: (highlight: ViewerHighlight) => void;
    /** Not called when the shopper goes back. */
    onClose?: (highlight?: ViewerHighlight) => void;
  };

type Opening = {
  /** Indexes in `data`. */
  pages: number[];
  storyIndex?: number;
};

/** Groups of stories as a row of circles, which play over the whole screen. */
export function Story({
  data,
  duration,
  style,
  containerTestID = 'stories-container',
  selectedHighlightIndex,
  selectedStoryIndex,
  pauseAnimation = false,
  renderHeaderComponent,
  renderFooter,
  analytics,
  onStart,
  onClose,
  avatarSize,
  pressedBorderColor,
  unPressedBorderColor,
  pressedAvatarTextColor,
  unPressedAvatarTextColor,
  showAvatarText,
  avatarTextStyle,
  avatarImageStyle,
  avatarWrapperStyle,
  avatarFlatListProps,
  ...player
}: StoryProps) {
  const [highlights] = useState(data);
  const [seen, setSeen] = useState<ReadonlySet<number>>(new Set());
  const [opening, setOpening] = useState<Opening>();
  const [currentPage, setCurrentPage] = useState(0);
  const [isTurning, setIsTurning] = useState(false);
  const pager = useRef<CubePagerHandle>(null);

  useEffect(() => {
    for (const { stories } of highlights) {
      if (stories[0]?.story_image) prefetchImage(stories[0].story_image);
    }
  }, [highlights]);

  const show = (page: number, pages = opening?.pages ?? []) => {
    const highlight = pages[page] as number;
    setCurrentPage(page);
    setSeen(before => new Set(before).add(highlight));
    analytics.setHighlightIndex(highlight);
  };
  const open = (next: Opening) => {
    show(0, next.pages);
    setIsTurning(false);
    setOpening(next);
  };
  const openSelected = useEffectEvent((highlight: number, storyIndex?: number) => {
    if (highlights[highlight]?.stories.length) open({ pages: [highlight], storyIndex });
  });
  useEffect(() => {
    if (selectedHighlightIndex !== undefined) openSelected(selectedHighlightIndex, selectedStoryIndex);
  }, [selectedHighlightIndex, selectedStoryIndex]);

  const close = () => setOpening(undefined);
  const closePress = () => {
    close();
    analytics.sendCloseClickEvent();
    onClose?.();
  };

  const circles = useMemo(
    () =>
      highlights
        .map((highlight, index) => ({ ...highlight, seen: highlight.seen || seen.has(index), index }))
        .filter(({ stories }) => stories.length > 0),
    [highlights, seen],
  );
  const pressCircle = (_: ViewerHighlight, position: number) => {
    const pages = circles.slice(position).map(({ index }) => index);
    open({ pages });
    analytics.sendHighlightClick();
    onStart?.(highlights[pages[0] as number] as ViewerHighlight);
  };

  const finishPage = (direction: Direction) => {
    const pages = opening?.pages ?? [];
    const next = direction === 'next' ? currentPage + 1 : currentPage - 1;
    if (pages[next] !== undefined) {
      show(next);
      pager.current?.scrollTo(next);
      return;
    }
    close();
    if (direction === 'next') onClose?.(highlights[pages[currentPage] as number]);
  };

  return (
    <View style={style} testID={containerTestID}>
      <StoryCircleListView
        data={circles}
        handleStoryItemPress={pressCircle}
        showText={showAvatarText}
        analytics={analytics}
        {...{ avatarSize, pressedBorderColor, unPressedBorderColor, pressedAvatarTextColor }}
        {...{ unPressedAvatarTextColor, avatarTextStyle, avatarImageStyle, avatarWrapperStyle }}
        avatarFlatListProps={avatarFlatListProps}
      />
      {opening && (
        <FullScreen onBack={close}>
          <CubePager
            ref={pager}
            onTurning={setIsTurning}
            callBackAfterSwipe={page => page !== currentPage && show(page)}
          >
            {opening.pages.map((highlightIndex, page) => {
              const { user_id, user_name, user_image, stories } = highlights[
                highlightIndex
              ] as ViewerHighlight;
              return (
                <StoryListItem
                  {...player}
                  key={user_id}
                  index={page}
                  currentPage={currentPage}
                  isLastPage={page === opening.pages.length - 1}
                  userId={user_id}
                  profileName={user_name}
                  profileImage={user_image}
                  stories={stories}
                  duration={duration * 1000}
                  selectedStoryIndex={opening.storyIndex}
                  pauseAnimation={pauseAnimation || isTurning}
                  onFinish={finishPage}
                  onClosePress={closePress}
                  renderHeaderComponent={storyIndex => renderHeaderComponent?.(highlightIndex, storyIndex)}
                  renderFooter={
                    renderFooter && (storyIndex => renderFooter(highlightIndex, storyIndex, closePress))
                  }
                  analytics={analytics}
                />
              );
            })}
          </CubePager>
        </FullScreen>
      )}
    </View>
  );
}

/** In the host of overlays, not in a window of its own: what the stories open, such as a toast, lies above them. */
function FullScreen({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  return (
    <Portal isModal>
      <Screen onBack={onBack}>{children}</Screen>
    </Portal>
  );
}

const OPEN_MS = 200;

function Screen({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  const screen = useRef<HostInstance>(null);
  const isInFront = useIsInFront();
  useModalFocus(screen);
  useHardwareBack(onBack);
  useEscapeKey(onBack);
  return (
    <AnimatedView xOrigin="center" yOrigin="center" duration={OPEN_MS} style={styles.screen}>
      <View ref={screen} role="dialog" aria-modal tabIndex={-1} style={styles.screen}>
        {children}
      </View>
      {isInFront && <StatusBar barStyle="light-content" />}
    </AnimatedView>
  );
}

const styles = StyleSheet.create({ screen: { ...noFocusRing, flex: 1 } });
