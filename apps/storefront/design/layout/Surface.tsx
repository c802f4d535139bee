import type { ComponentProps } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { type Color, colorOf } from '../theme/colorOf';
import { shadow } from '../theme/shadow';
import { useTheme } from '../theme/useTheme';

type Props = ComponentProps<typeof Animated.View> & {
  color?: Color;
  /** The shadow's level, unless the style names one. */
  elevation?: number;
};

/** A raised view on the theme's surface colour; its style may hold animated values. */
export function Surface({ color = 'color-surface-primary', elevation = 1, style, ...rest }: Props) {
  const { value } = useTheme();
  const own = StyleSheet.flatten(style as ViewStyle)?.elevation;
  const level = typeof own === 'number' ? own : elevation;
  return (
    <Animated.View {...rest} style={[{ backgroundColor: colorOf(value, color) }, shadow(level), style]} />
  );
}
