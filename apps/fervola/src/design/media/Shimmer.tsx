import { SweepingLight } from '@platform/SweepingLight';
import { useState } from 'react';
import {
  type DimensionValue,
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
const LOOKS = {
  dark: { ground: text_Med_Emphasis, shine: text_High_Emphasis },
  light: { ground: shimmerPrimaryColor, shine: shimmerSecondaryColor },
};
const SWEEP = 1200;

/** Holds the place of something that still loads: a box over which a light band sweeps. */
export function Shimmer({ height, width = '100%', customShimmerStyle }: Props) {
  const { ground, shine } = LOOKS[useColorScheme() === 'dark' ? 'dark' : 'light'];
  const [boxWidth, setBoxWidth] = useState(0);
  return (
    <View
      testID="shimmer"
      aria-hidden
      onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
      style={[styles.box, { height, width, backgroundColor: ground }, customShimmerStyle]}
    >
      <SweepingLight width={boxWidth} colors={[ground, ground, shine, ground, ground]} duration={SWEEP} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
