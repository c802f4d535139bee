import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/** What a carousel leaves to each card: all between its margins but its right inset, its page indicator and two gaps. */
export const getStorefrontCouponCardWidth = (width: number, gutter: number, indicator: number) =>
  width - 2 * gutter - indicator - SpacingValue['space-medium'] - 2 * SpacingValue['space-x-small'];

/** Which dot to light: the first, the last, or the one that stands for all between. */
export const getCouponPage = (index: number, count: number) =>
  index === 0 ? 0 : index < count - 1 ? 1 : Math.min(2, count - 1);
