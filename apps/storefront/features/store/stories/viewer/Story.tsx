import { prefetchImage } from '@platform/prefetchImage';
import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CubePager, type CubePagerHandle } from './CubePager';
import { type StoryCircleListProps, StoryCircleListView } from './StoryCircleListView';
import { type Direction, type PlayerSettings, type PlayerTracker, StoryListItem } from './StoryListItem';
import { StoryModal } from './StoryModal';
import type { ViewerHighlight } from './ViewerHighlight';

type Tracker = PlayerTracker &
  StoryCircleListProps['analytics'] & {
    setHighlightIndex: (index: number) => void;
    sendHighlightClick: () => void;
    sendCloseClickEvent: () => void;
  };

export type StoryProps = PlayerSettings &
  Omit<StoryCircleListProps, 'data' | 'handleStoryItemPress' | 'showText' | 'analytics'> & {
    /** Read once, at the start. */
    data: ViewerHighlight[];
    /** The duration of one story, in seconds. */
    duration: number;
    style?: StyleProp<ViewStyle>;
    containerTestID?: string;
    showAvatarText?: boolean;
    /** Opens only this group, at `selectedStoryIndex`: at once, and again whenever it changes. */
    selectedHighlightIndex?: number;
    selectedStoryIndex?: number;
    pauseAnimation?: boolean;
    /** Both indexes refer to `data`. */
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
        avatarSize={avatarSize}
        pressedBorderColor={pressedBorderColor}
        unPressedBorderColor={unPressedBorderColor}
        pressedAvatarTextColor={pressedAvatarTextColor}
        unPressedAvatarTextColor={unPressedAvatarTextColor}
        avatarTextStyle={avatarTextStyle}
        avatarImageStyle={avatarImageStyle}
        avatarWrapperStyle={avatarWrapperStyle}
        avatarFlatListProps={avatarFlatListProps}
      />
      {opening && (
        <StoryModal onBack={close}>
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
                  key={highlightIndex}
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
        </StoryModal>
      )}
    </View>
  );
}
