import { getScreenSize, ScreenSize } from '@storefront/design/layout/ScreenSize';

/** The width from which the page no longer grows with its window. */
const WIDEST_PAGE = 1032;

/** The side of a product's photos in a window of this width. */
export function getImageAreaWidth(width: number): number {
  switch (getScreenSize(width)) {
    case ScreenSize.Large:
      return width < WIDEST_PAGE ? (width - 400) / 2 : 308;
    case ScreenSize.Medium:
      return 0.6 * width;
    default:
      return width;
  }
}
