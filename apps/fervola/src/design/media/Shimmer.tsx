import { LinearGradient } from '@platform/LinearGradient';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEffect, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  Easing,
  type StyleProp,
  StyleSheet,
  useColorScheme,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '../theme/colors';

type Props = { height: number; width?: DimensionValue; customShimmerStyle?: StyleProp<ViewStyle> };

const { text_Med_Emphasis, text_High_Emphasis } = COLORS.dark;
const { shimmerPrimaryColor, shimmerSecondaryColor } = COLORS.custom;
const BANDS = {
  dark: [text_Med_Emphasis, text_High_Emphasis, text_Med_Emphasis],
  light: [shimmerPrimaryColor, shimmerSecondaryColor, shimmerPrimaryColor],
} as const;
const SWEEP = 1200;

/** Holds the place of something that still loads: a box over which a light band sweeps. */
export function Shimmer({ height, width = '100%', customShimmerStyle }: Props) {
  const colors = BANDS[useColorScheme() === 'dark' ? 'dark' : 'light'];
  const [sweep] = useState(() => new Animated.Value(0));
  const [boxWidth, setBoxWidth] = useState(0);

  useEffect(() => {
    const timing = { toValue: 1, duration: SWEEP, easing: Easing.linear, useNativeDriver: NATIVE_DRIVER };
    const animation = Animated.loop(Animated.timing(sweep, timing));
    animation.start();
    return () => animation.stop();
  }, [sweep]);

  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-boxWidth, boxWidth] });
  return (
    <View
      testID="shimmer"
      aria-hidden
      onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
      style={[styles.box, { height, width, backgroundColor: colors[0] }, customShimmerStyle]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={colors}
          locations={[0.3, 0.5, 0.7]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
