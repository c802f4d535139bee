import { indicatorDotStyles, sliderDotStyles } from '@fervola/design/theme/dotStyles';
import { BANNER_SINGLE_DIGIT_INDEX_THRESHOLD } from '@fervola/shell/constants';

/**
 * The style of one dot. However many items there are, only a few dots show: those at the ends stand for one
 * item each, the middle one for all the others.
 */
export function getSliderDotStyle(
  currentIndex: number,
  count: number | undefined,
  dotIndex: number,
  dotCount: number,
  isTopical: boolean,
) {
  const highlighted = isTopical ? sliderDotStyles.dotWhiteView : sliderDotStyles.dotHighlightedView;
  const normal = isTopical ? sliderDotStyles.dotDisabledView : sliderDotStyles.dotNormalView;
  if (!count) return normal;

  const middle = isTopical ? 2 : 1;
  const isAmongOthers = isTopical
    ? currentIndex > 1 && currentIndex < count - 2
    : currentIndex > 0 && currentIndex < count - 1;
  const isHighlighted =
    (dotIndex === middle && isAmongOthers) ||
    (dotIndex === currentIndex && currentIndex < middle) ||
    (currentIndex === count - 1 && dotIndex === dotCount - 1) ||
    (currentIndex === count - 2 && dotIndex === dotCount - 2);
  return isHighlighted ? highlighted : normal;
}

const PLAIN = { dotStyle: indicatorDotStyles.dotNormalView, showText: false, animate: false };

/**
 * The style of one of three dots. The active dot holds the page's number, and pops when it becomes active.
 */
export function getindicatorDotStyle(
  currentIndex: number,
  count: number | undefined,
  dotIndex: number,
  previousIndex?: number,
) {
  if (!count) return PLAIN;
  const last = count - 1;
  const { dotHighlightedView, dotHighlightedViewSmall } = indicatorDotStyles;
  const dotStyle = count > BANNER_SINGLE_DIGIT_INDEX_THRESHOLD ? dotHighlightedView : dotHighlightedViewSmall;

  if (currentIndex === 0 && dotIndex === 0) return { dotStyle, showText: true, animate: true };
  if (currentIndex > 0 && (currentIndex < last || currentIndex === 1) && dotIndex === 1) {
    const animate = (currentIndex === 1 && previousIndex === 0) || previousIndex === last;
    return { dotStyle, showText: true, animate };
  }
  if (currentIndex === last && dotIndex === 2) return { dotStyle, showText: true, animate: true };
  return PLAIN;
}
