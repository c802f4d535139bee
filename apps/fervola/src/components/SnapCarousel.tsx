import { snapCard, snapList } from '@platform/snapToCards';
import { useSettledScroll } from '@platform/useSettledScroll';
import { memo, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, type FlatListProps, View, type ViewStyle } from 'react-native';

type SlideProps<Item> = { item: Item; width: number; render: (item: Item) => ReactNode };

type Props<Item> = {
  data: readonly Item[];
  keyOf: (item: Item) => string;
  /** Of one slide, with the space after it. */
  itemWidth: number;
  renderSlide: (item: Item) => ReactNode;
  /** From the list's edge to a slide at rest. */
  inset?: number;
  contentStyle?: ViewStyle;
  /** After the last slide comes the first. */
  isEndless?: boolean;
  /** Milliseconds from one slide to the next; without them only the finger moves it. */
  autoplayInterval?: number;
  /** The slide that it moves to, by its index in `data`. */
  onMoveTo: (index: number) => void;
  decelerationRate?: FlatListProps<Item>['decelerationRate'];
  windowSize?: number;
  testID?: string;
};

/** Drawn anew only when its owner draws slides in another way. */
const Slide = memo(function Slide<Item>({ item, width, render }: SlideProps<Item>) {
  return <View style={[{ width }, snapCard]}>{render(item)}</View>;
}) as <Item>(props: SlideProps<Item>) => ReactNode;

/** The one at rest, and the one that peeks in. */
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
  // The finger finds a slide on either side; at rest it is put back into the middle copy, which looks the same.
  const copies = isEndless && count > 1 ? 3 : 1;
  const slides = copies === 1 ? data : [...data, ...data, ...data];
  const start = copies === 1 ? 0 : count;
  const place = useRef(start);

  function follow(offset: number) {
    const next = Math.max(0, Math.min(slides.length - 1, Math.round(offset / itemWidth)));
    if (next === place.current) return;
    place.current = next;
    onMoveTo(next % count);
  }

  const settled = useSettledScroll(({ contentOffset }) => {
    follow(contentOffset.x);
    const middle = start + (place.current % count);
    if (copies === 1 || place.current === middle) return;
    place.current = middle;
    list.current?.scrollToOffset({ offset: middle * itemWidth, animated: false });
  });

  const moveOn = useEffectEvent(() => {
    const next = place.current + 1;
    const offset = (next < slides.length ? next : 0) * itemWidth;
    list.current?.scrollToOffset({ offset, animated: true });
  });
  useEffect(() => {
    if (!autoplayInterval || count < 2) return;
    const timer = setInterval(moveOn, autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplayInterval, count]);

  return (
    <FlatList
      ref={list}
      testID={testID}
      horizontal
      // Else a row of cards that it stands in takes each swipe on Android.
      nestedScrollEnabled
      data={slides as Item[]}
      keyExtractor={(item, index) => `${keyOf(item)}-${index}`}
      renderItem={({ item }) => <Slide item={item} width={itemWidth} render={renderSlide} />}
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
      onScroll={event => {
        follow(event.nativeEvent.contentOffset.x);
        settled.onScroll?.(event);
      }}
    />
  );
}
