import { SweepingLight } from '@platform/SweepingLight';
import { useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme/colors';

type Props = { height: number; width?: DimensionValue; customShimmerStyle?: StyleProp<ViewStyle> };

const { shimmerPrimaryColor: ground, shimmerSecondaryColor: shine } = COLORS.custom;
const SWEEP = 1200;

/**
 * A placeholder while something loads: a box over which a light band sweeps. It keeps its colours on a phone
 * in dark mode, as the app's pages stay white.
 */
export function Shimmer({ height, width = '100%', customShimmerStyle }: Props) {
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
