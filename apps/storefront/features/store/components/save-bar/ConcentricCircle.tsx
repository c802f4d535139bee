import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { ThemeTokens } from '@storefront/design/theme/generateTheme';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { icon?: IconName; circleSize?: number; iconSize?: number; style?: StyleProp<ViewStyle> };
type Circle = { size: number; color: string };

const WIDEST = 33;

/** The circles from the outside in. */
export const getCircles = (circleSize: number, theme: ThemeTokens): Circle[] => [
  { size: WIDEST * circleSize, color: theme['color-primary-50'] },
  { size: 27 * circleSize, color: theme['color-primary-100'] },
  { size: 22 * circleSize, color: theme['color-primary-300'] },
];

export const getCircleStyle = ({ size, color }: Circle) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: color,
});

/** An icon within a glow in the store's colour. */
export function ConcentricCircle({ icon, circleSize = 1, iconSize, style }: Props) {
  const { value } = useTheme();
  const side = WIDEST * circleSize;
  return (
    <View style={[styles.box, { width: side, height: side }, style]}>
      {getCircles(circleSize, value).map(circle => (
        <View key={circle.size} style={[styles.circle, getCircleStyle(circle)]} />
      ))}
      {icon && <SvgIcon icon={icon} width={iconSize} height={iconSize} color="color-primary" />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  circle: { position: 'absolute', opacity: 0.2 },
});
