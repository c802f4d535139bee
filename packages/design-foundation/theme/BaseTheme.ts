import { colors } from './colors';
import { typography } from './typography';

export const BaseTheme = {
  colorMode: 'light' as ColorMode,
  colors,
  spacing: {
    xxxSmall: '2px',
    xxSmall: '4px',
    xSmall: '8px',
    small: '12px',
    medium: '16px',
    large: '20px',
    xLarge: '24px',
    xxLarge: '32px',
  },
  typography,
};

export type ColorMode = 'light' | 'dark';
export type Theme = typeof BaseTheme;
