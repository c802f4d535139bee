import { dragHandlers } from '@platform/dragHandlers';
import { snapCard, snapList } from '@platform/snapToCards';
import { useSettledScroll } from '@platform/useSettledScroll';
import { memo, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type FlatListProps, View, type ViewStyle } from 'react-native';

type RenderSlide<Item> = (item: Item, isInFront: boolean) => ReactNode;
type SlideProps<Item> = { item: Item; width: number; isInFront: boolean; render: RenderSlide<Item> };

type Props<Item> = {
  data: readonly Item[];
  keyOf: (item: Item) => string;
  /** Width of one slide, with the space after it. */
  itemWidth: number;
  /** An endless carousel draws each slide several times, with one of these copies in front. */
  renderSlide: RenderSlide<Item>;
  /** From the list's edge to a slide at rest. */
  inset?: number;
  contentStyle?: ViewStyle;
  /** After the last slide comes the first. */
  isEndless?: boolean;
  /**
   * Milliseconds from one slide to the next, also after a swipe; without them only the finger moves the
   * carousel.
   */
  autoplayInterval?: number;
  /** Gets the index in `data` of the slide that the carousel moves to. */
  onMoveTo: (index: number) => void;
  decelerationRate?: FlatListProps<Item>['decelerationRate'];
  windowSize?: number;
  testID?: string;
};

/** Memoised: slides are drawn again only when `renderSlide` changes. */
const Slide = memo(function Slide<Item>({ item, width, isInFront, render }: SlideProps<Item>) {
  return <View style={[{ width }, snapCard]}>{render(item, isInFront)}</View>;
}) as <Item>(props: SlideProps<Item>) => ReactNode;

/** One slide at rest, and the one that peeks in beside it. */
const FIRST_SLIDES = 2;

/** Slides of one width that come to rest one by one. */
export function SnapCarousel<Item>({
  data,
  keyOf,
  itemWidth,
  renderSlide,
  inset = 0,
  contentStyle,
  isEndless = false,
  autoplayInterval,
  onMoveTo,
  decelerationRate,
  windowSize,
  testID,
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const count = data.length;
  // The slides are drawn three times, so that the finger finds one on either side. At rest the list jumps to
  // the middle copy, which looks the same.
  const copies = isEndless && count > 1 ? 3 : 1;
  const slides = copies === 1 ? data : [...data, ...data, ...data];
  const start = copies === 1 ? 0 : count;
  const place = useRef(start);
  const [front, setFront] = useState(start);

  function moveTo(next: number) {
    place.current = next;
    setFront(next);
  }

  function follow(offset: number) {
    const next = Math.max(0, Math.min(slides.length - 1, Math.round(offset / itemWidth)));
    if (next === place.current) return;
    moveTo(next);
    onMoveTo(next % count);
  }

  const settled = useSettledScroll(({ contentOffset }) => {
    follow(contentOffset.x);
    const middle = start + (place.current % count);
    if (copies === 1 || place.current === middle) return;
    moveTo(middle);
    list.current?.scrollToOffset({ offset: middle * itemWidth, animated: false });
  });

  const moveOn = useEffectEvent(() => {
    const next = place.current + 1;
    const offset = (next < slides.length ? next : 0) * itemWidth;
    list.current?.scrollToOffset({ offset, animated: true });
  });
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  function play() {
    stop();
    if (autoplayInterval && count > 1) timer.current = setInterval(moveOn, autoplayInterval);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: these say whether and how fast it plays.
  useEffect(() => {
    play();
    return stop;
  }, [autoplayInterval, count]);

  return (
    <FlatList
      ref={list}
      testID={testID}
      horizontal
      // On Android a row of cards around the carousel would take each swipe.
      nestedScrollEnabled
      data={slides as Item[]}
      keyExtractor={(item, index) => `${keyOf(item)}-${index}`}
      renderItem={({ item, index }) => (
        <Slide item={item} width={itemWidth} isInFront={index === front} render={renderSlide} />
      )}
      getItemLayout={(_, index) => ({ index, length: itemWidth, offset: itemWidth * index })}
      initialScrollIndex={start}
      initialNumToRender={FIRST_SLIDES}
      windowSize={windowSize}
      contentContainerStyle={[{ paddingHorizontal: inset }, contentStyle]}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...snapList(itemWidth, inset)}
      {...(decelerationRate !== undefined && { decelerationRate })}
      {...settled}
      {...dragHandlers(stop, play)}
      onScroll={event => {
        follow(event.nativeEvent.contentOffset.x);
        settled.onScroll?.(event);
      }}
    />
  );
}
