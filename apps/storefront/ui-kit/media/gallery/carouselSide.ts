import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/** The largest square that leaves a margin on every side of the window. */
export const carouselSide = (window: { width: number; height: number }) =>
  Math.min(window.width, window.height) - 2 * SpacingValue['space-medium'];
