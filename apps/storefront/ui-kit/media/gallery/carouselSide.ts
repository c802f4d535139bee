import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/** The side of the largest square that leaves a margin in the window. */
export const carouselSide = (window: { width: number; height: number }) =>
  Math.min(window.width, window.height) - 2 * SpacingValue['space-medium'];
