import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { Animated, type ColorValue, StyleSheet, View } from 'react-native';

type Props = {
  /** The carousel's horizontal scroll offset. */
  scrollAnimatedValue: Animated.Value;
  numberOfCards?: number;
  /** The distance from one card to the next. */
  scrollWidth: number;
  activeColor: ColorValue;
  inActiveColor: ColorValue;
};

/** A dot for each card of a carousel; the current one grows into a pill with the card's number. */
export const AnimatedDotIndicators = memo(function AnimatedDotIndicators({
  numberOfCards = 0,
  ...rest
}: Props) {
  return (
    <View style={styles.centred}>
      <View style={styles.row}>
        {Array.from(Array(numberOfCards).keys(), index => (
          <AnimatedDot key={index} i={index} numberOfCards={numberOfCards} {...rest} />
        ))}
      </View>
    </View>
  );
});

/** Driven only by the scroll value, so that it follows the finger without being drawn again. */
export function AnimatedDot({
  i = 0,
  scrollAnimatedValue,
  numberOfCards,
  scrollWidth,
  activeColor,
  inActiveColor,
}: Props & { i?: number }) {
  const { value } = useTheme();

  /** Interpolates from some cards before this one to as many after it. */
  const around = (outputRange: number[]) => {
    const reach = (outputRange.length - 1) / 2;
    const inputRange = outputRange.map((_, at) => (i - reach + at) * scrollWidth);
    return scrollAnimatedValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  };
  const shape = {
    width: around([8, 32, 8]),
    height: around([8, 18, 8]),
    borderRadius: around([4, 16, 4]),
  };
  const scale = around([0.7, 0.8, 1, 1, 1, 0.8, 0.7]);

  return (
    <Animated.View
      style={[
        styles.dot,
        shape,
        { backgroundColor: inActiveColor, opacity: around([0.3, 0.5, 1, 0.5, 0.3]), transform: [{ scale }] },
      ]}
    >
      <Animated.View
        style={[styles.centred, shape, { backgroundColor: activeColor, opacity: around([0, 1, 0]) }]}
      >
        <Animated.Text
          numberOfLines={1}
          style={[styles.label, { color: value['color-basic-0'] }]}
        >{`${i + 1}/${numberOfCards}`}</Animated.Text>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 35,
    overflow: 'hidden',
  },
  dot: { marginRight: 8 },
  label: { fontSize: 11, fontWeight: '900' },
});
