import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo, useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

/** How long a card shows, in ms. */
const CAROUSEL_WIDGET_TIMER = 5000;
const MIN_PILL_WIDTH = 8;
const MAX_PILL_WIDTH = 26;
const PILL_HEIGHT = 8;
const PILL_STACK_SPACING = 4;

type Props = {
  index: number;
  totalCards: number;
  imageLoadStatuses: readonly boolean[];
  isWidgetViewable: boolean;
  /** Out of sight, the time runs without an animation. */
  isInSight: boolean;
  nextSlide: () => void;
};

/** A pill for each card; the current one fills up until it is the next card's turn. */
export function ProgressBar({ index, totalCards, imageLoadStatuses, ...pill }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.bar, { left: 0.098 * width }]} pointerEvents="none">
      {Array.from({ length: totalCards }, (_, card) => (
        <ProgressIndicator
          // biome-ignore lint/suspicious/noArrayIndexKey: a pill is its place
          key={card}
          {...pill}
          isActive={card === index}
          isCompleted={card < index}
          isImageLoaded={imageLoadStatuses[card] === true}
          timer={CAROUSEL_WIDGET_TIMER}
        />
      ))}
    </View>
  );
}

type PillProps = Pick<Props, 'isWidgetViewable' | 'isInSight' | 'nextSlide'> & {
  isActive: boolean;
  isCompleted: boolean;
  isImageLoaded: boolean;
  timer: number;
};

const ProgressIndicator = memo(function ProgressIndicator({
  isActive,
  isCompleted,
  isImageLoaded,
  isWidgetViewable,
  ...run
}: PillProps) {
  const { value } = useTheme();
  const width = isActive ? MAX_PILL_WIDTH : MIN_PILL_WIDTH;
  const color = { backgroundColor: value['color-basic-75'] };
  return (
    <View style={[styles.pill, { width, backgroundColor: value['color-basic-alpha-15'] }]}>
      {isCompleted && <View style={[styles.fill, color]} />}
      {isActive && isImageLoaded && isWidgetViewable && <Progress {...run} style={color} />}
    </View>
  );
});

type ProgressProps = Pick<PillProps, 'isInSight' | 'timer' | 'nextSlide'> & { style: ViewStyle };

/** The filling of the current pill. */
function Progress({ isInSight, timer, nextSlide, style }: ProgressProps) {
  const progress = useAnimatedValue(0);
  const timeIsUp = useEffectEvent(nextSlide);

  const startedAt = useRef(0);
  useEffect(() => {
    startedAt.current = Date.now();
    const timeout = setTimeout(timeIsUp, timer);
    return () => clearTimeout(timeout);
  }, [timer]);

  useEffect(() => {
    if (!isInSight) return;
    const left = Math.max(0, timer - (Date.now() - startedAt.current));
    progress.setValue(1 - left / timer);
    Animated.timing(progress, {
      toValue: 1,
      duration: left,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
    return () => progress.setValue(0);
  }, [isInSight, timer, progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-MAX_PILL_WIDTH, 0] });
  return <Animated.View style={[styles.fill, style, { transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 32, flexDirection: 'row', gap: PILL_STACK_SPACING },
  pill: { height: PILL_HEIGHT, borderRadius: 2 * MIN_PILL_WIDTH, overflow: 'hidden' },
  fill: { width: MAX_PILL_WIDTH, height: PILL_HEIGHT },
});
