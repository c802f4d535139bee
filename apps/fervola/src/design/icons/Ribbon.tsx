import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { Defs, LinearGradient, Path, Stop, Svg } from '@platform/Svg';
import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';

type Props = {
  width: number;
  gradientColors?: readonly string[];
  text?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

const HEIGHT = 20;
const LEFT = 7;
const NOTCH = 10;

/** A tag whose right end is notched. */
export function Ribbon({
  width,
  gradientColors: [from, to = from] = GRADIENT_COLORS.ribbon,
  text,
  textColor = 'text_inverse_Highest_Emphasis',
  style,
}: Props) {
  const name = useId();
  return (
    <View style={style}>
      <Svg width={width} height={HEIGHT} viewBox={`0 0 ${width} ${HEIGHT}`} fill="none">
        <Defs>
          <LinearGradient id={name} x1={0} y1={0} x2={width} y2={0} gradientUnits="userSpaceOnUse">
            <Stop offset={0} stopColor={from} />
            <Stop offset={1} stopColor={to} stopOpacity={0.8461} />
          </LinearGradient>
        </Defs>
        <Path d={`M${width} 0H.5V20H${width}L${width - NOTCH} 10.5z`} fill={`url(#${name})`} />
      </Svg>
      <Text
        variant="V2.body3.condensed.bold"
        color={textColor}
        numberOfLines={1}
        style={[styles.label, { maxWidth: width - LEFT - NOTCH }]}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 2,
    left: LEFT,
    color: COLORS.custom.white,
    fontWeight: '800',
    letterSpacing: -0.2,
  },
});
