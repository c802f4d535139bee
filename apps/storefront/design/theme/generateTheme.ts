import { type ColorKey, colors } from '@foundation/theme/colors';
import type { ViewStyle } from 'react-native';
import { ElevationValue } from './ElevationValue';
import { type PaletteTokens, palette, ROLES, type Role } from './palette';
import { type SpacingKey, SpacingValue } from './SpacingValue';
import { TYPE_TOKENS, type TypeTokens } from './typeTokens';

export type SeedColors = Record<`${Role}Color`, string>;

type SurfaceTokens = Record<
  | 'color-negative'
  | 'color-background-primary'
  | 'color-background-secondary'
  | 'color-surface-primary'
  | 'color-surface-critical'
  | 'color-overlay-primary'
  | 'color-overlay-secondary'
  | 'rain',
  string
>;

export type ThemeTokens = PaletteTokens &
  SurfaceTokens &
  Record<ColorKey, string> &
  TypeTokens &
  Record<SpacingKey, number> & { elevations: Record<number, ViewStyle> };

const BASE_SEEDS: Record<Role, string> = {
  primary: '#B52A6B',
  secondary: '#02060C',
  tertiary: '#683896',
  critical: '#C93220',
  highlight: '#0A2EBD',
  warning: '#FCCD16',
  positive: '#4AA66A',
};

/** Every token of a theme, made from its seed colours; a missing or broken one gives way to the base colour. */
export function generateTheme(seedColors: Partial<SeedColors>, type: 'light' | 'dark'): ThemeTokens {
  const seeds = Object.fromEntries(
    ROLES.map(role => [role, sixDigits(seedColors[`${role}Color`]) ?? BASE_SEEDS[role]]),
  ) as Record<Role, string>;
  const shades = palette(seeds, type);
  const base = colors[type];

  const own = {
    'color-negative': shades['color-critical'],
    'color-background-primary': base.background_Primary,
    'color-background-secondary': base.background_Secondary,
    // On a dark page no shadow can lift a surface, so its colour is lighter.
    'color-surface-primary': shades[type === 'dark' ? 'color-basic-15' : 'color-basic-0'],
    'color-surface-critical': shades['color-critical-25'],
    'color-overlay-primary': 'rgba(2, 6, 12, 0.6)',
    'color-overlay-secondary': 'rgba(2, 6, 12, 0.75)',
    rain: shades['color-positive'],
    // The store's colours replace the design system's own.
    primary: shades['color-primary'],
    primary_Sub: shades['color-primary-25'],
    background_Button_Primary: shades['color-primary'],
    text_Button_Secondary: shades['color-primary'],
    positive: shades['color-positive'],
    positive_Sub: shades['color-positive-25'],
    negative: shades['color-critical'],
    negative_Sub: shades['color-critical-25'],
    elevations: ElevationValue,
  };
  // `Object.assign`, as spreading so many tokens takes seven times as long, at every start.
  return Object.assign({}, base, shades, TYPE_TOKENS, SpacingValue, own);
}

/** Sellers type their brand colour with or without "#", in three digits or six. */
function sixDigits(color: unknown) {
  const digits = /^#?([0-9a-f]{6}|[0-9a-f]{3})$/i.exec(String(color))?.[1];
  if (!digits) return;
  return `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits}`;
}
