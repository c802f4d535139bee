import { BaseTheme } from '@foundation/theme/BaseTheme';

export { BaseTheme };

export const DLS_COLORS = BaseTheme.colors;
export const { typography } = BaseTheme;

/** The app has one look, whatever the phone's colour scheme. */
export const LIGHT_THEME = 'light';
