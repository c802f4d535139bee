import { type LinearGradientProps, LinearGradient as MeasuredGradient } from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';
import { cssGradient } from './cssGradient';

export type { LinearGradientProps } from 'expo-linear-gradient';

/**
 * The library's component draws twice, as it measures itself to compute its angle. Along a side the angle is
 * known.
 */
export function LinearGradient(props: LinearGradientProps) {
  const { colors, locations, start, end, dither, style, ...view } = props;
  const backgroundImage = cssGradient(props);
  if (!backgroundImage) return <MeasuredGradient {...props} />;
  return <View {...view} style={[style, { backgroundImage } as ViewStyle]} />;
}
