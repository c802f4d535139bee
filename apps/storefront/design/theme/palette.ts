import { hexToRGB, type RGB } from './hexToRGB';

export const ROLES = [
  'primary',
  'secondary',
  'tertiary',
  'critical',
  'highlight',
  'warning',
  'positive',
] as const;
export type Role = (typeof ROLES)[number];

/** The seed's share in each tint; the rest is the page's colour. */
const TINTS = { 25: 0.1, 50: 0.2, 100: 0.3, 200: 0.45, 300: 0.6, 400: 0.8, 500: 1 };
/** The seed's share in each shade; the rest is black, or white in a dark theme. */
const SHADES = { 600: 0.85, 700: 0.7, 800: 0.55, 900: 0.4 };
const BASIC_STEPS = [0, 5, 15, 30, 45, 60, 75, 100] as const;

type Shade = keyof typeof TINTS | keyof typeof SHADES;
type BasicStep = (typeof BASIC_STEPS)[number];

export type PaletteTokens = Record<
  | `color-basic-${BasicStep}`
  | `color-basic-alpha-${BasicStep}`
  | `color-${Role}`
  | `color-${Role}-${Shade | 'light' | 'dark'}`,
  string
>;

export function palette(seeds: Record<Role, string>, type: 'light' | 'dark') {
  const tokens: Partial<Record<string, string>> = {};
  const secondary = hexToRGB(seeds.secondary);
  const [paper, ink, deepest] = type === 'dark' ? [secondary, WHITE, WHITE] : [WHITE, secondary, BLACK];

  for (const step of BASIC_STEPS) {
    tokens[`color-basic-${step}`] = mix(ink, paper, step / 100);
    tokens[`color-basic-alpha-${step}`] = `rgba(${ink.red}, ${ink.green}, ${ink.blue}, ${step / 100})`;
  }

  for (const role of ROLES) {
    const name = `color-${role}`;
    const seed = hexToRGB(seeds[role]);
    for (const [shade, share] of Object.entries(TINTS)) tokens[`${name}-${shade}`] = mix(seed, paper, share);
    for (const [shade, share] of Object.entries(SHADES))
      tokens[`${name}-${shade}`] = mix(seed, deepest, share);
    tokens[name] = tokens[`${name}-500`];
    tokens[`${name}-light`] = tokens[`${name}-25`];
    tokens[`${name}-dark`] = tokens[`${name}-700`];
  }
  return tokens as PaletteTokens;
}

const WHITE: RGB = { red: 255, green: 255, blue: 255 };
const BLACK: RGB = { red: 0, green: 0, blue: 0 };

/** Kept fast, as every start mixes a hundred colours before it draws anything. */
function mix(over: RGB, under: RGB, share: number) {
  const red = Math.round(over.red * share + under.red * (1 - share));
  const green = Math.round(over.green * share + under.green * (1 - share));
  const blue = Math.round(over.blue * share + under.blue * (1 - share));
  const digits = ((red << 16) | (green << 8) | blue).toString(16).padStart(6, '0');
  return `#${digits.toUpperCase()}`;
}
