import { heartAnimations } from '@foundation/animations/heart';

const CRIMSON = '#E8364F';

/** The heart of a store's card, which lies on its picture. */
export const FOLLOW_HEART = heartAnimations({
  size: 27,
  width: 1.7,
  full: { fill: CRIMSON, stroke: CRIMSON },
  empty: { fill: '#000000', fillOpacity: 0.25, stroke: '#FFFFFF' },
});
