import { SpacingValue } from '@storefront/design/theme/SpacingValue';

/**
 * The width of each card in the carousel: the window without margins, right inset, page indicator and two
 * gaps.
 */
export const getStorefrontCouponCardWidth = (width: number, gutter: number, indicator: number) =>
  width - 2 * gutter - indicator - SpacingValue['space-medium'] - 2 * SpacingValue['space-x-small'];

/** The active one of three dots: the first, the last, or the one for all cards between. */
export const getCouponPage = (index: number, count: number) =>
  index === 0 ? 0 : index < count - 1 ? 1 : Math.min(2, count - 1);
