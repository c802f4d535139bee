import { type Color, colorOf, type ThemeColor } from '../theme/colorOf';
import type { ThemeTokens } from '../theme/generateTheme';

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

export type TextColor = keyof typeof EMPHASES | Color;

export const textColor = (theme: ThemeTokens, color: TextColor) =>
  colorOf(theme, Object.hasOwn(EMPHASES, color) ? EMPHASES[color as keyof typeof EMPHASES] : color);
