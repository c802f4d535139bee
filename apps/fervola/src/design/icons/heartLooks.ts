import { COLORS } from '@fervola/design/theme/colors';
import type { HeartLook } from '@foundation/animations/heart';

const { orange, grey75 } = COLORS.custom;

/** The heart on a tile, which lies directly on the picture. */
export const HEART_ON_TILE: HeartLook = {
  size: 26,
  width: 1.8,
  full: { fill: orange, stroke: '#FFFFFF' },
  empty: { fill: '#02060C', fillOpacity: 0.4, stroke: '#FFFFFF' },
};
export const HEART_ON_PAGE: HeartLook = {
  size: 20,
  width: 1.7,
  full: { fill: orange, stroke: orange },
  empty: { stroke: grey75 },
  ground: '#FFFFFF',
};
