import { dragHandlers } from '@platform/dragHandlers';
import { type ReactElement, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListViewToken,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { EmptyPage } from './EmptyPage';
import { FailedRows } from './FailedRows';
import { insetOf } from './insetOf';
import { type SmartListViewState, SmartListViewStates } from './SmartListViewStates';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Direction = 'up' | 'middle' | 'down';
export type SmartRow<Item> = { item: Item; index: number; viewState: SmartListViewState };
export type SmartListHandle = { scrollToIndex: (params: Parameters<FlatList['scrollToIndex']>[0]) => void };

type PassedOn<Item> = Pick<
  FlatListProps<Item>,
  | 'testID'
  | 'role'
  | 'horizontal'
  | 'keyboardShouldPersistTaps'
  | 'windowSize'
  | 'maxToRenderPerBatch'
  | 'initialNumToRender'
  | 'stickyHeaderIndices'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'onEndReachedThreshold'
  | 'onMomentumScrollEnd'
  | 'pagingEnabled'
  | 'snapToInterval'
  | 'decelerationRate'
  | 'disableIntervalMomentum'
  | 'refreshControl'
>;

type Props<Item> = PassedOn<Item> & {
  ref?: Ref<SmartListHandle>;
  dataList?: readonly Item[] | null;
  renderItem: (row: SmartRow<Item>) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  parentContainerStyle?: StyleProp<ViewStyle>;
  /** Rows are drawn again when one of these changes. */
  dependencies?: readonly unknown[];
  /** Another row has become the first one in view. */
  onViewRestaurantViewableItemsChanged?: (
    firstIndex: number | undefined,
    type: string | undefined,
    viewable: ListViewToken[],
    first: Item | undefined,
  ) => void;
  /** Passes every report of rows in view on. */
  isCollectionCarousal?: boolean;
  customViewablityConfigs?: FlatListProps<Item>['viewabilityConfigCallbackPairs'];
  recordEachImpression?: boolean;
  scrollThresholdTrigger?: number;
  onScrollThresholdReached?: (isPast: boolean) => void;
  isDirectionNeeded?: boolean;
  getDirection?: (direction: Direction) => void;
  onEndReached?: () => void;
  /** Set while rows are missing at the end: the list offers another try there, and asks for no more by itself. */
  retryRows?: () => void;
  onScroll?: (event: ScrollEvent) => void;
  scrollDragStartCb?: () => void;
  scrollDragEndCb?: () => void;
};

const VIEWABILITY = { itemVisiblePercentThreshold: undefined, viewAreaCoveragePercentThreshold: 50 };
const VERTICAL = { windowSize: 21, maxToRenderPerBatch: 10 };
const HORIZONTAL = { windowSize: 5, maxToRenderPerBatch: 2 };
const RETRY_AFTER = 500;
const EVENTS_PER_DIRECTION = 5;

/** Counts scroll events since a direction was last reported, for all lists together. */
let scrollCounter = 0;

/** A list whose rows know how much of them is seen. A vertical one also says when there are no rows. */
export function SmartList<Item>({
  ref,
  dataList,
  renderItem,
  keyExtractor = (_, index) => String(index),
  testID = 'smartListView',
  horizontal = false,
  windowSize,
  maxToRenderPerBatch,
  initialNumToRender,
  parentContainerStyle,
  dependencies = [],
  recordEachImpression = false,
  disableIntervalMomentum = false,
  onEndReached,
  retryRows,
  ListFooterComponent,
  onScroll,
  ...rest
}: Props<Item>) {
  const {
    onViewRestaurantViewableItemsChanged,
    isCollectionCarousal,
    customViewablityConfigs,
    scrollThresholdTrigger,
    onScrollThresholdReached,
    isDirectionNeeded,
    getDirection,
    scrollDragStartCb,
    scrollDragEndCb,
    ...passedOn
  } = rest;
  const list = useRef<FlatList<Item>>(null);
  const [viewable, setViewable] = useState<readonly number[]>([]);
  const isDragged = useRef(false);
  const data = (dataList ?? []) as Item[];
  const count = useRef(0);
  count.current = data.length;
  /** The number of rows when the list's end last came near. */
  const endedAt = useRef<number>(undefined);
  const height = useRef({ list: 0, rows: 0 });
  const askForMore = useRef(onEndReached);
  askForMore.current = retryRows ? undefined : onEndReached;
  // In a row the item comes to where the first one stands at rest, not to the screen's edge.
  const viewOffset = horizontal ? insetOf(parentContainerStyle) : undefined;
  const target = useRef<Parameters<SmartListHandle['scrollToIndex']>[0]>({ index: 0 });
  useImperativeHandle(
    ref,
    () => ({
      scrollToIndex(params) {
        target.current = { viewOffset, ...params };
        list.current?.scrollToIndex(target.current);
      },
    }),
    [viewOffset],
  );

  // The platform's list keeps the handlers that it mounts with.
  const [handlers] = useState(() => {
    let lastFirst: number | undefined;
    let previousOffset = 0;
    let isPastThreshold = false;

    function followView({ viewableItems }: { viewableItems: ListViewToken[] }) {
      setViewable(viewableItems.map(({ index }) => index ?? -1));
      const [first] = viewableItems;
      const firstIndex = first?.index ?? undefined;
      if (firstIndex !== lastFirst || isCollectionCarousal) {
        const type = (first?.item as { __typename?: string } | undefined)?.__typename;
        onViewRestaurantViewableItemsChanged?.(firstIndex, type, viewableItems, first?.item);
      }
      if (!isCollectionCarousal) lastFirst = firstIndex;
    }

    function tellDirection(offset: number, threshold: number) {
      if (offset === 0) {
        getDirection?.('up');
      } else if (scrollCounter > EVENTS_PER_DIRECTION) {
        scrollCounter = 0;
        const isBack = offset <= previousOffset;
        getDirection?.(offset < 0 || (isBack && offset < threshold) ? 'up' : isBack ? 'middle' : 'down');
      } else {
        scrollCounter += 1;
      }
      previousOffset = offset;
    }

    function followScroll(offset: number) {
      if (!scrollThresholdTrigger) return;
      if (isDirectionNeeded) {
        tellDirection(offset, scrollThresholdTrigger);
      } else if (isPastThreshold ? offset < scrollThresholdTrigger : offset > scrollThresholdTrigger) {
        isPastThreshold = !isPastThreshold;
        onScrollThresholdReached?.(isPastThreshold);
      }
    }

    const own = { viewabilityConfig: VIEWABILITY, onViewableItemsChanged: followView };
    return {
      followScroll,
      pairs: horizontal ? [own, ...(customViewablityConfigs ?? [])] : [own],
      drag: dragHandlers(
        () => {
          isDragged.current = true;
          // The platform's list reports its end once, perhaps between two drags.
          if (endedAt.current === count.current) askForMore.current?.();
          scrollDragStartCb?.();
        },
        () => scrollDragEndCb?.(),
      ),
    };
  });

  const stateOf = (index: number) => {
    const place = viewable.indexOf(index);
    if (place === 0) return SmartListViewStates.PRIMARY_FOCUS;
    return place > 0 ? SmartListViewStates.SECONDARY_FOCUS : SmartListViewStates.UNFOCUSSED;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the owner names what its rows depend on.
  const renderRow = useCallback(
    ({ item, index }: { item: Item; index: number }) =>
      renderItem({ item, index, viewState: stateOf(index) }),
    [viewable, ...dependencies],
  );

  const defaults = horizontal ? HORIZONTAL : VERTICAL;
  return (
    <FlatList
      ref={list}
      {...passedOn}
      testID={testID}
      horizontal={horizontal}
      ListEmptyComponent={horizontal ? undefined : EmptyPage}
      ListFooterComponent={retryRows ? <FailedRows retry={retryRows} /> : ListFooterComponent}
      data={data}
      renderItem={renderRow}
      keyExtractor={keyExtractor}
      windowSize={windowSize || defaults.windowSize}
      maxToRenderPerBatch={maxToRenderPerBatch || defaults.maxToRenderPerBatch}
      initialNumToRender={initialNumToRender || 3}
      viewabilityConfigCallbackPairs={handlers.pairs}
      contentContainerStyle={[{ flexGrow: 1 }, parentContainerStyle]}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
      disableIntervalMomentum={disableIntervalMomentum}
      scrollEventThrottle={200}
      onLayout={({ nativeEvent }) => {
        height.current.list = nativeEvent.layout.height;
        if (recordEachImpression) list.current?.recordInteraction();
      }}
      onContentSizeChange={(_, rows) => {
        height.current.rows = rows;
      }}
      onScroll={event => {
        onScroll?.(event);
        handlers.followScroll(event.nativeEvent.contentOffset.y);
      }}
      {...handlers.drag}
      onEndReached={() => {
        // The platform's list reports its end again when only the footer has changed.
        if (endedAt.current === count.current) return;
        endedAt.current = count.current;
        // A list that fits on the screen can't be dragged, so it needs no drag to ask for more.
        if (!isDragged.current && height.current.rows > height.current.list) return;
        isDragged.current = false;
        askForMore.current?.();
      }}
      onScrollToIndexFailed={() => {
        setTimeout(() => {
          // The list may have become shorter, or be gone, by then.
          if (target.current.index < count.current) {
            list.current?.scrollToIndex({ ...target.current, animated: true });
          }
        }, RETRY_AFTER);
      }}
    />
  );
}
