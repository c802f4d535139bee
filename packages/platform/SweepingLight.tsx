import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

export type SweepingLightProps = {
  /** The width of the box that the band crosses. */
  width: number;
  colors: readonly [string, string, ...string[]];
  /** Milliseconds of one pass. */
  duration: number;
};

/** A band of light that crosses its clipping parent from left to right, again and again. */
export function SweepingLight({ width, colors, duration }: SweepingLightProps) {
  const [offset] = useState(() => new Animated.Value(-width));

  useEffect(() => {
    offset.setValue(-width);
    const pass = Animated.timing(offset, {
      toValue: width,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const passes = Animated.loop(pass);
    passes.start();
    return () => passes.stop();
  }, [offset, width, duration]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: offset }] }]}>
      <LinearGradient colors={colors} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
