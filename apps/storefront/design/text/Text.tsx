import { type ComponentProps, memo } from 'react';
import { Text as NativeText } from 'react-native';
import { type Color, colorOf, type ThemeColor } from '../theme/colorOf';
import type { ThemeTokens } from '../theme/generateTheme';
import { useTheme } from '../theme/useTheme';
import { type TextCategory, textStyle } from './textStyle';
import type { TextWeight } from './typeRamp';

const EMPHASES = {
  highest: 'color-basic-100',
  high: 'color-basic-75',
  medium: 'color-basic-60',
  low: 'color-basic-45',
  lowest: 'color-basic-30',
  primary: 'color-primary',
  critical: 'color-critical',
  warning: 'color-warning',
  success: 'color-positive',
  positive: 'color-positive',
  highlight: 'color-highlight',
  negative: 'color-negative',
} as const satisfies Record<string, ThemeColor>;

type TextColor = keyof typeof EMPHASES | Color;

const textColor = (theme: ThemeTokens, color: TextColor) =>
  colorOf(theme, Object.hasOwn(EMPHASES, color) ? EMPHASES[color as keyof typeof EMPHASES] : color);

type Props = ComponentProps<typeof NativeText> & {
  category?: TextCategory;
  weight?: TextWeight;
  /** An emphasis ("high", "medium", …), a colour of the theme, or any colour. */
  color?: TextColor;
};

export const Text = memo(function Text({ category = 'b1', weight, color = 'high', style, ...rest }: Props) {
  const { value } = useTheme();
  return (
    <NativeText {...rest} style={[textStyle(category, weight), { color: textColor(value, color) }, style]} />
  );
});
