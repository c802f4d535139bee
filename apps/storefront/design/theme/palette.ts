import { hexToRGB } from './hexToRGB';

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

/** How much of the seed shows, over the paper. */
const TINTS = { 25: 0.1, 50: 0.2, 100: 0.3, 200: 0.45, 300: 0.6, 400: 0.8, 500: 1 };
/** How much of the seed shows, over the ink. */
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
  const [paper, ink] = type === 'dark' ? [seeds.secondary, '#FFFFFF'] : ['#FFFFFF', seeds.secondary];
  const { red, green, blue } = hexToRGB(ink);

  for (const step of BASIC_STEPS) {
    tokens[`color-basic-${step}`] = mix(ink, paper, step / 100);
    tokens[`color-basic-alpha-${step}`] = `rgba(${red}, ${green}, ${blue}, ${step / 100})`;
  }

  const deepest = type === 'dark' ? '#FFFFFF' : '#000000';
  for (const role of ROLES) {
    const name = `color-${role}`;
    const seed = seeds[role];
    for (const [shade, share] of Object.entries(TINTS)) tokens[`${name}-${shade}`] = mix(seed, paper, share);
    for (const [shade, share] of Object.entries(SHADES))
      tokens[`${name}-${shade}`] = mix(seed, deepest, share);
    tokens[name] = tokens[`${name}-500`];
    tokens[`${name}-light`] = tokens[`${name}-25`];
    tokens[`${name}-dark`] = tokens[`${name}-700`];
  }
  return tokens as PaletteTokens;
}

function mix(color: string, ground: string, share: number) {
  const over = hexToRGB(color);
  const under = hexToRGB(ground);
  const channels = (['red', 'green', 'blue'] as const).map(channel =>
    Math.round(over[channel] * share + under[channel] * (1 - share))
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${channels.join('').toUpperCase()}`;
}
