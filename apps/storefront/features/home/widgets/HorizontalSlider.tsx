import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDrawn } from '@storefront/ui-kit/hooks/useIsDrawn';
import { usePages } from '@storefront/ui-kit/hooks/usePages';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { memo, type ReactElement, useEffect, useRef } from 'react';
import {
  Animated,
  type FlatListProps,
  type ListRenderItem,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

type Props<Slide> = Omit<FlatListProps<Slide>, 'data' | 'renderItem'> & {
  data: readonly Slide[];
  renderItem: ListRenderItem<Slide>;
  /** The distance from one slide to the next; by default a slide's width with the usual margins. */
  slideWidth?: number;
  canShowIndicator?: boolean;
  /** Called when another slide has come to rest. */
  onSlideChange?: (index: number) => void;
};

export const HORIZONTAL_SLIDER_TEST_IDS = {
  root: 'horizontal_slider__root',
  indicator: 'horizontal_slider__indicator',
  itemWrapper: 'horizontal_slider__item_wrapper',
};

/** The slide in view and four on either side, which a quick finger may pass before more are drawn. */
const WINDOWS = 9;

const keyOf = (_slide: unknown, index: number) => String(index);

/** A row that moves by one slide with each swipe, with an indicator below. */
export const HorizontalSlider = memo(function HorizontalSlider<Slide>({
  data,
  slideWidth,
  canShowIndicator = true,
  onSlideChange,
  ...rest
}: Props<Slide>) {
  const { width } = useWindowDimensions();
  const step = slideWidth ?? width - 2 * SpacingValue['space-medium'];
  const isDrawn = useIsDrawn();
  const { list, page, paging } = usePages<Slide>({
    count: data.length,
    width: step,
    onSwipe: onSlideChange,
  });

  return (
    <View style={styles.slider} testID={HORIZONTAL_SLIDER_TEST_IDS.root}>
      <IOFlatList
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyExtractor={keyOf}
        data={data}
        getItemLayout={(_, index) => ({ length: step, offset: index * step, index })}
        initialNumToRender={1}
        windowSize={isDrawn ? WINDOWS : 1}
        {...paging}
        {...rest}
      />
      {canShowIndicator && <Indicator data={data} currentIndex={page} />}
    </View>
  );
}) as <Slide>(props: Props<Slide>) => ReactElement;

const TRACK_WIDTH = 32;

type IndicatorProps = { data?: readonly unknown[]; currentIndex: number };

/** A short track with a bar at the position of the slide in view. */
export const Indicator = memo(function Indicator({ data = [], currentIndex }: IndicatorProps) {
  const { value } = useTheme();
  const width = data.length && TRACK_WIDTH / data.length;
  const left = currentIndex * width;
  const translateX = useAnimatedValue(0);
  const shown = useRef(0);

  useEffect(() => {
    if (left === shown.current) return;
    shown.current = left;
    const motion = Animated.timing(translateX, {
      toValue: left,
      duration: 125,
      useNativeDriver: NATIVE_DRIVER,
    });
    motion.start();
    return () => motion.stop();
  }, [translateX, left]);

  if (!width) return null;
  return (
    <View style={styles.indicator} testID={HORIZONTAL_SLIDER_TEST_IDS.indicator}>
      <View style={[styles.bar, { width: TRACK_WIDTH, backgroundColor: value['color-basic-15'] }]}>
        <Animated.View
          style={[
            styles.bar,
            { width, backgroundColor: value['color-basic-75'], transform: [{ translateX }] },
          ]}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  slider: { flex: 1 },
  indicator: { flexDirection: 'row', justifyContent: 'center', marginTop: 12 },
  bar: { height: 4, borderRadius: 2 },
});
